import {
  type Choice,
  type Columns,
  type Field,
  type FieldType,
  type Files,
  type Options,
  type Table,
  type TableOptions,
  type YesNo,
  yesNoLists,
} from './fields'

/* The kinds of field, known to forms as `field.text(…)`, `field.money(…)` and so on. */

/** The server's ids for what a picker offers. */
const browse = {
  person: '402881e70bc70ed1010bc75e0361000f',
  people: '402881eb0bd30911010bd321d8600015',
  department: '402881e60bfee880010bff17101a000c',
  request: '402881e70ebfb96c010ebfc561db000f',
  post: '402881e510efab3d0110efba0e820008',
  centre: '2c91a0302ac122a2012ac27a18720654',
  customer: '8a8ad0a03c1407e8013c143dbf480298',
}

const plain =
  (type: FieldType, htmltype: string, fieldtype: string, defaults: Partial<Field> = {}) =>
  (label: string, options: Options = {}): Field => ({ label, type, htmltype, fieldtype, ...defaults, ...options })
const choice =
  (type: FieldType, htmltype: string, fieldtype: string) =>
  (label: string, options: Options = {}): Choice => ({ label, type, htmltype, fieldtype, named: true, ...options })

export const text = plain('text', '1', 'String')
export const longText = plain('textarea', '2', '')
export const richText = plain('html', '3', '')
export const number = plain('number', '1', 'Double', { pattern: '^(-?\\d+)(\\.\\d+)?$' })
export const money = (label: string, options?: Options): Field => ({ ...number(label, options), money: true })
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
const ofList =
  (type: FieldType, htmltype: string) =>
  (label: string, list: string | Record<string, string> = '', options?: Options): Choice => {
    if (typeof list === 'string') return choice(type, htmltype, list)(label, options)
    return { ...choice(type, htmltype, '')(label, options), ...(list.beside ? { beside: list.beside } : { fixed: list }) }
  }
/** One option, or several: of an option list of the server, named by its id or as `beside(option)`, or of those given by their ids. */
export const select = ofList('selector', '5')
export const checks = ofList('checkbox', '8')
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
/** A tap runs the layout's `buttonFn` rule of this key. */
export const button = (label: string): Field => ({ label, type: 'button', htmltype: '', fieldtype: '', saved: false })
/** Fixed words between the fields. */
export const note = (markup: string): Field => ({ label: '', type: 'singleRow', htmltype: '3', fieldtype: '', saved: false, markup })
/** The same as a paragraph in red, under a label. */
export const redNote = (label: string, ...lines: string[]): Field => ({
  ...note(`<p style="color:var(--red);">${lines.join('<br>')}</p>`),
  label,
})
/** What rules keep for one another while the form is open: never shown, never saved. */
export const memo = <Value>(): Field<Value | undefined> => ({ label: '', type: 'memo', htmltype: '', fieldtype: '', saved: false })
export const table = <const C extends Columns>(label: string, columns: C, options: TableOptions = {}): Table<C> => ({
  label,
  type: 'table',
  columns,
  ...options,
})
