import { expect, it } from 'vitest'
import { openLayout, valuesOf } from '@/flow/testing'
import form from '.'
import { secondTableRank as cityrank, thirdTableDepartment as applydep } from './rules'

const channel = '8a8ad094466663f801466ae53363113e'
const headOffice = '8a8ad09448f76bc801491cddfa260938'

it.each([
  [channel, { applydep, cityrank }, ['jywpbz', 'uf_fundscore3?']],
  [channel, { cityrank }, ['xcwpbz', 'uf_fundscore2?']],
  [channel, {}, ['wpbz', 'uf_fundscore?']],
  ['8a8ad094466663f801466aeba56911d3', { applydep, cityrank }, ['xcwpbz', 'uf_fundscore2', 'jywpbz', 'uf_fundscore3']],
])('chooses the score table, case %#', async (layout, main, keys) => {
  const { shown } = await openLayout(form, layout, { main })
  expect(shown().filter(key => /wpbz|fundscore/.test(key))).toEqual(keys)
})

it.each([
  ['channel', channel, ['100', '71']],
  ['mini', headOffice, ['71', '']],
])('adds up the whole points of %s, a missing score as in the row above', async (group, layout, totals) => {
  const row = (id: string, ...scores: string[]) => ({
    id,
    ...Object.fromEntries(['location', 'area', 'market', 'store'].map((criterion, n) => [`${group}${criterion}score`, scores[n]])),
  })
  const { formData } = await openLayout(form, layout, {
    main: { applydep },
    tables: { uf_fundscore3: [row('first', '10.7', '20', '30', '40'), row('second', '0', '', '1', '-5')] },
  })
  expect(formData.uf_fundscore3.map((row: Record<string, string>) => row[`${group}totalscore`])).toEqual(totals)
})

const scores = { bzplacescore: '30', bzcityscore: '20', bzstorescore: '20' }
const zeros = { bzplacescore: '0', bzmarketscore: '0', bzcityscore: '0', bzstorescore: '0' }
const tables = {
  uf_fundscore: [{ id: 'first', ...scores, bzmarketscore: '10', bztotalscore: '85' }],
  uf_fundscore2: [{ id: 'second', ...scores }],
  uf_fundscore3: [
    { id: 'third', minilocationscore: '30', miniareascore: '10', minimarketscore: '10', ministorescore: '10', minitotalscore: '60' },
  ],
}

it.each([
  [{}, '10200'],
  [{ rentamount: '' }, '0'],
  [{ rentamount: '1000.1' }, '850.085'],
  [{ cityrank, applydate: '2016-01-02' }, '8400'],
  [{ cityrank, applydate: '2016-01-01' }, '10200'],
  [{ applydep }, '7200'],
  [{ applydep, cityrank }, '7200'],
])('saves the support and no guide: %o', async (main, realitymoney) => {
  const { edit, submit, saved } = await openLayout(form, headOffice, {
    main: { rentamount: '12000', applydate: '2024-05-01', ...main },
    tables,
  })
  await edit({ wpbz: '标准' })
  expect([await submit(), saved.flat().map(valuesOf)]).toEqual([true, [{ id: 'main', realitymoney }]])
})

it.each([
  [{ applydep }, '7200'],
  [{ applydep, cityrank }, '7200'],
  [{}, '0'],
])('takes the total of the third table only for its department, when no other gives one: %o', async (main, realitymoney) => {
  const { submit, formData } = await openLayout(form, headOffice, {
    main: { rentamount: '12000', applydate: '2024-05-01', ...main },
    tables: { ...tables, uf_fundscore: [{ id: 'first', store: '一店', ...zeros }], uf_fundscore2: [] },
  })
  expect([await submit(), formData.realitymoney]).toEqual([true, realitymoney])
})

it('grants nothing by rows that differ, until they agree', async () => {
  const first = tables.uf_fundscore[0]!
  const added = { ...first, id: 'added', bzplacescore: '10', bztotalscore: '65' }
  const { edit, submit, said, formData } = await openLayout(form, headOffice, {
    main: { rentamount: '12000', realitymoney: '10200' },
    tables: { uf_fundscore: [first, added] },
  })
  expect([formData.realitymoney, await submit(), said.length]).toEqual(['', false, 1])
  await edit({ bzplacescore: '35' }, formData.uf_fundscore[1])
  expect(formData.realitymoney).toBe('10200')
  // Or the other one has no points at all.
  await edit({ bzplacescore: '0', bzmarketscore: '0', bzcityscore: '0', bzstorescore: '0' }, formData.uf_fundscore[0])
  expect([formData.realitymoney, await submit()]).toEqual(['10200', true])
})

it('grants by the scores as the approver leaves them, and shows what that comes to', async () => {
  const { formData, edit, submit, said } = await openLayout(form, headOffice, { main: { rentamount: '12000' }, tables })
  await edit({ bzmarketscore: '' }, formData.uf_fundscore[0])
  expect([await submit(), said]).toEqual([false, ['门店评分 第1行中本部市场评分必填']])
  await edit({ bzmarketscore: '20' }, formData.uf_fundscore[0])
  expect(formData.realitymoney).toBe('10800')
  expect([await submit(), formData.realitymoney]).toEqual([true, '10800'])
})

it('opens any other layout as a plain application, in which a rent is not the amount', async () => {
  const open = (main: object) => openLayout(form, '8a8ad0a03a9be419013aab0000000000', { main })
  expect(await (await open({ amount: '500' })).submit()).toBe(true)
  expect(await (await open({ usedate: '2024-05-01', rentamount: '500' })).submit()).toBe(false)
})
