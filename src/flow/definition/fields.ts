/** The server's lists that mean yes and no. */
export const yesNoLists = {
  common: { type: '8a8ad0a03a4533e4013a4537316e0003', yes: '8a8ad0a03a4533e4013a45376ee50005', no: '8a8ad0a03a4533e4013a45376ee50006' },
  standard: { type: '8a8ad0a03d4809f1013d4d9695c70a2f', yes: '8a8ad0a03d4809f1013d4d96e5fb0a30', no: '8a8ad0a03d4809f1013d4d96e5fb0a31' },
  staff: { type: '8a8acee26d7bc114016d7fabbe9e0839', yes: '8a8acee26d7bc114016d7fac00cd083a', no: '8a8acee26d7bc114016d7fac00cd083b' },
}

/** In place of a list whose id we lack: the one in which this option stands. */
export const beside = (option: string) => ({ beside: option })

export interface Options {
  /** Shown with the field. */
  hint?: string
  /** What a required value must look like; numbers bring their own. */
  pattern?: string
  /** A number that may be below 0: the keypad for numbers has no minus on every phone, so it gets the whole keyboard. */
  signed?: true
  /** The most characters that can be entered. */
  maxlength?: number
  /** Stands in the open field while it is empty, and is said when it is required. */
  placeholder?: string
  /** Lives on the phone only and is never saved. */
  saved?: false
  /** A column that counts the rows: an added one gets its place. */
  numbered?: true
}
/** What a form draws a field with. The server and the pages have two words for some: `time` and `date`, `selector` and `select`, `uploadFile` and `upload`. A box to tick is a `tab`. */
export type FieldType =
  | 'text'
  | 'textarea'
  | 'number'
  | 'Integer'
  | 'digit'
  | 'password'
  | 'tel'
  | 'time'
  | 'date'
  | 'selector'
  | 'select'
  | 'checkbox'
  | 'singleRadio'
  | 'tab'
  | 'browser'
  | 'multBrowser'
  | 'addPersonnel'
  | 'addSinglePersonnel'
  | 'addOrganizationBrowser'
  | 'addSingleOrganizationBrowser'
  | 'uploadFile'
  | 'upload'
  | 'html'
  | 'singleRow'
  | 'button'
interface Control {
  /** A memo is never drawn. */
  type: FieldType | 'memo'
  htmltype: string
  fieldtype: string
}

/** Nobody has confirmed that the table has this column: one that most tables have, one that a decision needs, or any other. */
type Assumed = 'usual' | 'deciding' | 'extra'

declare const holds: unique symbol
export interface Field<Value = string> extends Control, Options {
  label: string
  markup?: string
  /** A number that reads as an amount. */
  money?: true
  /** The options of a choice that has no list on the server: the name of each id. */
  fixed?: Record<string, string>
  /** One option of a choice whose list has no known id: it offers that one and those beside it. */
  beside?: string
  assumed?: Assumed
  /** The names under which a usual column may stand in a record. */
  spellings?: string[]
  [holds]?: Value
}
/** A field whose value is an id: the form holds its text too, under `<key>_name`. */
export interface Choice extends Field {
  named: true
}
export interface YesNo extends Choice {
  answers: { yes: string; no: string }
}
/** A field of attachments: the form holds their list too, under `<key>FileList`. */
export interface Files extends Field {
  files: true
}
export interface Table<C extends Columns = Columns> extends TableOptions {
  type: 'table'
  label: string
  columns: C
  assumed?: Assumed
}
export interface TableOptions {
  perLine?: 2 | 3 | 4
  saved?: false
  /** Drawn with one column per row, to compare the rows. */
  across?: true
}
export type Columns = Record<string, Field<any>>
export type Fields = Record<string, Field<any> | Table>

/** What the form holds for a list of fields: a text per field, with its companions. */
export type Data<F> = { id: string; requestid: string } & {
  -readonly [K in keyof F as F[K] extends Table ? never : K]: F[K] extends Field<infer Value> ? Value : never
} & { [K in keyof F & string as F[K] extends Choice ? `${K}_name` : never]: string } & {
  [K in keyof F & string as F[K] extends Files ? `${K}FileList` : never]: Attachment[]
}
export interface Attachment {
  id: string
  name: string
  url: string
  /** It stood in the request before. */
  readOnly?: boolean
}

export type TableKeys<F> = { [K in keyof F]: F[K] extends Table ? K : never }[keyof F] & string
export type ColumnKeys<F> = { [K in TableKeys<F>]: F[K] extends Table<infer C> ? `${K}.${keyof C & string}` : never }[TableKeys<F>]
/** A field, a sub-table, or a column of one written `table.column`. */
export type Key<F> = (keyof F & string) | ColumnKeys<F>
export type Row<F, T extends keyof F> = F[T] extends Table<infer C> ? Data<C> : never
