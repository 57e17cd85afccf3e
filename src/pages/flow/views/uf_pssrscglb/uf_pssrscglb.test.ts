import { expect, it, onTestFinished } from 'vitest'
import { makeBackend } from '@gateway/direct'
import { personId, unitId } from '@gateway/tables/company'
import { openLayout, silence, valuesOf } from '@/flow/testing'
import form from '.'

const reviewing = '8a8ad0de6628dc2c0166713c9c7d31c8'
const rowsOf = (units: string[]) => units.map((scdept, n) => ({ id: `row${n}`, problem: '漏料', scdept }))
const branch = () => [{ id: 'own' }, { id: 'below' }]

async function open(table: string, units: string[], branchOf: () => unknown = branch) {
  const opened = await openLayout(form, reviewing, {
    main: { reason: '二号线' },
    tables: { [table]: rowsOf(units) },
    lookups: { branchOf },
  })
  const { sheet } = opened.page
  const cellsShown = sheet.rows(table).map(row => sheet.cells(table, row).filter(({ isHidden }) => !isHidden).length)
  return { ...opened, cellsShown }
}

it.each([
  ['own and foreign rows', ['beside', 'own', 'below'], branch, [0, 4, 4]],
  ['a branch that the server refuses to name', ['beside'], () => Promise.reject(new Error('refused')), [4]],
])('shows and requires the reviews of the own branch: %s', async (_, units, branchOf, cells) => {
  const { shown, cellsShown, submit } = await open('uf_pssrhab', units, branchOf)
  expect([shown(), cellsShown, await submit()]).toEqual([['uf_pssrwtqdhz', 'uf_pssrhab', 'reason'], cells, false])
})

it.each([
  ['foreign rows only', ['beside'], branch],
  ['a row without a department beside an own one', ['own', ''], branch],
  ['an approver without a unit', ['own'], () => []],
])('hides a review, and requires nothing of it: %s', async (_, units, branchOf) => {
  const { shown, submit } = await open('uf_pssrqtbm', units, branchOf)
  expect([shown(), await submit()]).toEqual([['uf_pssrwtqdhz', 'reason'], true])
})

it('hides only the problems of other departments', async () => {
  expect((await open('uf_pssrwtqdhz', ['beside', '', 'below'])).cellsShown).toEqual([0, 8, 8])
})

it('saves the own review', async () => {
  const { formData, edit, submit, saved } = await open('uf_pssrsycj', ['beside', 'own'])
  const review = { scdate: '2024-05-06', conclusion: '具备开车条件', files: 'report' }
  await edit(review, formData.uf_pssrsycj[1])
  expect([await submit(), saved.flat().map(valuesOf)]).toEqual([true, [{ id: 'row1', ...review }]])
})

it('shows no reviews, and is not submitted, while nobody knows whose are due', async () => {
  const { shown, submit } = await open('uf_pssrsycj', ['own'], () => Promise.reject(silence))
  expect([shown(), await submit()]).toEqual([['uf_pssrwtqdhz', 'reason'], false])
})

it('finds the units at any depth below the own one, and none above or beside it', async () => {
  const backend = makeBackend(form)
  onTestFinished(() => backend.close())
  backend.db.insert('orgunitlink', [
    { oid: 'team', pid: unitId(44) },
    { oid: 'shift', pid: 'team' },
  ])
  const question = { ...backend.sample('uf_pssrscglb', reviewing), queryName: 'branchOf', params: [personId(2)] }
  const { data } = await backend.as('demo').call('getTableRecordsBySql', question)
  expect(data).toEqual([{ id: unitId(44) }, { id: 'team' }, { id: 'shift' }])
})
