import type { Item } from '@/flow/definition/items'
import type { Values } from '@/flow/records'
import { openFor } from '@/runtime'

/** Names are joined by ",", and one may hold such a sign itself, mostly before a blank: "Resin Co., Ltd". */
function namesIn(text: string, count: number): string[] {
  const whole = text.split(/,(?! )/)
  // Some were joined with a blank.
  const names = whole.length < count ? text.split(',') : whole
  return [...names.slice(0, count - 1), names.slice(count - 1).join()]
}
/** What a field of several choices holds. */
export function listOf(record: Values, key: string) {
  const ids = String(record[key] ?? '')
    .split(',')
    .filter(Boolean)
  const names = namesIn(String(record[`${key}_name`] ?? ''), ids.length)
  return ids.map((id, n) => ({ id, name: names[n] ?? '' }))
}

type Opener = (item: Item, record: Values) => Promise<Values | undefined>

const records: Opener = async ({ key, label, type, fieldtype, filter }, record) => {
  const checked = listOf(record, key).map(({ id, name }) => ({ key: id, value: name }))
  const query = new URLSearchParams({ id: fieldtype ?? '', key, type })
  const picked = await openFor('getBrowserData', `/pages/flow/browser/commonBrowser?${query}`, { title: label, checked, ...filter })
  return picked && { [key]: picked.map(entry => entry.key).join(), [`${key}_name`]: picked.map(({ value }) => value).join() }
}

const fromBook =
  (page: string, single: boolean): Opener =>
  async ({ key, label }, record) => {
    const query = new URLSearchParams({ key, ...(single && { type: 'radio' }) })
    const picked = await openFor('backCheckedList', `${page}?${query}`, { title: label, checked: listOf(record, key) })
    return picked && { [key]: picked.map(({ id }) => id).join(), [`${key}_name`]: picked.map(({ name }) => name).join() }
  }
const people = '/pages/mailList/personnelList'
const organisations = '/pages/flow/browser/organizationBrowser'

/** Fields that are chosen on a page of their own; what comes back is written into the record that asked. */
export const openers: Record<string, Opener> = {
  browser: records,
  multBrowser: records,
  addPersonnel: fromBook(people, false),
  addSinglePersonnel: fromBook(people, true),
  addOrganizationBrowser: fromBook(organisations, false),
  addSingleOrganizationBrowser: fromBook(organisations, true),
}
