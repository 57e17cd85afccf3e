import { expect, it } from 'vitest'
import { openLayout } from '@/flow/testing'
import form from '.'

it.each([
  ['moves them in one call', ['a', 'b'], '1', true],
  ['submits nothing when that fails', ['a', 'b'], '', false],
  ['has nothing to move without rows', [], '1', true],
])('gives the bills their new company: %s', async (_, bills, answer, submitted) => {
  const asked: unknown[][] = []
  const { submit, calls } = await openLayout(form, 'move-bills', {
    main: { newcomp: 'chengdu' },
    tables: { uf_changebillsub: bills.map(cod => ({ id: `row-${cod}`, cod })) },
    endpoints: {
      updateTableRecordListBySqls({ sqllist }) {
        asked.push(sqllist.map(({ params }: { params: unknown }) => params))
        return answer
      },
    },
  })
  expect([await submit(), calls.some(([endpoint]) => endpoint === 'submitWorkflow')]).toEqual([submitted, submitted])
  expect(asked).toEqual([bills.map(bill => [bill, 'chengdu'])])
})
