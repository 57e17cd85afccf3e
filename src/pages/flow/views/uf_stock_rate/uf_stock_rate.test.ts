import { expect, it } from 'vitest'
import { openLayout } from '@/flow/testing'
import form from '.'

const [head, newerHead] = ['8a8ad09441f05c060141f7aa9df2566e', '8a8ace588644ba1801864860398e0428']
const leader = '8a8ad09441f05c060141f7b4f1bf57cd'
const [grid, tappedGrid] = ['8a8ad09441f05c060141f7bb072e5922', '8a8acee2802163020180270c9fab67f8']
const [bySea, byRoad] = ['8a8ad09d3e181822013e3134f1f20307', '8a8ad09d3e181822013e3134f1f20308']

/** Offer n is quoted at n9 and confirmed at n1 by road, n2 by sea. */
async function open(
  layout: string,
  ticks: object[],
  confirms = true,
  { main = {}, ...more }: { main?: object; endpoints?: Record<string, () => unknown> } = {},
) {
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
  const opened = await openLayout(form, layout, { main: { reason: '钛白粉', ...main }, tables: { uf_stock_rate_sub }, confirms, ...more })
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

it.each([
  [head, 'qyselected2', 'hyselected2', '5'],
  [newerHead, 'qyselected2', 'hyselected2', '12'],
  [leader, 'qyselected3', 'hyselected3', '5'],
  [tappedGrid, 'qyselected', 'hyselected', '12'],
])("a tap on sea takes back the buyer's road: %s", async (layout, road, sea, enterprice) => {
  const { offers, edit, page } = await open(layout, [{ qyselected1: '1', hyselected1: '0' }])
  await page.press('agreeBuyerFn')
  expect(offers[0][road]).toBe('1')
  await edit({ [sea]: '1' }, offers[0])
  expect(offers[0]).toMatchObject({ [road]: '', [sea]: '1', enterprice })
})

it.each([
  [head, 'qyselected2'],
  [leader, 'qyselected3'],
])("adopting the buyer's choice leaves no price beside another offer, but one that was entered by hand: %s", async (layout, ticked) => {
  const others = [{ hyselected2: '1', hyselected3: '1', enterprice: '22' }, { enterprice: '5' }]
  const { offers, page, edit } = await open(layout, [{ qyselected1: '1', enterprice: '' }, ...others])
  await page.press('agreeBuyerFn')
  expect(offers.map(({ enterprice }: Record<string, string>) => enterprice)).toEqual(['11', '', '5'])
  await edit({ [ticked]: '0' }, offers[0])
  expect(offers[0].enterprice).toBe('')
})

const levels = [{ qyselected1: '1', qyselected3: '1' }, { hyselected2: '1', qyselected3: '1', hyselected3: '1' }, { qyselected: '1' }]
it.each([
  ['agreeBuyerFn', ['11', '', ''], { suppname: 's1', finalprice: '11', finalpricelb: byRoad }, ['11', '29', '39']],
  ['agreeMinisterFn', ['', '22', ''], { suppname: 's2', finalprice: '22', finalpricelb: bySea }, ['19', '22', '39']],
  ['agreeLeaderFn', ['11', '22', ''], { suppname: 's2', finalprice: '22', finalpricelb: bySea }, ['11', '22', '39']],
])('the final node adopts a level and names the last chosen supplier: %s', async (button, chosen, main, prices) => {
  const { offers, page, submit, formData } = await open(grid, levels)
  await page.press(button)
  await submit()
  expect(offers).toMatchObject(chosen.map((enterprice, n) => ({ enterprice, price: prices[n], selected: enterprice && '1' })))
  expect(formData).toMatchObject(main)
})

it.each([
  ['同意', 'agreeBuyerFn', true, 1, { suppname: 's2', finalprice: '22' }],
  ['同意', 'agreeBuyerFn', false, 1, { suppname: '', finalprice: '' }],
  ['同意', 'agreeMinisterFn', false, 0, { suppname: 's2', finalprice: '22' }],
  ['同意', 'none', false, 0, { suppname: 's2', finalprice: '22' }],
  ['按采购员意见', 'agreeBuyerFn', false, 0, { suppname: 's1', finalprice: '11' }],
])(
  "the plain opinion takes the head's offer, over another choice only when asked: %s %s %s",
  async (opinion, button, confirms, asked, main) => {
    const { page, submit, formData, said } = await open(tappedGrid, levels.slice(0, 2), confirms)
    await page.press(button)
    expect([await submit(opinion), said.length]).toEqual([!!main.suppname, asked])
    expect(formData).toMatchObject(main)
  },
)

it.each([
  [grid, { hyselected: '1', enterprice: '' }],
  [grid, { hyselected: '1', enterprice: '11' }],
  [grid, { hyselected: '1', enterprice: '19.00' }],
  [grid, { qyselected: '1', hyselected: '1', enterprice: '11' }],
  [tappedGrid, { hyselected: '1', enterprice: '11' }],
])('an offer that arrives chosen shows the price of its way, which comes into force: %s %o', async (layout, arrived) => {
  const { offers, submit, formData } = await open(layout, [{ hyselected2: '1', ...arrived }])
  expect(offers[0].enterprice).toBe('12')
  await submit()
  expect(offers[0].qyselected).not.toBe('1')
  expect([offers[0].price, formData.finalprice, formData.finalpricelb]).toEqual(['12', '12', bySea])
})

it.each([
  [grid, { hyselected: '1' }, '5'],
  [grid, { hyselected: '1', hyprice: '' }, '5'],
  [tappedGrid, { hyselected: '1' }, '5'],
  [tappedGrid, { qyselected: '1' }, '12'],
])('a price that was entered by hand holds as long as its way does: %s %o', async (layout, arrived, price) => {
  const { offers, submit, formData } = await open(layout, [{ hyselected2: '1', ...arrived }])
  expect([await submit(), offers[0].price, formData.finalprice]).toEqual([true, price, price])
})

/** As the request comes back: the first offer was chosen at 15, and its prices are lower now. */
const chosenBefore = { qyselected1: '1', qyselected2: '1', qyselected3: '1', qyselected: '1', selected: '1', enterprice: '15' }
const getFlowApproveRecords = () => ({ records: [{ fnodename: '审批', foperateid: 'li', logtypename: '退回', fremark: '价格有误' }] })

it.each([newerHead, grid, tappedGrid])(
  'whoever decides after a return chooses between the price before and the one now: %s',
  async layout => {
    const reopen = (confirms: boolean) => open(layout, [chosenBefore], confirms, { endpoints: { getFlowApproveRecords } })
    const kept = await reopen(true)
    expect([await kept.submit('已核对'), kept.offers[0].enterprice]).toEqual([true, '15'])
    const { page, submit, offers, said } = await reopen(false)
    expect([await submit('已核对'), said]).toEqual([false, [expect.stringContaining('第1条选定价15，确认价11')]])
    await page.press('agreeBuyerFn')
    expect([await submit('已核对'), offers[0].enterprice]).toEqual([true, '11'])
  },
)

it('a chosen price that is still 0 was not entered by hand', async () => {
  const { submit, offers } = await open(grid, [{ qyselected: '1', enterprice: '0' }])
  expect([await submit(), offers[0].price]).toEqual([true, '11'])
})

it('nobody is asked about a price before a refusal', async () => {
  const unpriced = { qyselected: '1', qyprice: '', enterprice: '' }
  const { submit, said } = await open(grid, [chosenBefore, unpriced], true, { endpoints: { getFlowApproveRecords } })
  expect([await submit(), said]).toEqual([false, ['第2条报价所选的运输方式没有确认价，请改选或退回']])
})

it('nothing of an earlier choice stays', async () => {
  const main = { suppname: 's1', finalprice: '15', finalpricelb: byRoad }
  const before = { ...chosenBefore, qyselected2: '' }
  const { page, submit, formData, offers } = await open(grid, [before, { hyselected2: '1' }], true, { main })
  await page.press('agreeMinisterFn')
  expect([await submit(), formData.suppname, offers[0].selected, offers[1].selected]).toEqual([true, 's2', '', '1'])
  const none = await open(tappedGrid, [before], true, { main })
  expect([await none.submit(), none.formData, none.offers[0].selected]).toMatchObject([
    true,
    { suppname: '', finalprice: '', finalpricelb: '' },
    '',
  ])
  const withoutOffers = await open(tappedGrid, [], true, { main })
  expect([await withoutOffers.submit(), withoutOffers.formData]).toMatchObject([true, main])
})

it.each(['', '0'])('lets no way without a price empty the quote: "%s"', async hyprice => {
  const { page, submit, said, saved } = await open(grid, [{}, { hyselected2: '1', hyprice }])
  await page.press('agreeMinisterFn')
  expect([await submit(), said, saved]).toEqual([false, ['第2条报价所选的运输方式没有确认价，请改选或退回'], []])
})

it('unticking in the grid gives the quoted price, not that of the other way', async () => {
  const { offers, edit } = await open(tappedGrid, [{ qyselected: '1' }, { qyselected: '1' }])
  await edit({ qyselected: '0' }, offers[0])
  expect(offers).toMatchObject([
    { qyselected: '', hyselected: '', enterprice: '18' },
    { qyselected: '1', enterprice: '5' },
  ])
})
