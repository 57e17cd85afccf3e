import { BOSS_HUMRES_ID } from '@/config/constants'
import { banner } from '@/runtime/dialogs'
import { useUser } from '@/store/user'
import type { Contact } from './replies'
import { api, request } from './request'

/** Those who can be picked: an entry without an id would be saved as nobody. */
export const identified = <Entry extends { id?: string }>(entries: Entry[] | null | undefined): Entry[] =>
  (entries ?? []).filter(entry => entry?.id)

const levelForBoss = 50
const isPerson = ({ type = 'personal' }: Contact) => type === 'personal'

/** The choice after a tap on an entry. With `type` "radio" it is one person, else any number of entries in the order of ticking. */
export function checkboxChange(checkedList: Contact[], entry: Contact, type = ''): Contact[] {
  const others = checkedList.filter(({ id }) => id !== entry.id)
  const ticked = others.length === checkedList.length
  if (ticked && entry.id === BOSS_HUMRES_ID && !(Number(useUser().userInfo.seclevel) >= levelForBoss)) {
    banner('经理级以下人员不得留言到陶董', 'error')
    return checkedList
  }
  if (type === 'radio') return isPerson(entry) ? [entry] : checkedList
  return ticked ? [...others, entry] : others
}

/**
 * The people that a choice stands for: organisations and groups count as everybody in them. Nothing when the server refuses.
 * Whoever has left the company stays, though the server no longer lists him: a field loses nobody unseen.
 */
export async function getAllHumres(contactList: Contact[]): Promise<Contact[] | undefined> {
  if (!contactList.length) return []
  const { code, data } = await request(api.getAllHumresByOrgId, { contactList, pageNo: 1, pageSize: 99999 })
  if (code !== 200) return
  return [...new Map([...contactList.filter(isPerson), ...identified(data?.dataList)].map(person => [person.id, person])).values()]
}
