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
const { requestid } = backend.sample(form.table, signing)

/** Opens the form while nobody has signed; by the time it is submitted, the server holds `stored`. */
async function open(stored: object, endpoints: object = {}) {
  const { db } = backend
  const values = { opinion: '', opinionall: '', xghqr: '', xghqyj: '', ...stored }
  db.run('delete from requestupdate')
  db.run(
    'update uf_xbhxdzdlc set opinion = ?, opinionall = ?, xghqr = ?, xghqyj = ? where requestid = ?',
    ...Object.values(values),
    requestid,
  )
  const updateTableRecordBySql = async (body: object) =>
    (await backend.as('demo').call('updateTableRecordBySql', { ...body, requestid })).data
  const script = { main: { zdmc: '制度' }, lookups: { personName: () => '甲' }, endpoints: { updateTableRecordBySql, ...endpoints } }
  const logs = () => Object.values(db.get('select opinion, opinionall, xghqr, xghqyj from uf_xbhxdzdlc where requestid = ?', requestid)!)
  return { ...(await openLayout(form, signing, script)), logs }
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
