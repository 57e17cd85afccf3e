import { isChoice, isNumber, type Item, lacksList, offeredBy } from '../definition/items'

const typed = ['text', 'number', 'textarea', 'tel', 'password']
const isEmpty = (value: unknown) => value === '' || value === undefined || value === null || value === false

/** A pattern holds for what is required; a number must be one wherever it is entered. */
const misshapen = (item: Item, value: unknown) =>
  !!item.pattern && (item.required || isNumber(item)) && !isEmpty(value) && !new RegExp(item.pattern).test(String(value))

/** What is wrong with one value, in words for the user. */
export function faultOf(item: Item, value: unknown): string | undefined {
  const { label, type, required, message, placeholder } = item
  if (item.isHidden || item.disabled || type === 'table') return
  const rule = item.validator?.find(({ validator }) => !validator(value))
  if (rule) return rule.message
  if (misshapen(item, value)) return message ?? `${label}不正确`
  if (required && isEmpty(value)) return placeholder ?? `${typed.includes(type) || item.pattern ? '请输入' : '请选择'}${label}`
}

/** What is said of a required field of a request that is empty and can't be filled here. */
function unfillable(item: Item, value: unknown): string | undefined {
  const { label, required, list, under } = item
  if (!required || item.isHidden || item.disabled || !isEmpty(value)) return
  // Only its own page finds out what a picker offers.
  if (!isChoice(item)) return lacksList(item) ? `请选择${label}；如无可选项，请登录电脑端办理` : undefined
  // A known list that did not come is asked for again when the field is tapped.
  if (under) return
  if (list ? !offeredBy(item).length : lacksList(item)) return `${label}在手机上没有可选项，请登录电脑端办理`
}

interface Rows {
  /** The rows of a table, as rules count them. */
  rows(table: string): Record<string, any>[]
  /** The rows of a table that show. */
  lines(table: string): Record<string, any>[]
  /** The columns of a row as they show in it. */
  cells(table: string, row: Record<string, any>): Item[]
}

/** What keeps a form from being submitted, and where it stands. */
export interface Fault {
  message: string
  /** The form's data, or a row of `table`. */
  record: Record<string, any>
  /** Of a field, a column or a whole table; empty when the fault lies in the form as a whole. */
  key: string
  table?: string
}

/** The first thing that keeps a form from being submitted; only a request's form has `rows`. Nothing hidden is checked. */
export function validate(items: Item[], data: Record<string, any>, rows?: Rows): Fault | undefined {
  for (const item of items) {
    // Blanks say nothing on a page that the user writes himself; in a request they may be what somebody else stored.
    const value = !rows && item.required && /^\s+$/.test(data[item.key]) ? '' : data[item.key]
    const message = (rows && unfillable(item, value)) ?? faultOf(item, value)
    if (message) return { message, record: data, key: item.key }
  }
  for (const table of items) {
    if (table.type !== 'table' || table.isHidden || !rows) continue
    for (const [n, row] of rows.lines(table.key).entries()) {
      for (const cell of rows.cells(table.key, row)) {
        const { key, label } = cell
        if (cell.disabled || cell.isHidden) continue
        const fault = cell.required && isEmpty(row[key]) ? '必填' : isNumber(cell) && misshapen(cell, row[key]) && '不正确'
        const wrong = unfillable(cell, row[key]) ?? (fault && label + fault)
        if (wrong) return { message: `${table.label} 第${n + 1}行中${wrong}`, record: row, key, table: table.key }
      }
    }
  }
}

/** The fields and cells out of sight or closed that are to hold a number and hold something else. */
export function hiddenSlips(items: Item[], data: Record<string, any>, rows: Rows): Omit<Fault, 'message'>[] {
  const slips = (fields: Item[], record: Record<string, any>, table?: Item) =>
    fields
      .filter(item => (item.isHidden || item.disabled || table?.isHidden) && isNumber(item) && misshapen(item, record[item.key]))
      .map(({ key }) => ({ record, key, table: table?.key }))
  const tables = items.filter(({ type }) => type === 'table')
  return [
    ...slips(items, data),
    ...tables.flatMap(table => data[table.key].flatMap((row: typeof data) => slips(rows.cells(table.key, row), row, table))),
  ]
}

/** A label without its unit, as of 金额(元). */
const nameOf = (label = '') => label.replace(/([(（][^()（）]*[)）])+$/, '')
/** Those whose label the words hold; of 金额 and 付款金额 the longer first. */
function namedIn<I extends Item>(message: string, items: I[]): I[] {
  const held = ({ label }: Item) => [label, nameOf(label)].find(name => name && message.includes(name)) ?? ''
  return items.filter(held).toSorted((a, b) => held(b).length - held(a).length)
}

/** All ends of a name that still say what is meant. */
const endsOf = (name: string) => Array.from({ length: Math.max(name.length - 3, 0) }, (_, at) => name.slice(at))
/** The only one of whose label the words say the end, as 批准额度 of 事业部批准额度. Right after other words it may be the end of another name. */
function endNamedIn(message: string, items: Item[]): Item | undefined {
  const parts = message.split(/[^\p{Script=Han}]+/u)
  const named = items.filter(item => endsOf(nameOf(item.label)).some(end => parts.some(part => part.startsWith(end))))
  return named.length === 1 ? named[0] : undefined
}
const shown = <I extends Item>(items: I[]) => items.filter(({ isHidden }) => !isHidden)
const open = <I extends Item>(items: I[]) => shown(items).filter(({ type, disabled }) => type !== 'table' && !disabled)

/** The names of calls and questions, at which a rule may end too, are no sentence. Opinions and returns stand beside the form. */
const speaksOfForm = (message: string) => /\p{Script=Han}/u.test(message) && !/签字意见|请退回/.test(message)

/**
 * A rule refuses in words alone. They mean the open field whose label they hold or, with "第2行", a cell of that row.
 * All others, as of rows that don't add up, mean the table that they name, or the form as a whole.
 */
export function faultNamedIn(message: string, items: Item[], data: Record<string, any>, rows: Rows): Fault | undefined {
  const tables = shown(items).filter(({ type }) => type === 'table')
  const [table] = namedIn(message, tables)
  const line = /第(\d+)行|第\((\d+)\)项/.exec(message)
  const fields = line ? [] : open(items)
  const [field] = namedIn(message, fields)
  const cell = line && cellNamedIn(message, Number(line[1] ?? line[2]) - 1, table ? [table] : tables, rows)
  if (cell) return { message, ...cell }
  const { key = '' } = field ?? table ?? endNamedIn(message, fields) ?? {}
  return key || speaksOfForm(message) ? { message, record: data, key } : undefined
}

function cellNamedIn(message: string, at: number, tables: Item[], rows: Rows): Omit<Fault, 'message'> | undefined {
  const cells = tables.flatMap(({ key: table }) => {
    const record = rows.rows(table)[at] ?? rows.lines(table)[at]
    return record ? shown(rows.cells(table, record)).map(cell => ({ ...cell, table, record })) : []
  })
  // An open cell that is named, else the only open one, else a named one that is only read.
  const opened = open(cells)
  const cell = namedIn(message, opened)[0] ?? (opened.length === 1 ? opened[0] : namedIn(message, cells)[0])
  return cell && { record: cell.record, key: cell.key, table: cell.table }
}
