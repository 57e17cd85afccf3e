import type { Item } from '@/flow/definition/items'
import type { Values } from '@/flow/records'

/** 1200000 as 1,200,000.00. No digit is rounded away, and what is no number stays as it is. */
export function amountText(value: string): string {
  const [, sign, before = '', after = '', exponent = '0'] = /^(-?)(?=\.?\d)(\d*)\.?(\d*)(?:e([+-]?\d\d?))?$/i.exec(value) ?? []
  if (sign === undefined) return value
  // Only the point moves, among enough zeros: the sign-in page draws fields too, and is spared the library of decimals.
  const zeros = '0'.repeat(100)
  const [digits, point] = [zeros + before + after + zeros, zeros.length + before.length + Number(exponent)]
  const [whole, decimals] = [digits.slice(0, point).replace(/^0+(?=\d)/, ''), digits.slice(point).replace(/0+$/, '')]
  return `${whole !== '0' || decimals ? sign : ''}${whole.replace(/\B(?=(\d{3})+$)/g, ',')}.${decimals.padEnd(2, '0')}`
}

/** Digits alone in a typed field may be a bank's serial number. */
const isId = (text: string, { type }: Item) => /^[\da-f]{32}$/i.test(text) && (!/^(text|number|Integer)/.test(type) || /\D/.test(text))

/** What stands for a field that is only read: the name that the record brings, whatever the field's kind, else its value. An id says nothing. */
export function readText(item: Item, record: Values): string {
  const name = record[`${item.key}_name`]
  if (name) return name
  const value = String(record[item.key] ?? '')
  if (item.type === 'tab') return value === '1' ? '是' : '否'
  if (item.money) return amountText(value)
  const words = value.split(',').map(part => item.list?.find(({ id }) => id === part)?.objname ?? part)
  return words.filter(word => !isId(word.trim(), item)).join()
}
