import { expect, it, onTestFinished } from 'vitest'
import { makeBackend } from '@gateway/direct'
import { openLayout } from '@/flow/testing'
import form from '.'
import { openSample } from '../standIn.server'

const pricing = '8a8ad0945548e36a0155d8e82e722952'
const listed = { purchasingpt: '8a8acee26e81d110016e887dfa6f15cc', wlno: 'gloves', price: '99', gysmc: 'before' }
async function open(given: object[], lookups = {}) {
  const uf_btypepurchsub = given.map((line, n) => ({ id: `l${n}`, ...listed, ...line }))
  const opened = await openLayout(form, pricing, { main: { companycode: '1010' }, tables: { uf_btypepurchsub }, lookups })
  const lines = opened.formData.uf_btypepurchsub
  const openCells = (n: number) =>
    opened.page.sheet
      .cells('uf_btypepurchsub', lines[n])
      .flatMap(({ key, disabled, isHidden, required }) => (disabled || isHidden ? [] : key + (required ? '!' : '')))
  return { ...opened, lines, openCells }
}

it('assigns the lower of the valid prices of the list, and tells the latest one', async () => {
  const backend = makeBackend(form)
  onTestFinished(backend.close)
  const { page } = await openSample(backend, { table: 'uf_btypepurch', layoutid: pricing }, (_, call) => call())
  await page.press('chooseQuestion')
  expect(page.sheet.formData.uf_btypepurchsub).toMatchObject([
    { price: '', gysbm: '', bjd: '', historyprice: '460', hbjd_name: 'BLJG-0100' },
    { price: '12.5', gysmc: '安捷劳保用品有限公司', bjd: 'BJ0101', historyprice: '13', hbjd: 'BJ0102', hbjd_name: 'BLJG-0102' },
    { price: '7', gysbm: 'b-hardware', gysbm_name: 'GYS20455', bjd: 'BJ0102', bjd_name: 'BLJG-0102', historyprice: '7' },
  ])
})

it.each<[string, Record<string, string>, string]>([
  ['a tie', { '0001': '8', '1010': '8.0' }, '0001'],
  ['as numbers', { '0001': '10', '1010': '9' }, '1010'],
  ['a general one alone', { '0001': '8' }, '0001'],
  ['a general row without a price', { '0001': '', '1010': '9' }, '1010'],
  ["a company's row without a price", { '0001': '8', '1010': '' }, '0001'],
  ['none', {}, ''],
])('chooses between the two lists: %s', async (_, prices, gysmc) => {
  const currentPrice = (_: string, __: string, company: string) => (company in prices ? [{ price: prices[company], gysmc: company }] : [])
  const { page, lines } = await open([{}], { currentPrice })
  await page.press('chooseQuestion')
  expect(lines[0]).toMatchObject({ gysmc, price: prices[gysmc] ?? '' })
})

it.each([
  ['has no material number', { wlno: '' }, 1],
  ['is of a platform without numbers', { purchasingpt: 'online' }, 1],
  ['could not be looked up', { wlno: 'failing' }, 0],
])('pricing stops at a line that %s, and leaves it as it was', async (_, line, messages) => {
  const currentPrice = (material: string) => (material === 'failing' ? Promise.reject(new Error('refused')) : [{ price: '8' }])
  const { page, lines, said } = await open([{}, line, {}], { currentPrice })
  await page.press('chooseQuestion')
  expect(lines).toMatchObject([{ price: '8' }, { price: '99', gysmc: 'before' }, { price: '99' }])
  expect(said).toHaveLength(messages)
})

it('opens the cells of each line by its material and platform', async () => {
  const given = [{}, { bomtype: '8a8acee27a8a8e22017a98b28e7b13d6' }, { purchasingpt: 'online' }]
  const { openCells, edit, lines, formData } = await open(given)
  expect(formData.isassign).toBe('8a8acee26d7bc114016d7fac00cd083b')
  expect([0, 1, 2].map(openCells)).toEqual([
    ['purchasingpt', 'wlno'],
    ['purchasingpt', 'wlno', 'price'],
    ['purchasingpt', 'wlbm!', 'bomname', 'price', 'gysmc', 'historyprice'],
  ])
  await edit({ purchasingpt: 'online' }, lines[0])
  expect([lines[0].wlno, openCells(0)]).toEqual(['', openCells(2)])
})

it("a price of the list goes with the platform or material that it was found for, and with no other line's", async () => {
  const currentPrice = () => [{ bjd: 'BJ1', price: '8', gysbm: 's1', gysbm_name: 'GYS1', gysmc: '恒力五金' }]
  const { page, lines, edit, openCells } = await open([{}, {}, {}], { currentPrice, latestPrice: () => [{ price: '9', priceno: 'BJ0' }] })
  await page.press('chooseQuestion')
  await edit({ purchasingpt: 'online' }, lines[0])
  await edit({ wlno: 'bags', wlno_name: '60030108' }, lines[1])
  const none = { price: '', gysbm: '', gysbm_name: '', gysmc: '', bjd: '', historyprice: '', hbjd: '' }
  expect(lines).toMatchObject([
    { ...none, wlno: '' },
    { ...none, wlno: 'bags' },
    { price: '8', gysmc: '恒力五金' },
  ])
  expect([0, 1].map(n => openCells(n).includes('price'))).toEqual([true, false])
})

it('a returned request keeps the prices that the list has for its materials, and no other', async () => {
  const backend = makeBackend(form)
  onTestFinished(backend.close)
  backend.db.run("update uf_btypepurchsub set price = 8, gysmc = '安捷劳保用品有限公司', bjd = 'BJ0101', hbjd = 'BJ0101'")
  async function prices(...done: string[]) {
    const data = { records: done.map(logtypename => ({ foperateid: 'li', foperatename: '李四', logtypename })) }
    const { page } = await openSample(backend, { table: 'uf_btypepurch', layoutid: pricing }, async (endpoint, call) =>
      endpoint === 'getFlowApproveRecords' ? { code: 200, msg: '', data } : call(),
    )
    return Object.fromEntries(page.sheet.formData.uf_btypepurchsub.map((line: Record<string, string>) => [line.wlno, line.price]))
  }
  expect(await prices('提交')).toEqual({ gloves: '8', bags: '8', seals: '8' })
  expect(await prices('提交', '退回')).toEqual({ gloves: '8', bags: '8', seals: '' })
})

it('needs the platform of every line', async () => {
  const { submit, said } = await open([{}, { purchasingpt: '' }])
  expect([await submit(), said]).toEqual([false, ['采购平台不能为空']])
})
