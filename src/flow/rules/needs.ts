import type { List, Page } from '../definition/page'

/*
 * A shared rule names what it needs of a page, so a form that lacks one of its keys cannot take it.
 * Members are written as properties: the compiler checks the parameters of methods less strictly.
 */

/** The page of any form. */
export type AnyForm = Page<{}>
/** Has these values. */
export interface Holds<K extends string> {
  formData: Record<K, string>
}
/** Has these fields, sub-tables or columns to show, require and open. */
export type Flags<K> = Record<'show' | 'require' | 'edit', (keys: List<K>, when?: boolean) => void>
/** Has this sub-table, with these columns. */
export interface HasRows<T extends string, C extends string = never> {
  rows: (table: T) => Record<C, string>[]
}

type Common =
  | 'refuse'
  | 'refuseIf'
  | 'confirm'
  | 'toast'
  | 'find'
  | 'value'
  | 'userInfo'
  | 'opinionOf'
  | 'hideHistory'
  | 'opening'
  | 'returned'
/** The page of any form that has these fields, and texts beside them: what a rule asks for that several forms share. */
export type PageWith<K extends string, Texts extends string = never> = Holds<K | Texts> & Flags<K> & Pick<AnyForm, Common>

/** A rule for every page that has all this. Its keys come from the arguments alone, and are then checked against the form. */
export type Shared<Needs> = NoInfer<(page: Needs) => unknown>
