import { shallowReactive } from 'vue'
import { identified } from '@/utils/people'
import { type Book, type Contact, dataOf, isOn } from '@/utils/replies'
import { api, type Reply, request } from '@/utils/request'

/** An organisation on the way down to the one that is shown. */
export interface Node {
  id: string
  name: string
}

const quietly = { showLoading: false }

/** A list that holds nobody may come without its parts. */
function bookOf(reply: Reply<{ [Part in keyof Book]?: Book[Part] | null }>, idOf: (entry: Contact) => string = ({ id }) => id): Book {
  const { dataList, size, organdperson } = dataOf(reply) ?? {}
  const sections = (dataList ?? []).map(({ name, list }) => ({
    name,
    list: identified((list ?? []).map(entry => ({ ...entry, id: idOf(entry) }))),
  }))
  return { dataList: sections, size: size ?? sections.flatMap(({ list }) => list).length, organdperson: isOn(organdperson) }
}
export const getContactBook = async (pid: string) => bookOf(await request(api.getContactBook, { pid }, quietly))

export const getMyFavorList = async () =>
  bookOf(await request(api.getMyFavorList, {}, quietly), entry => (entry as Contact & { favoruserid: string }).favoruserid)

/** One list of the contact book. The last node is the organisation that it shows; the favourites belong to none. */
export function useContacts(load: (pid: string) => Promise<Book>) {
  let latest = 0
  /** By what to ask for the way down to an organisation, and where it begins, once that is known. */
  let excludeFlag: 'true' | 'false' | undefined
  let top: string | undefined
  /** What goes on failing is told once. */
  let asked = false
  async function findWay() {
    const nodes = contacts.nodeList
    if (!excludeFlag || nodes[0]?.id === top) return
    const options = { ...quietly, quiet: asked }
    asked = true
    const reply = await request<Node[]>(api.getFullOrgNameByOrgId, { pid: nodes.at(-1)!.id, excludeFlag }, options).catch(() => undefined)
    if (reply?.code !== 200 || !reply.data?.length || contacts.nodeList !== nodes) return
    contacts.nodeList = reply.data
    top = reply.data[0]!.id
  }

  const contacts = shallowReactive({
    nodeList: [] as Node[],
    book: { dataList: [], size: 0 } as Book,
    status: 'loading' as 'loading' | 'ready' | 'failed',

    /** Goes to the last of the nodes, or loads the list again; true when it shows. What was shown stays until the answer is there, and also when none comes. */
    async open(nodes?: Node[]): Promise<boolean> {
      const mine = ++latest
      contacts.status = 'loading'
      if (!nodes) void findWay()
      const book = await load((nodes ?? contacts.nodeList).at(-1)?.id ?? '').catch(() => undefined)
      if (mine !== latest) return false
      contacts.status = book ? 'ready' : 'failed'
      if (book) Object.assign(contacts, { book, nodeList: nodes ?? contacts.nodeList })
      if (book && nodes) void findWay()
      return !!book
    },

    /** Shows the last of these, and completes the way down to it. */
    start(nodes: Node[], exclude: 'true' | 'false') {
      contacts.nodeList = nodes
      excludeFlag = exclude
      top = undefined
      asked = false
      void contacts.open()
    },
  })
  return contacts
}
export type Contacts = ReturnType<typeof useContacts>
