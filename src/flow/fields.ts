/** The server's ids for what a picker offers and for the lists that mean yes and no. */
const browse = {
  person: '402881e70bc70ed1010bc75e0361000f',
  people: '402881eb0bd30911010bd321d8600015',
  department: '402881e60bfee880010bff17101a000c',
  request: '402881e70ebfb96c010ebfc561db000f',
  post: '402881e510efab3d0110efba0e820008',
  centre: '2c91a0302ac122a2012ac27a18720654',
  customer: '8a8ad0a03c1407e8013c143dbf480298',
}
export const yesNoLists = {
  common: { type: '8a8ad0a03a4533e4013a4537316e0003', yes: '8a8ad0a03a4533e4013a45376ee50005', no: '8a8ad0a03a4533e4013a45376ee50006' },
  standard: { type: '8a8ad0a03d4809f1013d4d9695c70a2f', yes: '8a8ad0a03d4809f1013d4d96e5fb0a30', no: '8a8ad0a03d4809f1013d4d96e5fb0a31' },
  staff: { type: '8a8acee26d7bc114016d7fabbe9e0839', yes: '8a8acee26d7bc114016d7fac00cd083a', no: '8a8acee26d7bc114016d7fac00cd083b' },
}

interface Options {
  /** Shown with the field. */
  hint?: string
  /** What a required value must look like; numbers bring their own. */
  pattern?: string
  /** Lives on the phone only and is never saved. */
  saved?: false
  /** A column that counts the rows: an added one gets its place. */
  numbered?: true
}
interface Control {
  type: string
  htmltype: string
  fieldtype: string
}

declare const holds: unique symbol
export interface Field<Value = string> extends Control, Options {
  label: string
  markup?: string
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
}
interface TableOptions {
  perLine?: 2 | 3 | 4
  saved?: false
  /** Drawn with one column per row, to compare the rows. */
  across?: true
}
export type Columns = Record<string, Field<any>>
export type Fields = Record<string, Field<any> | Table>

const plain =
  (type: string, htmltype: string, fieldtype: string, defaults: Options = {}) =>
  (label: string, options: Options = {}): Field => ({ label, type, htmltype, fieldtype, ...defaults, ...options })
const choice =
  (type: string, htmltype: string, fieldtype: string) =>
  (label: string, options: Options = {}): Choice => ({ label, type, htmltype, fieldtype, named: true, ...options })

export const text = plain('text', '1', 'String')
export const longText = plain('textarea', '2', '')
export const richText = plain('html', '3', '')
export const number = plain('number', '1', 'Double', { pattern: '^(-?\\d+)(\\.\\d+)?$' })
export const integer = plain('Integer', '1', 'Integer', { pattern: '^-?\\d+$' })
export const date = plain('time', '1', 'Date')
export const dateTime = plain('time', '1', 'DateTime')
export const time = plain('time', '1', 'Time')
export const person = choice('addSinglePersonnel', '6', browse.person)
export const people = choice('addPersonnel', '6', browse.people)
export const department = choice('browser', '6', browse.department)
export const request = choice('browser', '6', browse.request)
export const post = choice('browser', '6', browse.post)
export const centre = choice('browser', '6', browse.centre)
export const customer = choice('browser', '6', browse.customer)
/** One record, or several, of a browse type of the server. */
export const record = (label: string, browseType = '', options?: Options) => choice('browser', '6', browseType)(label, options)
export const records = (label: string, browseType = '', options?: Options) => choice('multBrowser', '6', browseType)(label, options)
/** One option, or several, of an option list of the server. */
export const select = (label: string, list = '', options?: Options) => choice('selector', '5', list)(label, options)
export const checks = (label: string, list = '', options?: Options) => choice('checkbox', '8', list)(label, options)
export const yesNo = (label: string, list: keyof typeof yesNoLists = 'standard', options?: Options): YesNo => ({
  ...select(label, yesNoLists[list].type, options),
  answers: yesNoLists[list],
})
export const files = (label: string, options: Options = {}): Files => ({
  label,
  type: 'uploadFile',
  htmltype: '7',
  fieldtype: '',
  files: true,
  ...options,
})
/** A box that holds '1' when ticked. */
export const tick = choice('tab', '4', '')
/** A tap runs the layout's `press` rule of this key. */
export const button = (label: string): Field => ({ label, type: 'button', htmltype: '', fieldtype: '', saved: false })
/** Fixed words between the fields. */
export const note = (markup: string): Field => ({ label: '', type: 'singleRow', htmltype: '3', fieldtype: '', saved: false, markup })
/** What rules keep for one another while the form is open: never shown, never saved. */
export const memo = <Value>(): Field<Value | undefined> => ({ label: '', type: 'memo', htmltype: '', fieldtype: '', saved: false })
export const table = <const C extends Columns>(label: string, columns: C, options: TableOptions = {}): Table<C> => ({
  label,
  type: 'table',
  columns,
  ...options,
})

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
