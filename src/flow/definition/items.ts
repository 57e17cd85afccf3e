import type { Field, Fields, Table } from './fields'

export interface Option {
  id: string
  objname: string
  /** The option that it stands under. */
  pid?: string
}

/** A field as the form component takes it. */
export interface Item {
  key: string
  label: string
  type: Field['type'] | Table['type']
  htmltype?: string
  fieldtype?: string
  required?: boolean
  disabled?: boolean
  isHidden?: boolean
  /** An assumed field that the record lacks, which no rule brings into sight; `missed` where the layout would have shown it. */
  absent?: 'missed' | 'hidden'
  tips?: string
  placeholder?: string
  pattern?: string
  /** Said when the value does not fit the pattern. */
  message?: string
  validator?: { validator: (value: any) => boolean; message: string }[]
  maxlength?: number
  /** A number that reads as an amount. */
  money?: true
  signed?: true
  list?: Option[]
  /** The chosen option whose lower level failed to come as the list. */
  under?: string
  /** All options whose lower level it has offered here. */
  above?: string[]
  /** The option by which the list is found. */
  beside?: string
  /** The ids of the options that are offered, when not all are. */
  offered?: readonly string[]
  /** Other fields offer the lower levels of its list. */
  topLevel?: true
  /** The look-up that finds what a picker offers. */
  filter?: { condition: string; conditionParams: unknown[] }
  /** The values of a choice of which a form has only one ticked. */
  options?: { check: string; uncheck: string }
  /** The page answers a tap on the field by itself. */
  customEvent?: boolean
  /** The earliest date that may be chosen. */
  startDate?: string
  /** The field with the start of the span that ends here: what is chosen opens there, not at today. */
  after?: string
  /** The columns of a sub-table. */
  subItemsList?: Item[]
  /** Cells a line, when a row is drawn. */
  col?: number
  /** Drawn with one column per row. */
  across?: boolean
  /** Stored rows may be removed, too. */
  removable?: boolean
}

/** What a layout says of its fields, by key or `table.column`. */
interface Look {
  show?: readonly string[]
  hide: readonly string[]
  edit: readonly string[]
  remove: readonly string[]
  label: Record<string, string>
  hint: Record<string, string>
}

export const isTable = (field: Field<any> | Table): field is Table => field.type === 'table'
export const isNumber = ({ type }: { type: string }) => type === 'number' || type === 'Integer'
/**
 * What is entered into a field. Keyboards put a blank behind a word, and people paste one: in a text of one line it is nothing. As numbers,
 * "3." and ".5" are 3 and 0.5.
 */
export function entered(field: { type: string } | undefined, value: unknown) {
  if (typeof value !== 'string' || !field) return value
  if (isNumber(field)) return value.replace(/^(-?\d+)\.$/, '$1').replace(/^-?(?=\.\d+$)/, '$&0')
  return field.type === 'text' || field.type === 'tel' ? value.trim() : value
}
export const isChoice = ({ htmltype }: { htmltype?: string }) => htmltype === '5' || htmltype === '8'
/** Whether a table to which no line can be added has open cells that fill a blank one. A tick fills none: it chooses what stands there. */
export const opensCellsOnly = ({ disabled, subItemsList = [] }: Item) =>
  !!disabled && subItemsList.some(cell => cell.disabled === false && cell.type !== 'tab')
/** A tree, such as provinces with their cities, comes as one list. */
export function topLevelOf(list: Option[]): Option[] {
  const ids = new Set(list.map(({ id }) => id))
  return list.filter(({ pid }) => !pid || !ids.has(pid))
}
/** The options that can be chosen. */
export const offeredBy = ({ list = [], offered, topLevel }: Item) =>
  (topLevel ? topLevelOf(list) : list).filter(({ id }) => !offered || offered.includes(id))

/** The option list or browse type of a field; one without an id is known by its field. */
export const typeOf = ({ fieldtype }: Field<any>, owner: string, key: string) => fieldtype || `${owner}.${key}`

/** A choice or picker for which a company's server can't be asked, and that has no options of its own. */
export const lacksList = ({ type, fieldtype, beside, list }: Item) =>
  type !== 'tab' && !!fieldtype?.includes('.') && !beside && !list?.length

const technical = (key: string): Item => ({ key, label: key, type: 'text', htmltype: '1', fieldtype: 'String', isHidden: true })

/** The fields of a form, or the columns of one of its tables, in the order in which they show. */
export function itemsOf(owner: string, fields: Fields, look: Look, path = ''): Item[] {
  const chosen = (look.show ?? []).filter(key => (path ? key.startsWith(path) : !key.includes('.'))).map(key => key.slice(path.length))
  const keys = Object.keys(fields)
  const shown = chosen.length ? chosen : keys

  const item = (key: string): Item => {
    const field = fields[key]
    if (!field) throw new Error(`${owner} has no field ${key}`)
    const name = path + key
    const required = look.edit.includes(`${name}!`)
    const open = required || look.edit.includes(name)
    const flags = {
      label: look.label[name] ?? field.label,
      required,
      disabled: !open,
      isHidden: !shown.includes(key) || field.type === 'memo' || look.hide.includes(name),
    }
    if (isTable(field)) {
      const { perLine: col = 2, across } = field
      const subItemsList = itemsOf(key, field.columns, look, `${key}.`)
      const removable = look.remove.includes(key)
      return { key, type: 'table', ...flags, required: false, tips: look.hint[name], col, across, removable, subItemsList }
    }
    const { type, htmltype, hint, pattern, money, signed, maxlength, placeholder, fixed, beside } = field
    const list = fixed && Object.entries(fixed).map(([id, objname]) => ({ id, objname }))
    const fieldtype = 'named' in field ? typeOf(field, owner, key) : field.fieldtype
    return {
      key,
      type,
      htmltype,
      fieldtype,
      ...flags,
      tips: look.hint[name] ?? hint,
      pattern,
      money,
      signed,
      maxlength,
      placeholder,
      list,
      beside,
    }
  }
  return [...shown, ...keys.filter(key => !shown.includes(key))].map(item).concat(technical('id'), technical('requestid'))
}

/** What a form holds for a field before anything is entered, with the companions for its text and its files. */
export function emptyValue(key: string, field: Field<any> | Table): Record<string, any> {
  const values: Record<string, any> = { [key]: isTable(field) ? [] : field.type === 'memo' ? undefined : (field.markup ?? '') }
  if ('named' in field) values[`${key}_name`] = ''
  if ('files' in field) values[`${key}FileList`] = []
  return values
}

export const emptyData = (fields: Fields): Record<string, any> =>
  Object.assign({ id: '', requestid: '' }, ...Object.entries(fields).map(([key, field]) => emptyValue(key, field)))
