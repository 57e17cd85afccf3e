import { expect, it } from 'vitest'
import { openLayout } from '@/flow/testing'
import form from '.'

const checks = [
  { id: 'first', sno: '1', checkman: 'a', score: '3.5' },
  { id: 'second', sno: '2', checkman: 'b', score: '' },
]
const open = (currentman: string, uf_mlxccheck_sub: object[], storedScore: (row: string) => unknown) =>
  openLayout(form, 'scoring', { main: { currentman, totalnum: '9' }, tables: { uf_mlxccheck_sub }, lookups: { storedScore } })

it.each([
  ['the own score and the stored ones', checks, (row: string) => [{ score: row === '2' ? '4' : '100' }], '7.5'],
  ['a row that the server lacks', checks, () => [], '3.5'],
  ['a refused look-up', checks, () => Promise.reject(new Error('refused')), '9'],
  ['no rows', [], () => [], '9'],
])('adds up: %s', async (_, rows, storedScore, total) => {
  const { formData, submit } = await open('a', rows, storedScore)
  expect([formData.totalnum, await submit()]).toEqual([total, true])
})

it('opens and requires the score of the current checker alone', async () => {
  const { page, formData, submit, said } = await open('b', checks, () => [])
  const isOpen = (row: object) => page.sheet.cells('uf_mlxccheck_sub', row).some(({ disabled, isHidden }) => !disabled && !isHidden)
  expect(formData.uf_mlxccheck_sub.map(isOpen)).toEqual([false, true])
  expect([await submit(), said]).toEqual([false, ['考核评分 第2行中评分必填']])
})
