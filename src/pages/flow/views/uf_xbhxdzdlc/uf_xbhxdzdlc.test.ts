// @vitest-environment node
import { afterAll, expect, it } from 'vitest'
import { makeBackend } from '@gateway/direct'
import { yesNoLists } from '@/flow'
import { openLayout } from '@/flow/testing'
import form from '.'
import { openSample } from '../standIn.server'

const [signing, reading] = ['8a8acee26b8cc194016b9309bc342878', '8a8ad0455eff9eb3015f135153195505']
const { yes, no } = yesNoLists.staff
const backend = makeBackend(form)
afterAll(() => backend.close())
const { db } = backend
const { requestid, currentnode } = backend.sample(form.table, signing)
const me = backend.as('demo').user.objname

const store = (values: Record<string, string>) => {
  for (const [key, value] of Object.entries(values)) db.run(`update uf_xbhxdzdlc set ${key} = ? where requestid = ?`, value, requestid)
}
const logs = () => Object.values(db.get('select opinion, opinionall, xghqr, xghqyj from uf_xbhxdzdlc where requestid = ?', requestid)!)

/** Opens the request anew and signs. The server refuses these calls. */
async function sign(opinion: string, refused?: string, meanwhile?: () => void) {
  const { page } = await openSample(backend, { table: form.table, layoutid: signing }, async (endpoint, call) => {
    if (endpoint === 'getTableRecordsBySql') return call().finally(meanwhile)
    return endpoint === refused ? { code: 500, msg: '', data: null } : call()
  })
  return page.submission.submit(opinion)
}
const comesBack = () => backend.as('clerk').call('backFlow', { requestid, opinion: '请更正' })
/** Nobody has signed yet, but for what is `stored`; the approver's turn begins. */
async function begin(stored: Record<string, string> = {}) {
  db.run('delete from requestlog where requestid = ?', requestid)
  await backend.as('demo').call('submitWorkflow', { requestid, currentNode: currentnode })
  await comesBack()
  store({ opinion: '', opinionall: '', xghqr: '', xghqyj: '', ...stored })
}

const dissentOf = (entry: string) => ({ opinion: entry, opinionall: `${entry}&#10;`, xghqr: yes, xghqyj: `${entry}&#10;` })
it.each([
  ['', {}, ['', '', '', '']],
  ['同意', {}, [`${me}:同意`, `${me}:同意&#10;`, '', '']],
  ['同意。', {}, [`${me}:同意。`, `${me}:同意。&#10;`, yes, `${me}:同意。&#10;`]],
  ['同意', dissentOf('乙:再议'), [`${me}:同意`, `乙:再议&#10; ${me}:同意&#10;`, yes, '乙:再议&#10;']],
  ['意见:同意', dissentOf('乙:再议'), [`${me}:意见:同意`, `乙:再议&#10; ${me}:意见:同意&#10;`, yes, `乙:再议&#10; ${me}:意见:同意&#10;`]],
])('adds the opinion "%s" to what the server holds by then: %j', async (opinion, stored, expected) => {
  await begin(stored)
  expect([await sign(opinion), logs()]).toEqual([true, expected])
})

it('has an entry for each round, and none for what was refused', async () => {
  await begin()
  for (const opinion of ['不同意', '同意', '同意', '不同意']) {
    expect(await sign('再议', 'submitWorkflow')).toBe(false)
    expect(await sign(opinion)).toBe(true)
    await comesBack()
  }
  const log = [`${me}:不同意`, `${me}:同意`, `${me}:同意`, `${me}:不同意`].map(entry => `${entry}&#10;`)
  expect(logs()).toEqual([`${me}:不同意`, log.join(' '), yes, `${log[0]} ${log[3]}`])
})

it('takes a dissent back that was never submitted', async () => {
  await begin({ xghqr: no })
  await sign('不同意', 'submitWorkflow')
  expect(logs().slice(2)).toEqual([yes, `${me}:不同意&#10;`])
  await sign('同意')
  expect(logs()).toEqual([`${me}:同意`, `${me}:同意&#10;`, no, ''])
  await comesBack()
  await sign('同意，但须修改', 'submitWorkflow')
  await sign('同意')
  expect(logs().slice(2)).toEqual([no, ''])
})

it('is not submitted without its entry, nor over one that somebody has signed meanwhile', async () => {
  await begin()
  expect(await sign('同意', 'updateTableRecordBySql')).toBe(false)
  expect(await sign('同意', undefined, () => store(dissentOf('乙:再议')))).toBe(false)
  expect(logs()).toEqual(Object.values(dissentOf('乙:再议')))
})

it.each([
  [{ iszxg: yes, xghqr: no }, ['iszxg', 'fjxgh', 'opinionallText', 'xghqr']],
  [{ iszxg: '', xghqr: yes }, ['opinionallText', 'xghqr', 'xghqyjText', 'zdhqyjhf']],
])('shows changes and dissents only where there are any, an entry a line: %j', async (flags, keys) => {
  const { shown, formData } = await openLayout(form, reading, { main: { opinionall: '甲:同意&#10; 乙:再议&#10;', ...flags } })
  expect([shown(), formData.opinionallText]).toEqual([keys, '甲:同意\n乙:再议'])
})
