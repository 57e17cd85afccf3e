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

/** The first thing that keeps a form from being submitted. Nothing hidden is checked. */
export function validate(items: Item[], data: Record<string, any>, rows?: Rows): string | undefined {
  for (const item of items) {
    const fault = faultOf(item, data[item.key])
    if (fault) return fault
  }
  for (const table of items) {
    if (table.type !== 'table' || table.isHidden || !rows) continue
    for (const [n, row] of rows.lines(table.key).entries()) {
      const empty = rows.cells(table.key, row).find(cell => cell.required && !cell.disabled && !cell.isHidden && isEmpty(row[cell.key]))
      if (empty) return `${table.label} 第${n + 1}行中${empty.label}必填`
    }
  }
}
