import { expect, it } from 'vitest'
import { openLayout, valuesOf } from '@/flow/testing'
import form from '.'

const freight = '8a8ad0f85b7ec287015b8a271e9b47ca'
const products = (column: string, values: string[]) => ({
  uf_tejiasub: values.map((value, n) => ({ id: `row${n}`, yf: '7', [column]: value })),
})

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
  ['', ['plain', 'special'], true],
  ['20', ['special'], true],
  ['21', ['special'], false],
  ['x', ['special'], false],
  ['0', ['plain'], false],
  ['1', ['plain'], false],
  ['0', [], false],
])('the mark "%s" with the products %j is set: %s', async (includspecialbom, ids, isSet) => {
  const { submit, saved } = await openLayout(form, freight, {
    main: { includspecialbom },
    tables: products('cp', ids),
    lookups: { specialProduct: id => (id === 'special' ? 'FS01' : '') },
  })
  expect([await submit(), saved.flat().map(valuesOf)]).toEqual([true, isSet ? [{ id: 'main', includspecialbom: '1' }] : []])
})

it('is not submitted while the server does not tell the categories', async () => {
  const endpoints = { getSingleFieldListBySqls: () => Promise.reject(new Error('refused')) }
  const { submit } = await openLayout(form, freight, { tables: products('cp', ['special']), endpoints })
  expect(await submit()).toBe(false)
})
