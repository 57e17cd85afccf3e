import { expect, it } from 'vitest'
import { openLayout } from '@/flow/testing'
import form from '.'

const [head, newerHead] = ['8a8ad09441f05c060141f7aa9df2566e', '8a8ace588644ba1801864860398e0428']
const leader = '8a8ad09441f05c060141f7b4f1bf57cd'
const [grid, tappedGrid] = ['8a8ad09441f05c060141f7bb072e5922', '8a8acee2802163020180270c9fab67f8']
const [bySea, byRoad] = ['8a8ad09d3e181822013e3134f1f20307', '8a8ad09d3e181822013e3134f1f20308']

/** Offer n is quoted at n9 and confirmed at n1 by road, n2 by sea. */
async function open(layout: string, ticks: object[], confirms = true) {
  const uf_stock_rate_sub = ticks.map((own, at) => {
    const n = at + 1
    return {
      id: `o${n}`,
      suppname: `s${n}`,
      price: `${n}9`,
      dutyprice: `${n}8`,
      qyprice: `${n}1`,
      hyprice: `${n}2`,
      enterprice: '5',
      ...own,
    }
  })
  const opened = await openLayout(form, layout, { main: { title: '钛白粉' }, tables: { uf_stock_rate_sub }, confirms })
  return { ...opened, offers: opened.formData.uf_stock_rate_sub }
}

const [tickOne, notBuyers, notHeads] = ['请至少勾选1项!', '与采购员选择不一致，是否提交？', '与采购部长选择不一致，是否提交？']
it.each([
  ['no offers', head, [], [tickOne]],
  ['only an unticked box', head, [{ qyselected1: '1', qyselected2: '0' }], [tickOne]],
  ["the buyer's choice", head, [{ qyselected1: '1', qyselected2: '1' }, {}], []],
  ['the other way', head, [{ qyselected1: '1', hyselected2: '1' }], [notBuyers]],
  ['unticked against untouched', head, [{ qyselected1: '1', qyselected2: '1', hyselected2: '0' }], [notBuyers]],
  ['the same, where only ticks count', newerHead, [{ hyselected2: '0' }], []],
  ['another offer', newerHead, [{ hyselected1: '1' }, { hyselected2: '1' }], [notBuyers]],
  ['a leader without a tick', leader, [{ qyselected2: '1' }], [tickOne]],
  ['a leader with the buyer', leader, [{ qyselected1: '1', hyselected2: '1', qyselected3: '1' }], [notHeads]],
  ['a leader with the head', leader, [{ qyselected1: '1', hyselected2: '1', hyselected3: '1' }], []],
])('checks a level against the one before: %s', async (_, layout, ticks, told) => {
  const { submit, said } = await open(layout, ticks, false)
  expect([await submit(), said]).toEqual([!told.length, told])
})

it("the head's newly ticked way stays, the price follows, and the choice becomes the final one", async () => {
  const { offers, edit, page, submit } = await open(newerHead, [{ qyselected2: '1' }, { qyselected2: '1', qyselected: '1' }])
  expect(page.changes()).toEqual([])
  await edit({ hyselected2: '1' }, offers[0])
  await edit({ qyselected2: '0' }, offers[1])
  await submit()
  expect(offers).toMatchObject([
    { qyselected2: '', qyselected2_name: '否', hyselected2: '1', enterprice: '12', qyselected: '0', hyselected: '1' },
    { enterprice: '29', qyselected: '0', hyselected: '0' },
  ])
})

it("adopting the buyer's ticks leaves the price alone, until the next tap", async () => {
  const { offers, edit, page } = await open(newerHead, [{ qyselected1: '1', hyselected1: '0', hyselected2: '1' }])
  await page.press('agreeBuyerFn')
  expect(offers[0]).toMatchObject({ qyselected2: '1', qyselected2_name: '是', hyselected2: '', hyselected2_name: '', enterprice: '5' })
  await edit({ hyselected2: '1' }, offers[0])
  await edit({ qyselected2: '1' }, offers[0])
  expect(offers[0]).toMatchObject({ qyselected2: '1', hyselected2: '', enterprice: '11' })
})

const levels = [{ qyselected1: '1', qyselected3: '1' }, { hyselected2: '1', qyselected3: '1', hyselected3: '1' }, { qyselected: '1' }]
it.each([
  ['agreeBuyerFn', ['11', '', ''], { suppname: 's1', finalprice: '11', finalpricelb: byRoad }, ['11', '29', '39']],
  ['agreeMinisterFn', ['', '22', ''], { suppname: 's2', finalprice: '22', finalpricelb: bySea }, ['19', '22', '39']],
  ['agreeLeaderFn', ['11', '22', ''], { suppname: 's2', finalprice: '22', finalpricelb: byRoad }, ['11', '22', '39']],
])('the final node adopts a level and names the last chosen supplier: %s', async (button, chosen, main, prices) => {
  const { offers, page, submit, formData } = await open(grid, levels)
  await page.press(button)
  await submit()
  expect(offers).toMatchObject(chosen.map((enterprice, n) => ({ enterprice, price: prices[n], selected: enterprice && '1' })))
  expect(formData).toMatchObject(main)
})

it.each([
  ['同意', { suppname: 's2', finalprice: '22' }],
  ['按采购员意见', { suppname: 's1', finalprice: '11' }],
])("the plain opinion takes the head's offer at its price, whatever the grid says: %s", async (opinion, main) => {
  const { page, submit, formData } = await open(tappedGrid, levels)
  expect(page.sheet.item('uf_stock_rate_sub').tips).toContain('同意')
  await page.press('agreeBuyerFn')
  await submit(opinion)
  expect(formData).toMatchObject(main)
})

it.each([grid, tappedGrid])('an offer that arrives chosen but unpriced comes into force at the price of its way: %s', async layout => {
  const { offers, submit, formData } = await open(layout, [{ hyselected2: '1', hyselected: '1', enterprice: '' }])
  await submit()
  expect([offers[0].price, formData.finalprice]).toEqual(['12', '12'])
})

it('unticking in the grid gives the quoted price, not that of the other way', async () => {
  const { offers, edit } = await open(tappedGrid, [{ qyselected: '1', hyselected: '1' }, { qyselected: '1' }])
  await edit({ qyselected: '0' }, offers[0])
  expect(offers).toMatchObject([
    { qyselected: '', hyselected: '', enterprice: '18' },
    { qyselected: '1', enterprice: '5' },
  ])
})
