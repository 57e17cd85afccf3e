import { expect, it } from 'vitest'
import { openLayout, valuesOf } from '@/flow/testing'
import form from '.'

const [university, self] = ['8a8acee27890ebd0017891c6c2dd60f1', '8a8acee27f53b720017ffd9a90354d8c']
const open = (layout: string, main: object) => openLayout(form, layout, { main: { trainname: '施工工艺', ...main } })

it('lets a judge score his own items, whatever another gave, and saves their copies and the total', async () => {
  const main = { judge1: 'other', judge2: 'me', judge7: 'me', veltoscore1: 35, realscore01: 15 }
  const { shown, edit, submit, saved } = await open(self, main)
  expect(shown().filter(key => /score/.test(key))).toEqual(['veltoscore2!', 'veltoscore7!'])
  const entered = { veltoscore2: '9.8', veltoscore7: '20' }
  await edit(entered)
  expect(await submit()).toBe(true)
  expect(saved.flat().map(valuesOf)).toEqual([{ id: 'main', ...entered, realscore2: '9.8', realscore07: '20', totalscore3: '64' }])
})

it.each([
  [university, { 1: 40, 2: 30, 3: 15, 4: 15 }, '对不起，恒澜达大学评分不能大于赋分！请修改后再提交，谢谢!'],
  [self, { 1: 20, 2: 10, 4: 10, 5: 10, 6: 20, 7: 20, 8: 10, 10: 10 }, '对不起，自评分数不能大于赋分！请修改后再提交，谢谢！'],
])('%s holds each score to its maximum', async (layout, maxima, message) => {
  for (const [item, most] of Object.entries(maxima)) {
    const { edit, submit, said } = await open(layout, { [`judge${item}`]: 'me', [`veltoscore${item}`]: most + 0.5 })
    expect([await submit(), said], item).toEqual([false, [message]])
    await edit({ [`veltoscore${item}`]: String(most) })
    expect(await submit(), item).toBe(true)
  }
})
