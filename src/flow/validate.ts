import type { Item } from './items'

const typed = ['text', 'number', 'textarea', 'tel', 'password']
const isEmpty = (value: unknown) => value === '' || value === undefined || value === null || value === false

/** What is wrong with one value, in words for the user. */
export function faultOf(item: Item, value: unknown): string | undefined {
  const { label, type, required, pattern, message, placeholder } = item
  if (item.isHidden || item.disabled || type === 'table') return
  const rule = item.validator?.find(({ validator }) => !validator(value))
  if (rule) return rule.message
  if (!required) return
  if (pattern && !isEmpty(value) && !new RegExp(pattern).test(String(value))) return message ?? `${label}不正确`
  if (isEmpty(value)) return placeholder ?? `${typed.includes(type) ? '请输入' : '请选择'}${label}`
}

interface Rows {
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
  key: string
  table?: string
}

/** The first thing that keeps a form from being submitted. Nothing hidden is checked. */
export function validate(items: Item[], data: Record<string, any>, rows?: Rows): Fault | undefined {
  for (const item of items) {
    const message = faultOf(item, data[item.key])
    if (message) return { message, record: data, key: item.key }
  }
  for (const table of items) {
    if (table.type !== 'table' || table.isHidden || !rows) continue
    for (const [n, row] of rows.lines(table.key).entries()) {
      const empty = rows.cells(table.key, row).find(cell => cell.required && !cell.disabled && !cell.isHidden && isEmpty(row[cell.key]))
      if (empty) return { message: `${table.label} 第${n + 1}行中${empty.label}必填`, record: row, key: empty.key, table: table.key }
    }
  }
}

/** A rule refuses in words alone. They mean the open field whose label they hold; of 金额 and 付款金额 the longer. */
export function faultNamedIn(message: string, items: Item[], data: Record<string, any>): Fault | undefined {
  const named = items.filter(
    ({ label, type, disabled, isHidden }) => label && type !== 'table' && !disabled && !isHidden && message.includes(label),
  )
  const [item] = named.toSorted((a, b) => b.label.length - a.label.length)
  return item && { message, record: data, key: item.key }
}
