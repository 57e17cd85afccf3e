import { expect, it } from 'vitest'
import { openLayout, silence, valuesOf } from '@/flow/testing'
import form from '.'

const [ending, later] = ['8a8ad0455ac51e71015ad12d3a083f6a', '8a8ad0b965dc443a0165dc7fa4600443']
const board = '8a8ad0455ac51e71015ac56ea9e30727'
const refused = () => Promise.reject(new Error('refused'))

it.each([
  [ending, `paint,${board}`, '标准合同金额(仅计一体板）（万）'],
  [later, board, '标准合同金额(仅计一体板)(万)'],
  [later, `paint, ${board}`, '标准合同金额(万)'],
])('says when the amounts count boards alone: %s %s', async (layout, twelvesystem, label) => {
  const { page } = await openLayout(form, layout, { lookups: { systems: () => [{ twelvesystem }] } })
  expect(page.sheet.item('contractamt').label).toBe(label)
})

it.each([
  ['there is one', '否', () => [{ requestid: 'earlier' }], { ifdt: '是' }],
  ['it is this very request', '是', () => [{ requestid: 'request' }], { ifdt: '否' }],
  ['there is none', '', () => [], { ifdt: '否' }],
  ['the server refuses to tell', '是', refused, {}],
  ['no reply comes', '是', () => Promise.reject(silence), {}],
])("saves the server's date, and whether a record was finished before: %s", async (_, ifdt, finishedRecords, changes) => {
  const { submit, saved } = await openLayout(form, ending, {
    main: { ifdt, projectcode: 'XM1' },
    lookups: { systems: refused, finishedRecords, serverDate: () => '2024-03-01' },
  })
  await submit()
  expect(saved.flat().map(valuesOf)).toEqual([{ id: 'main', enddate: '2024-03-01', ...changes }])
})

it('is not submitted without its end date', async () => {
  const { submit, saved } = await openLayout(form, ending, { main: { projectcode: 'XM1' }, lookups: { serverDate: refused } })
  expect([await submit(), saved]).toEqual([false, []])
})
