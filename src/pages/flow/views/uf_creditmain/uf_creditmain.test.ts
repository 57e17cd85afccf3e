// @vitest-environment node
import { expect, it, onTestFinished, vi } from 'vitest'
import { makeBackend } from '@gateway/direct'
import { inDays } from '@gateway/sample'
import { openLayout, silence, valuesOf } from '@/flow/testing'
import form from '.'

const orders = [
  { orderno: 'A', interest: '0.1' },
  { orderno: 'B', interest: '0.2' },
  { orderno: 'C', interest: '5' },
]
const stored = [
  { id: 'a', flowno: 'A', currentinterest: '0.10', changeinterest: '0.1', mxstarttime: 'kept' },
  { id: 'b', flowno: 'B', currentinterest: '0.2', changeinterest: '0.2' },
]
const refused = () => Promise.reject(new Error('refused'))
const open = (main: object = {}, lookups: Record<string, () => unknown> = {}, rows: object[] = stored) =>
  openLayout(form, '8a8acea86711d84f0167278fd92d2a3b', {
    main: { distrcode: 'dealer', distrdept: 'division', subinterest: '0.3', interestamount: '0', ...main },
    tables: { uf_creditdetail: rows },
    lookups: { openOrders: () => orders, openInterest: () => '5.3', ...lookups },
  })

it.each([
  ['0', ['A 0.00']],
  ['0.3', ['A 0.10', 'B 0.20']],
  ['1.3', ['A 0.10', 'B 0.20', 'C 1.00']],
  ['9', ['A 0.10', 'B 0.20', 'C 5.00']],
])('puts rows for a relief of %s in place of the stored ones, once', async (subinterest, parts) => {
  const { page, submit, saved } = await open({ subinterest })
  await page.press('makeDetails')
  await page.press('makeDetails')
  expect(await submit()).toBe(true)
  const sets = (type: string) => saved[0]!.filter(({ operatetype }) => operatetype === type).map(valuesOf)
  expect(sets('A').map(row => `${row.flowno} ${row.changeinterest}`)).toEqual(parts)
  expect(sets('D').map(({ id }) => id)).toEqual(['a', 'b'])
  expect(sets('M')).toEqual(subinterest === '9' ? [{ id: 'main', isvalid: '1' }] : [])
})

it('keeps rows and interest when the server tells nothing', async () => {
  const { page } = await open({ interestamount: '7' }, { openOrders: refused, interestSince: refused })
  await page.press('makeDetails')
  expect([page.changes(), page.deleted]).toEqual([[], []])
})

it.each([new Error('refused'), silence])('makes no rows without their spans, also at a second tap: %s', async failure => {
  const overdueDays = vi.fn<() => Promise<object[]>>().mockRejectedValue(failure)
  const { page, submit, saved } = await open({}, { overdueDays }, [])
  await page.press('makeDetails')
  overdueDays.mockResolvedValue([{ day: '2024-05-01', interest: '1' }])
  await page.press('makeDetails')
  expect(await submit()).toBe(true)
  expect(saved[0]!.map(set => valuesOf(set).mxstarttime)).toEqual(['2024-05-01', '2024-05-01'])
})

const changed = (n: number) => `第${n}笔订单的当前授信利息发生变化请重新点击明细按钮生产订单明细!`
const withSecond = (values: object) => [stored[0]!, { ...stored[1], ...values }]
it.each([
  ['unchanged', {}, {}, stored, true, []],
  ['payments running', {}, { runningPayments: () => [{}, {}, {}] }, [], false, ['3存在客户打款流程未结束，不能进行调账。']],
  ['no interest', {}, { openInterest: () => '0' }, stored, true, ['减免利息金额为0，不需要减免']],
  [
    'too little',
    {},
    { openInterest: () => '0.29' },
    stored,
    true,
    ['减免利息金额:0.3, 当前授信利息总额度:0.29，减免利息金额大于当前授信利息总额度!'],
  ],
  ['no rows yet', {}, {}, [], false, ['授信利息已经变更,请重新点击明细按钮生成订单明细!']],
  ['other interest', {}, {}, stored.map(row => ({ ...row, currentinterest: '4' })), false, [changed(1), changed(2)]],
  ['a cent too much', {}, {}, withSecond({ changeinterest: '0.21' }), false, ['调整利息必须小于等于当前利息']],
  ['no division', { distrdept: '' }, { runningPayments: () => [{}] }, withSecond({ currentinterest: '' }), true, []],
])('checks before submitting: %s', async (_, main, lookups, rows, passes, messages) => {
  const { submit, said } = await open(main, lookups, rows)
  expect([await submit(), said]).toEqual([passes, messages])
})

it.each([
  ['0.3', []],
  // The applicant has corrected it.
  ['0.2', ['订单明细的调整利息合计与应减免的利息不一致，可重新点击明细按钮生成订单明细。确定要提交吗？']],
])('after a return, asks whether the rows may relieve another sum than %s', async (subinterest, questions) => {
  const endpoints = { getFlowApproveRecords: () => ({ records: [{ foperateid: 'other', logtypename: '退回' }] }) }
  const { page, submit, said } = await openLayout(form, '8a8acea86711d84f0167278fd92d2a3b', {
    main: { distrcode: 'dealer', distrdept: 'division', subinterest },
    tables: { uf_creditdetail: stored },
    lookups: { openOrders: () => orders, openInterest: () => '5.3' },
    confirms: false,
    endpoints,
  })
  expect([await submit(), said]).toEqual([!questions.length, questions])
  await page.press('makeDetails')
  expect(await submit()).toBe(true)
})

it.each([
  ['10', '30', '1', '30'],
  ['12', '30', '7', '30'],
  // More than its days hold: the first that it covers is not known.
  ['31', '30', '', '30'],
  ['0', '30', '', ''],
  ['10', '0', '', ''],
])('gives a part of %s its span among %s days', async (changeinterest, count, mxstarttime, mxendtime) => {
  const overdueDays = () => Array.from({ length: Number(count) }, (_, n) => ({ day: String(30 - n), interest: '1.00' }))
  const { formData, edit } = await open({}, { overdueDays })
  const [row] = formData.uf_creditdetail
  expect(row.mxstarttime).toBe('kept')
  await edit({ changeinterest }, row)
  expect(row).toMatchObject({ mxstarttime, mxendtime })
})

it("makes rows from the server's orders: none for a locked one, and no day that a finished relief covers", async () => {
  const backend = makeBackend(form)
  onTestFinished(() => backend.close())
  const layoutid = '8a8acea86711d84f0167278fd92d2a3b'
  const { requestid } = backend.sample('uf_creditmain', layoutid)
  const ask = (endpoint: string) => async (body: object) => (await backend.as('demo').call(endpoint, { ...body, requestid })).data
  const endpoints = Object.fromEntries(['getBusinessInfo', 'getTableRecordsBySql', 'getSingleFieldBySql'].map(name => [name, ask(name)]))
  const { page, formData, said } = await openLayout(form, layoutid, { endpoints })
  async function made() {
    await page.press('makeDetails')
    return formData.uf_creditdetail.map((row: Record<string, string>) => [row.flowno, row.changeinterest, row.mxendtime])
  }

  expect(await made()).toEqual([
    ['SO26090412', '840.00', inDays(-1)],
    ['SO26100187', '440.00', inDays(-1)],
  ])
  backend.db.run("update uf_creditdetails set intereststlock = 1 where orderno = 'SO26090412'")
  backend.db.run("insert into requestbase (id, isfinished, isdelete) values ('earlier', 1, 0)")
  backend.db.run(
    "insert into uf_creditdetail (id, requestid, flowno, mxstarttime) values ('its-row', 'earlier', 'SO26100187', ?)",
    inDays(-4),
  )
  expect(await made()).toEqual([['SO26100187', '660.00', inDays(-5)]])
  expect(said).toEqual(['减免利息金额:1280, 当前授信利息总额度:660，减免利息金额大于当前授信利息总额度!'])
})
