/*
 * Checks that a picker gets one name for each id, commas inside names included, and that
 * confirming unchanged restores the record.
 */
import { expect, it, vi } from 'vitest'
import type { Item } from '@/flow/definition/items'
import { openers } from './openers'

const asked = vi.hoisted(() => ({ checked: [] as { value: string }[] }))
// The approver confirms what is ticked.
vi.mock('@/runtime', () => ({ openFor: async (_: string, __: string, { checked }: typeof asked) => (asked.checked = checked) }))

// In the last row no comma lacks a blank behind it, giving one piece for two ids, so every comma
// cuts.
it.each([
  ['a', ['Resin Co., Ltd']],
  ['a', ['采购申请,2024']],
  ['a,b,c', ['上海涂料', 'Resin Co., Ltd', '北京涂料']],
  ['a,b', ['上海涂料', ' 北京涂料']],
])('a picker shows the names of %j as they are, and gives them back', async (ids, names) => {
  const record = { maker: ids, maker_name: names.join() }
  expect(await openers.multBrowser!({ key: 'maker', type: 'multBrowser' } as Item, record)).toEqual(record)
  expect(asked.checked.map(({ value }) => value)).toEqual(names)
})
