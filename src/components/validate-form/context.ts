import type { InjectionKey } from 'vue'
import type { FormPage } from '@/flow/opened/form-page'
import type { Item } from '@/flow/definition/items'
import type { Values } from '@/flow/records'

/** What the controls of a form ask of it. `record` is the form's data, or the row that a cell stands in. */
interface FormContext {
  write(record: Values, values: Values): void
  /** A field that is chosen, not typed, was tapped. */
  choose(item: Item, record: Values): void
  press(item: Item): void
  /** Counts files on their way to the server, and lists those that could not be listed. */
  files: Pick<FormPage, 'uploads' | 'filesFailed' | 'loadFiles'>
}
export const formContext: InjectionKey<FormContext> = Symbol('form')

/** What every control is given. */
export interface ControlProps {
  item: Item
  record: Values
}
