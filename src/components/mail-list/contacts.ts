import { shallowReactive } from 'vue'
import type { Contact } from '@/utils/people'
import { api, type Reply, request } from '@/utils/request'

export interface Section {
  name: string
  list: Contact[]
}
/** A list of the contact book as the server gives it. */
export interface Book {
  dataList: Section[]
  size: number
  /** Organisations and people stand in one list. */
  organdperson?: boolean
}
/** An organisation on the way down to the one that is shown. */
export interface Node {
  id: string
  name: string
}

const quietly = { showLoading: false }
export const getContactBook = (pid: string) => request<Book>(api.getContactBook, { pid }, quietly)

type Favorite = Contact & { favoruserid: string }
export async function getMyFavorList(): Promise<Reply<Book>> {
  const reply = await request<{ dataList: { name: string; list: Favorite[] }[]; size: number }>(api.getMyFavorList, {}, quietly)
  for (const one of reply.data?.dataList.flatMap(({ list }) => list) ?? []) one.id = one.favoruserid
  return reply
}

/** One list of the contact book. The last node is the organisation that it shows; the favourites belong to none. */
export function useContacts(load: (pid: string) => Promise<Reply<Book>>) {
  let latest = 0
  const contacts = shallowReactive({
    nodeList: [] as Node[],
    book: { dataList: [], size: 0 } as Book,
    status: 'loading' as 'loading' | 'ready' | 'failed',

    /** Goes to the last of the nodes, or loads the list again; true when it shows. What was shown stays until the answer is there, and also when none comes. */
    async open(nodes?: Node[]): Promise<boolean> {
      const mine = ++latest
      contacts.status = 'loading'
      const reply = await load((nodes ?? contacts.nodeList).at(-1)?.id ?? '').catch(() => undefined)
      if (mine !== latest) return false
      const done = reply?.code === 200
      contacts.status = done ? 'ready' : 'failed'
      if (done) Object.assign(contacts, { book: reply.data, nodeList: nodes ?? contacts.nodeList })
      return done
    },

    /** Shows the last of these, and completes the way down to it. */
    async start(nodes: Node[], excludeFlag: 'true' | 'false') {
      contacts.nodeList = nodes
      void contacts.open()
      const { code, data } = await request<Node[]>(api.getFullOrgNameByOrgId, { pid: nodes.at(-1)!.id, excludeFlag }, quietly)
      if (code === 200 && contacts.nodeList === nodes) contacts.nodeList = data
    },
  })
  return contacts
}
export type Contacts = ReturnType<typeof useContacts>
