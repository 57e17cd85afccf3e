import { expect, it } from 'vitest'
import { openLayout } from '@/flow/testing'
import form from '.'

const open = (codes: string[], knownCostCentres: () => unknown) =>
  openLayout(form, 'cost-centre-check', {
    main: { reason: '调动' },
    tables: { uf_postmovebatch_sub: codes.map((newcostcenterno, id) => ({ id: `row${id}`, changeman: 'somebody', newcostcenterno })) },
    lookups: { knownCostCentres },
  })

it.each([
  [[], ['0170086004'], ''],
  [['A'], ['0170086004', 'A'], ''],
  [['B', 'A', 'C'], ['0170086004', 'A'], 'B,C'],
  [['A'], ['A'], '0170086004'],
])('checks the cost centres %j against %j', async (codes, known, missing) => {
  const { submit, said } = await open(codes, () => known.map(codeid => ({ codeid })))
  expect([await submit(), said]).toEqual(missing ? [false, [`${missing} 成本中心编码不存在，请重新选择!`]] : [true, []])
})

it('stops when the check could not run', async () => {
  const { submit, said } = await open(['A'], () => Promise.reject(new Error('refused')))
  expect([await submit(), said]).toEqual([false, []])
})
