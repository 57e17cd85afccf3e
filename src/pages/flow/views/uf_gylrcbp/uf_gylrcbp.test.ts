import { expect, it } from 'vitest'
import { openLayout } from '@/flow/testing'
import form from '.'

const ranks = (passage: string) =>
  passage === 'refused' ? Promise.reject(new Error(passage)) : passage === 'bare' ? [] : [{ id: `${passage}1` }]

it.each([
  ['P', ['P1'], 'P7'],
  ['M', ['M1'], ''],
  ['bare', [], ''],
  ['refused', [], ''],
])('offers for the passage %s the ranks %j and leaves %j chosen', async (passage, offered, nrank) => {
  const tables = { uf_gylrcbpdetail: [{ id: 'a', passage: 'P', nrank: 'P7', nrank_name: 'P7' }] }
  const { page, formData, edit } = await openLayout(form, 'choose-rank', { tables, lookups: { ranks } })
  const [row] = formData.uf_gylrcbpdetail
  await edit({ passage }, row)
  const { list } = page.sheet.cells('uf_gylrcbpdetail', row).find(({ key }) => key === 'nrank')!
  expect([list, row.nrank, row.nrank_name]).toEqual([offered.map(id => ({ id })), nrank, nrank])
})
