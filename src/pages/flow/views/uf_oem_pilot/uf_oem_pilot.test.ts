import { expect, it } from 'vitest'
import { openLayout, silence } from '@/flow/testing'
import form from '.'

it.each([
  ['8a8ad0f86396ccac01639b7d74911982', 'customer of SD1'],
  ['other', 'loaded'],
])('shows the stored name only for a customer whom the master lacks: %s', async (sfzskh, name) => {
  const { formData } = await openLayout(form, '8a8ad0de5f489b7a015f7043b0b26c46', {
    main: { flowno: 'SD1', sfzskh, custname_name: 'loaded' },
    lookups: { customerName: flowno => [{ custname_name: `customer of ${flowno}` }] },
  })
  expect(formData.custname_name).toBe(name)
})

it.each([
  [['1', '2'], []],
  [['1', '', ''], ['第2行的供应商账号不能为空!']],
  [[], ['第1行的供应商账号不能为空!']],
])('needs a supplier in every line: %j', async (suppliers, refusals) => {
  const { submit, said } = await openLayout(form, '8a8acee27562ebdb01756307a11d0c01', {
    main: { reason: '试单' },
    tables: { uf_oem_pilot_sub: suppliers.map((suppid, n) => ({ id: `line${n}`, product: '底漆', suppid })) },
  })
  expect([await submit(), said]).toEqual([!refusals.length, refusals])
})

it.each([
  ['the lead days', '2024-03-30 08:30:00', () => [{ attachday: 5 }], true, '2024-04-04 08:30:00'],
  ['a lead time of 0', '2024-03-30', () => [{ attachday: 0 }], true, '2024-03-30'],
  ['no lead time', '2024-03-30 08:30:00', () => [], true, '2024-04-02 08:30:00'],
  ['a refused look-up', '2024-03-30', () => Promise.reject(new Error('refused')), true, '2024-04-02'],
  ['no reply', '2024-03-30', () => Promise.reject(silence), false, 'stored'],
  ['no date to count from', '', () => [], true, 'stored'],
])('sets the delivery date with %s', async (_, kefadate, leadDays, submitted, date) => {
  const main = { kefadate, deliverydate: 'stored' }
  const { submit, formData } = await openLayout(form, '8a8ad0de5ecd27ee015f2478fe913ffd', { main, lookups: { leadDays } })
  expect([await submit(), formData.deliverydate]).toEqual([submitted, date])
})
