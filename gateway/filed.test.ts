// @vitest-environment node
import { expect, test } from 'vitest'
import { today } from '../src/utils/dates'
import { makeBackend } from './direct'
import { inDays } from './sample'

const backend = makeBackend()
const { db } = backend
const [demo, clerk] = [backend.as('demo'), backend.as('clerk')]
let keys = 0
/** Sends something under a new key; the call that it gives sends it again, with changes. */
async function file(endpoint: string, content: object) {
  const filingkey = `key ${++keys}`
  let filingtry = 0
  const again = async (changes: object = {}, late?: number) =>
    (await demo.call(endpoint, { ...content, ...changes, filingkey, filingtry: late ?? ++filingtry })).msg
  expect(await again()).toBe('')
  return again
}
const filed = (kind: string) => db.all('select requestid, content from filedrequest where kind = ? order by rowid desc', kind)

test('a request stands once, as it was written last, until its approver has acted on it', async () => {
  const span = { begintime: `${today()} 09:00`, endtime: `${today()} 18:00` }
  const before = filed('leave').length
  const again = await file('submitFlowLeave', { ...span, qjlx: 'a', reason: '家中有事', qjss: '8' })
  expect(await again({ qjss: '4' })).toBe('')
  // The first try was only slow.
  expect(await again({}, 1)).not.toBe('')
  const [{ requestid, content }, ...others] = filed('leave') as [any, ...any[]]
  expect([others.length, JSON.parse(content).qjss]).toEqual([before, '4'])

  const { currentnode } = (await clerk.call('getApprovalTodoList', { size: 9999 })).data.find((row: any) => row.requestid === requestid)
  await clerk.call('submitWorkflow', { requestid, currentNode: currentnode, opinion: '同意' })
  expect(await again({ qjss: '4' })).toBe('')
  expect(await again({ qjss: '2' })).toContain(`${clerk.user.objname}已审批`)
  await file('submitFlowLeave', { ...span, qjlx: 'a', reason: '家中有事', qjss: '4' })
  expect(filed('leave')).toHaveLength(before + 2)
})

test('what was returned is not handed in again by a late try', async () => {
  const again = await file('itemSlip', { goods: 'a', outdate: today(), carrier: 'b', destination: 'c', isreturn: '0', reason: 'd' })
  const [{ requestid }] = filed('goods') as [any]
  await clerk.call('backFlow', { requestid, opinion: '写明数量' })
  expect(await again()).toContain('已退回')
  expect((await demo.call('getApprovalTodoList', { size: 9999 })).data.map((row: any) => row.requestid)).toContain(requestid)
})

test('a draft is handed in from the page that saved it, and no longer a draft after that', async () => {
  const before = filed('leave').length
  const span = { begintime: `${today()} 09:00`, endtime: `${today()} 18:00` }
  const leave = { ...span, qjlx: 'a', reason: '家中有事', qjss: '8', filingkey: 'draft' }
  const send = async (endpoint: string, filingtry: number) => (await demo.call(endpoint, { ...leave, filingtry })).msg
  expect([await send('saveFlowLeave', 1), await send('submitFlowLeave', 2)]).toEqual(['', ''])
  expect(await send('saveFlowLeave', 3)).toContain('已提交')
  expect(filed('leave')).toHaveLength(before + 1)
})

test('a booking that is corrected moves, and leaves its first slot free', async () => {
  const { yydx, yysj, xzxl } = db.get('select yydx, yysj, xzxl from talk')!
  const again = await file('submitFlowPavilionRoom', { yydx, yysj, xzxl, yyrq: inDays(40) })
  expect(await again({ yyrq: inDays(41) })).toBe('')
  expect(db.all('select yyrq from talk where syr = ? and yyrq > ?', demo.user.id, inDays(39))).toEqual([{ yyrq: inDays(41) }])
})

test('words are corrected until somebody has answered them; the same words may be said again', async () => {
  const message = { title: '盘点', content: '下午三点', toman: clerk.user.id }
  await (
    await file('submitInnerMessage', message)
  )({ content: '下午四点' })
  await file('submitInnerMessage', { ...message, content: '下午四点' })
  const papers = db.all("select content from officepaper where kind = 'innerMessage'")
  expect(papers.map(({ content }) => JSON.parse(content).content)).toEqual(['下午四点', '下午四点'])

  const [{ id: requestid }] = (await demo.call('getScheduleinfoList', { type: 'mine' })).data
  const said = async () => (await demo.call('getScheduleinfoDetail', { requestid })).data.scheduleDpList
  const before = (await said()).length
  const again = await file('scheduleDp', { requestid, dpcontent: '请补充' })
  await again({ dpcontent: '请补充名单' })
  expect((await said()).slice(before)).toMatchObject([{ dpcontent: '请补充名单' }])
  await clerk.call('scheduleReply', { id: (await said()).at(-1).id, dpremark: '好的' })
  expect(await again({ dpcontent: '不用了' })).toContain('请补充名单')
})
