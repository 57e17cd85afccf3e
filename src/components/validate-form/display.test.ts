/*
 * Lists what a field that is only read shows for its type, its value and the name stored beside
 * it.
 */
import { expect, it } from 'vitest'
import type { Item } from '@/flow/definition/items'
import { readText } from './display'

const id = '402881e70bc70ed1010bc75e0361000f'
/**
 * Its 32 digits also fit the pattern of an id, so only the field's type decides: shown in a text
 * field, hidden in a browser field.
 */
const serial = '42000012345678901234567890123456'
const amount = { type: 'number', money: true } as const

it.each<[Partial<Item>, value: string, name: string, shown: string]>([
  [amount, '1200000', '', '1,200,000.00'],
  [amount, '-999999.99951', '', '-999,999.99951'],
  [amount, '-100.5', '', '-100.50'],
  [amount, '12345678901234567.89', '', '12,345,678,901,234,567.89'],
  [amount, '1.25E7', '', '12,500,000.00'],
  [amount, '0', '', '0.00'],
  [amount, '', '', ''],
  [amount, '300万', '', '300万'],
  [{ type: 'number' }, '20260105', '', '20260105'],
  [{ type: 'text' }, id, '财务部', '财务部'],
  [{ type: 'text' }, `${id},${id}`, '', ''],
  [{ type: 'text' }, serial, '', serial],
  [{ type: 'text' }, '甲, 乙,', '', '甲, 乙,'],
  [{ type: 'browser' }, '华东仓', '', '华东仓'],
  [{ type: 'browser' }, serial, '', ''],
  [{ type: 'selector', list: [{ id, objname: '电汇' }] }, id, '', '电汇'],
])('%o holding "%s" named "%s" reads "%s"', (item, value, name, shown) => {
  // The row's item is spread last, so its `type` wins over the default "text".
  expect(readText({ key: 'f', label: '', type: 'text', ...item }, { f: value, f_name: name })).toBe(shown)
})
