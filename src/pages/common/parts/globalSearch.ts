import { reactive } from 'vue'
import type { Article } from '@/components/InformationItem.vue'
import type { ToolEntry } from '@/config/tools'
import type { Contact } from '@/utils/replies'
import { api, request } from '@/utils/request'

/** A person with his numbers in one text. */
export type FoundPerson = Contact & { phone?: string }
interface Found {
  app: ToolEntry[]
  notice: Article[]
  contacts: FoundPerson[]
}
type Group = { [Kind in keyof Found]: { type: Kind; list: Found[Kind] } }[keyof Found]

const size = 20
/** Kinds with more than one page of results. */
const paged = ['contacts', 'notice']

/** Searches everything that the server knows, or one kind of it, page by page. */
export function globalSearch(searchType?: string) {
  let latest = 0
  let page = 0
  let word = ''
  const results = reactive({
    groups: [] as Group[],
    status: 'none' as 'none' | 'loading' | 'more' | 'ended' | 'failed',
    search(text: string) {
      word = text
      page = 0
      return results.next()
    },
    async next() {
      const mine = ++latest
      const asked = page + 1
      results.status = 'loading'
      const question = { count: size, page: asked, queryParam: word, searchType }
      const reply = await request<Group[]>(api.queryAll, question, { showLoading: false }).catch(() => undefined)
      if (mine !== latest) return
      if (reply?.code !== 200) return void (results.status = 'failed')
      page = asked
      const found = (reply.data ?? []).filter(({ list }) => list?.length)
      if (asked === 1) results.groups = found
      else for (const group of results.groups) if (paged.includes(group.type)) append(group, found)
      results.status = found.length ? 'more' : 'ended'
    },
    clear() {
      latest++
      results.groups = []
      results.status = 'none'
    },
  })
  function append(group: Group, found: Group[]) {
    const more = found.filter(({ type }) => type === group.type).flatMap<{ id?: string }>(({ list }) => list)
    const known = new Set(group.list.map(({ id }) => id))
    ;(group.list as { id?: string }[]).push(...more.filter(({ id }) => !known.has(id)))
  }
  return results
}
