import type { Field } from '@/flow/definition/fields'
import { emptyValue, type Item } from '@/flow/definition/items'

/** A field of a request page with how it starts out. With a `key` it shows the value of that other field. */
type Entry = Field<any> & Partial<Item>
export type Entries = Record<string, Entry>

const marked =
  (flags: Partial<Item>) =>
  <F extends Field<any>>(field: F, look: Partial<Item> = {}): F => ({ ...field, ...flags, ...look })

export const required = marked({ required: true })
export const optional = marked({})
export const readOnly = marked({ disabled: true })
/** Travels with the request; a rule may show it. */
export const hidden = marked({ isHidden: true })

/** The fields as the form takes them, and what it holds for them before anything is entered. */
export function itemsAndData(entries: Entries) {
  const data: Record<string, any> = {}
  const items = Object.entries(entries).map(([name, entry]): Item => {
    const { key = name } = entry
    Object.assign(data, emptyValue(key, entry))
    return { tips: entry.hint, ...entry, key }
  })
  return { items, data }
}
