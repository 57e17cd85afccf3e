import { expect, it } from 'vitest'
import { openLayout, valuesOf } from '@/flow/testing'
import form from '.'

const checks = [
  { id: 'first', sno: '1', checkman: 'a', score: '3.5' },
  { id: 'second', sno: '2', checkman: 'b', score: '' },
]
const open = (currentman: string, uf_mlxccheck_sub: object[], storedScore: (row: string) => unknown) =>
  openLayout(form, 'scoring', {
    main: { custname: 'dealer', currentman, totalnum: '9' },
    tables: { uf_mlxccheck_sub },
    lookups: { storedScore },
  })

it.each([
  ['the own score and the stored ones', checks, (row: string) => [{ score: row === '2' ? '4' : '100' }], '7.5'],
  ['a row that the server lacks', checks, () => [], '3.5'],
  ['a refused look-up', [checks[0]!, { ...checks[1], score: '2' }], () => Promise.reject(new Error('refused')), '5.5'],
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

it('saves the score of the checker who opens the request, and a total that holds it', async () => {
  const { formData, edit, submit, saved } = await open('a', [checks[0]!, { ...checks[1], checkman: 'me' }], () => [{ score: '3.5' }])
  expect(await submit()).toBe(false)
  await edit({ score: '4' }, formData.uf_mlxccheck_sub[1])
  expect([await submit(), saved.flat().map(valuesOf)]).toEqual([
    true,
    [
      { id: 'second', score: '4' },
      { id: 'main', totalnum: '7.5' },
    ],
  ])
})
