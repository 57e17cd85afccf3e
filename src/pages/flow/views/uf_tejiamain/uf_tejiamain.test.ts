import { expect, it } from 'vitest'
import { openLayout } from '@/flow/testing'
import form from '.'

const freight = '8a8ad0f85b7ec287015b8a271e9b47ca'
const products = (column: string, values: string[]) => ({
  uf_tejiasub: values.map((value, n) => ({ id: `row${n}`, yf: '7', [column]: value })),
})

const returned = { getFlowApproveRecords: () => ({ records: [{ foperateid: 'other', logtypename: '退回' }] }) }

it.each([
  ['2.5', ['45.00', '11.25']],
  ['0.35', ['6.30', '1.58']],
  ['', ['0.00', '0.00']],
  ['2元', ['7', '7']],
])('a unit price of "%s" gives the freight of what is sold by weight', async (transportprice, byWeight) => {
  const tables = products('gg', ['18KG', '4.5KG', '20L', 'KG', '18kg', ''])
  const { formData, edit } = await openLayout(form, freight, { main: { transportprice: '1' }, tables })
  const freights = () => formData.uf_tejiasub.map((row: { yf: string }) => row.yf)
  expect(freights()).toEqual(Array(6).fill('7'))
  await edit({ transportprice })
  expect(freights()).toEqual([...byWeight, '7', '7', '7', '7'])
})

it.each([
  ['', ['plain', 'special'], '1'],
  ['20', ['special'], '1'],
  ['21', ['special'], '21'],
  ['x', ['special'], 'x'],
  ['0', ['plain'], '0'],
  ['1', ['plain'], '1'],
  ['0', [], '0'],
  ['1', ['plain'], '0', returned],
  ['21', ['plain'], '21', returned],
])('the mark "%s" with the products %j becomes "%s"', async (includspecialbom, ids, mark, endpoints?) => {
  const { submit, formData } = await openLayout(form, freight, {
    main: { includspecialbom },
    tables: products('cp', ids),
    lookups: { specialProduct: id => (id === 'special' ? 'FS01' : '') },
    endpoints,
  })
  expect([await submit(), formData.includspecialbom]).toEqual([true, mark])
})

it('after a return, the freight of what is sold by volume stays and can be corrected', async () => {
  const { formData, page, submit } = await openLayout(form, freight, {
    main: { transportprice: 2 },
    tables: products('gg', ['18KG', '20L']),
    endpoints: returned,
  })
  const rows = formData.uf_tejiasub
  const isOpen = (row: object) => !page.sheet.cells('uf_tejiasub', row).find(({ key }) => key === 'yf')!.disabled
  expect([await submit(), rows.map(isOpen), rows]).toMatchObject([true, [false, true], [{ yf: '36.00' }, { yf: '7' }]])
})

it('is not submitted while the server does not tell the categories', async () => {
  const endpoints = { getSingleFieldListBySqls: () => Promise.reject(new Error('refused')) }
  const { submit } = await openLayout(form, freight, { tables: products('cp', ['special']), endpoints })
  expect(await submit()).toBe(false)
})
