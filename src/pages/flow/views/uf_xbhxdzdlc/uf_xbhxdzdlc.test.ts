// @vitest-environment node
import { afterAll, expect, it } from 'vitest'
import { makeBackend } from '@gateway/direct'
import { yesNoLists } from '@/flow'
import { openLayout } from '@/flow/testing'
import form from '.'

const [signing, reading] = ['8a8acee26b8cc194016b9309bc342878', '8a8ad0455eff9eb3015f135153195505']
const { yes, no } = yesNoLists.staff
const refused = () => Promise.reject(new Error('refused'))
const backend = makeBackend(form)
afterAll(() => backend.close())
const { requestid, currentnode } = backend.sample(form.table, signing)
const demo = backend.as('demo')

const updateTableRecordBySql = async (body: object) => (await demo.call('updateTableRecordBySql', { ...body, requestid })).data
const script = (endpoints: object = {}) => ({
  main: { zdmc: '制度' },
  lookups: { personName: () => '甲' },
  endpoints: { updateTableRecordBySql, ...endpoints },
})
async function comesBack() {
  await demo.call('submitWorkflow', { requestid, currentNode: currentnode })
  await backend.as('clerk').call('backFlow', { requestid })
}

/** Opens the form while nobody has signed; by the time it is submitted, the server holds `stored`. */
async function open(stored: object, endpoints: object = {}) {
  const { db } = backend
  const values = { opinion: '', opinionall: '', xghqr: '', xghqyj: '', ...stored }
  await comesBack()
  db.run(
    'update uf_xbhxdzdlc set opinion = ?, opinionall = ?, xghqr = ?, xghqyj = ? where requestid = ?',
    ...Object.values(values),
    requestid,
  )
  const logs = () => Object.values(db.get('select opinion, opinionall, xghqr, xghqyj from uf_xbhxdzdlc where requestid = ?', requestid)!)
  return { ...(await openLayout(form, signing, script(endpoints))), logs }
}

const dissentOf = (entry: string) => ({ opinion: entry, opinionall: `${entry}&#10;`, xghqr: yes, xghqyj: `${entry}&#10;` })
it.each([
  ['', {}, ['', '', '', '']],
  ['同意', {}, ['甲:同意', '甲:同意&#10;', '', '']],
  ['同意。', {}, ['甲:同意。', '甲:同意。&#10;', yes, '甲:同意。&#10;']],
  ['同意', dissentOf('乙:再议'), ['甲:同意', '乙:再议&#10; 甲:同意&#10;', yes, '乙:再议&#10;']],
  ['意见:同意', dissentOf('乙:再议'), ['甲:意见:同意', '乙:再议&#10; 甲:意见:同意&#10;', yes, '乙:再议&#10; 甲:意见:同意&#10;']],
  ['再议', dissentOf('甲:再议'), ['甲:再议', '甲:再议&#10;', yes, '甲:再议&#10; 甲:再议&#10;']],
])('adds the opinion "%s" to what the server holds by then: %j', async (opinion, stored, expected) => {
  const { submit, logs, saved } = await open(stored)
  expect([await submit(opinion), logs(), saved]).toEqual([true, expected, []])
})

it('logs a dissent once when the submission has to be repeated', async () => {
  let attempts = 0
  const { submit, logs } = await open(
    {},
    { submitWorkflow: () => attempts++ || refused(), getApprovalTodoList: () => [{ requestid: 'request', currentnode: 'node' }] },
  )
  expect([await submit('再议'), await submit('再议'), attempts]).toEqual([false, true, 2])
  expect(logs()).toEqual(Object.values(dissentOf('甲:再议')))
})

it("ends with the approver's last word, after returns as after refusals", async () => {
  const { logs } = await open({})
  const sign = async (opinion: string) => (await openLayout(form, signing, script())).submit(opinion)
  for (const opinion of ['不同意', '同意', '不同意']) {
    await sign(opinion)
    await comesBack()
  }
  const log = '甲:不同意&#10; 甲:同意&#10; 甲:不同意&#10;'
  expect(logs()).toEqual(['甲:不同意', log, yes, '甲:不同意&#10; 甲:不同意&#10;'])
  for (const opinion of ['同意', '再议', '同意']) await sign(opinion)
  expect(logs().slice(0, 2)).toEqual(['甲:同意', `${log} 甲:同意&#10; 甲:再议&#10; 甲:同意&#10;`])
})

it('is not submitted without its entry', async () => {
  const { submit } = await open({}, { updateTableRecordBySql: refused })
  expect(await submit()).toBe(false)
})

it.each([
  [{ iszxg: yes, xghqr: no }, ['iszxg', 'fjxgh', 'opinionallText', 'xghqr']],
  [{ iszxg: '', xghqr: yes }, ['opinionallText', 'xghqr', 'xghqyjText', 'zdhqyjhf']],
])('shows changes and dissents only where there are any, an entry a line: %j', async (flags, keys) => {
  const { shown, formData } = await openLayout(form, reading, { main: { opinionall: '甲:同意&#10; 乙:再议&#10;', ...flags } })
  expect([shown(), formData.opinionallText]).toEqual([keys, '甲:同意\n乙:再议'])
})
