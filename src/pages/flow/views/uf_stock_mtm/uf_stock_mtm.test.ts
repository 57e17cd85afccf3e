import { expect, it } from 'vitest'
import { openLayout } from '@/flow/testing'
import form from '.'

const quoting = '8a8ad09441016853014106c8c73c506e'
const confirming = '8a8ad09441016853014106cae2e750b4'
const assessing = '8a8ad09448f76bc801494b6799185f3e'
async function open(layout: string, lines: object[], script = {}) {
  const uf_stock_mtm_sub = lines.map((line, n) => ({ id: `l${n}`, rawno: `R${n}`, suppno2: 'me', ...line }))
  const opened = await openLayout(form, layout, { tables: { uf_stock_mtm_sub }, ...script })
  return { ...opened, lines: opened.formData.uf_stock_mtm_sub as Record<string, string>[] }
}

it.each(form.layoutids)('a supplier sees his own quote alone, and fills it only when asked to quote: %s', async layout => {
  const { page, lines } = await open(layout, [{}, { suppno2: 'rival', busprice: '7' }])
  const material = ['rawno', 'unit', 'unitchinese']
  const quote = ['busprice', 'shipprice', 'begindate1', 'enddate1']
  const [own, foreign] = lines.map(line => page.sheet.cells('uf_stock_mtm_sub', line).filter(({ isHidden }) => !isHidden))
  expect(own!.filter(({ disabled }) => !disabled).map(({ key }) => key)).toEqual(layout === quoting ? quote : [])
  expect([own, foreign].map(cells => cells!.map(({ key }) => key))).toEqual([[...material, ...quote], material])
})

it.each(form.layoutids.filter(layout => layout !== quoting))('who has no line of his own approves with all prices: %s', async layout => {
  const { page, lines } = await open(layout, [{ suppno2: 'rival', busprice: '7' }])
  const cells = page.sheet.cells('uf_stock_mtm_sub', lines[0]!).filter(({ isHidden }) => !isHidden)
  const results = layout === confirming ? [] : ['offer', 'assessprice']
  const watched = ['busprice', 'shipoffer', 'suppno2', 'offer', 'assessprice']
  expect(cells.map(({ key }) => key).filter(key => watched.includes(key))).toEqual(['busprice', 'shipoffer', 'suppno2', ...results])
})

const dates = (begindate1: string, enddate1: string, suppno2 = 'me') => ({ begindate1, enddate1, suppno2 })
it.each([
  ['from his first full line', [dates('1', '2', 'rival'), dates('3', ''), dates('4', '5'), {}, { suppno2: 'rival' }], '12,3,45,45,', []],
  ['none full', [dates('1', '2', 'rival'), {}], '12,', ['请先填写第一行的有效开始日、有效截止日']],
  ['none his own', [{ suppno2: 'rival' }], '', []],
])('copies dates among his own lines: %s', async (_, given, copied, told) => {
  const { page, lines, said } = await open(quoting, given)
  await page.press('chooseQuestion')
  expect([lines.map(line => line.begindate1! + line.enddate1!).join(), said]).toEqual([copied, told])
})

it('asks for the unit of each of his own lines, until one is denied', async () => {
  const line = { unit: 'KG', unitchinese: '千克' }
  const { submit, said } = await open(quoting, [line, { ...line, suppno2: 'rival' }, line, line], {
    confirms: (question: string) => !question.includes('R2'),
  })
  expect(await submit()).toBe(false)
  expect(said).toEqual(['R0', 'R2'].map(rawno => `(${rawno})是否是按照此单位：(KG /千克)报价，报价后不可修改`))
})

it.each([
  [() => '2024-05-01 13:05:59', '2024-05-01 13:05'],
  [() => Promise.reject(new Error('refused')), 'before'],
])('sets the cut-off time when the server tells it', async (serverTime, asscutdate) => {
  const { formData, submit, calls } = await open(confirming, [{}], { main: { asscutdate: 'before' }, lookups: { serverTime } })
  expect([formData.asscutdate, await submit()]).toEqual([asscutdate, true])
  expect(calls.find(([, { queryName }]) => queryName === 'serverTime')![1].params).toEqual([4])
})

it.each([
  [{ busoffer: '0', shipoffer: '12.5' }, '12.5', []],
  [{ busoffer: '8.0', shipoffer: '8' }, '8.0', []],
  [{ busoffer: '10', shipoffer: '9', busprice: '10' }, '9', []],
  [{ busoffer: '9', busprice: '10', shipprice: '-1' }, '9', []],
  [{}, '0', []],
  [{ busoffer: '12', busprice: '11.5' }, '', ['确认价不能大于供应商报价']],
  [{ shipoffer: '10', shipprice: '9' }, '', ['确认价不能大于供应商报价']],
  [{ begindate1: '2024-05-01' }, '', ['有效起始日不能大于有效截止日']],
])('the lower confirmed price comes into force: %o', async (line, offer, told) => {
  const { submit, said, lines } = await open(confirming, [{ ...line, suppno2: 'rival' }])
  expect([await submit(), lines[0]!.offer, said]).toEqual([!told.length, offer, told])
})

it.each([
  ['5', '105.000,,1.061'],
  ['-10', '90.000,,0.909'],
  ['', '100.000,,1.010'],
])('applies a percentage once: %s', async (countrate, prices) => {
  const { page, lines } = await open(assessing, [{ assessprice: '100' }, {}, { assessprice: '1.01' }], { main: { countrate } })
  await page.press('chooseQuestion')
  await page.press('chooseQuestion')
  expect(lines.map(line => line.assessprice).join()).toBe(prices)
})
