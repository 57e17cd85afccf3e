import { expect, it } from 'vitest'
import { openLayout } from '@/flow/testing'
import form from '.'

const allItems = '8a8acee28336354201833c61b3c7627d'
const tooHigh = '对不起,评分分数不能大于赋分!请修改后再提交,谢谢!'

it.each([
  [allItems, {}, []],
  [allItems, { realscore001: 1000, realscore002: 25, realscore003: 0, realscore007: 10 }, []],
  [allItems, { realscore002: 25.5 }, [tooHigh]],
  [allItems, { realscore001: -2, realscore005: 16 }, [tooHigh]],
  [allItems, { realscore001: -0.5 }, ['对不起,评分分数不能小于0分!请修改后再提交,谢谢!']],
  ['first-item', { realscore001: -0.5 }, ['对不起,评分分数不能小于0分!请修改后再提交,谢谢.']],
  ['first-item', { realscore002: 30, realscore003: -1 }, []],
])('holds the scores to their bounds at %s: %j', async (layout, main, refusals) => {
  const { submit, said } = await openLayout(form, layout, { main: { reason: '评分', ...main } })
  expect([await submit(), said]).toEqual([!refusals.length, refusals])
})

it.each([
  [{ realscore007: '0.2' }, '0.3'],
  [{ realscore002: '' }, '0'],
  [{ realscore004: '12abc' }, ''],
])('totals after a change of any item: %j', async (entered, total) => {
  const { edit, formData } = await openLayout(form, allItems, { main: { realscore002: 0.1, realscore: 0.1 } })
  await edit(entered)
  expect(formData.realscore).toBe(total)
})
