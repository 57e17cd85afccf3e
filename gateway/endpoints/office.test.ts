// @vitest-environment node
import { expect, test } from 'vitest'
import { makeBackend } from '../direct'
import { inDays } from '../sample'

const backend = makeBackend()
const [demo, clerk] = [backend.as('demo'), backend.as('clerk')]

test('a contract is decided once, and by its approver alone', async () => {
  const [{ requestid: htcano }] = (await demo.call('listLeaderContractTodo')).data
  const decide = async (who: typeof demo, type: string) => (await who.call('saveLeaderApprove', { htcano, remark: '<b>', type })).code
  expect((await clerk.call('getContractDetailById', { htcano })).code).toBe(500)
  expect([await decide(clerk, '提交'), await decide(demo, '转发')]).toEqual([500, 500])
  expect([await decide(demo, '退回'), await decide(demo, '退回'), await decide(demo, '提交')]).toEqual([200, 200, 500])
  const records = (await demo.call('getContractApproveRecordsById', { htcano })).data
  expect(records.filter(({ foperateid }: any) => foperateid === demo.user.id)).toMatchObject([
    { logtypename: '退回', fremark: '&lt;b&gt;' },
  ])
})

test("signing links and other departments' reflections are not given away", async () => {
  const [signing] = (await demo.call('getElectrSignInfo', { signStatus: 'signed' })).data.electrsigninfoRespDTO
  const foreign = (await demo.call('getScheduleinfoList', { type: 'followed' })).data.find(({ canOperate }: any) => !canOperate)
  expect(foreign.understand).toBe('')
  const replies = await Promise.all([
    clerk.call('getElectrSignInfoByRequestid', signing),
    clerk.call('resendUnsignedMessages', signing),
    demo.call('thumbsUpSet', { requestid: foreign.id, operate: '1' }),
    demo.call('scheduleDp', { requestid: foreign.id, dpcontent: '好' }),
  ])
  expect(replies.map(({ code }) => code)).toEqual([500, 500, 500, 500])
})

test("a slot is reserved once, and shows among one's own requests and in its tutor's list", async () => {
  const slot = { ...backend.db.get<{ yydx: string }>('select yydx, yysj, xzxl from talk')!, yyrq: inDays(30) }
  const reserve = async (who: typeof demo, more = {}) => (await who.call('submitFlowPavilionRoom', { ...slot, ...more })).code
  expect([await reserve(demo), await reserve(demo), await reserve(clerk)]).toEqual([200, 200, 400])
  expect(await reserve(clerk, { yyrq: inDays(-1) })).toBe(500)
  const own = (await demo.call('getMyFlowList', { current: 1, size: 50 })).data
  expect(own.filter(({ workflowname }: any) => workflowname === '蓝亭预约')).toHaveLength(1)
  const { loginname } = backend.db.get('select loginname from humres h join tutor t on t.userid = h.id where t.id = ?', slot.yydx)!
  const talks = (await backend.as(loginname).call('getMyReservation')).data
  expect(talks.filter(({ yyrq }: any) => yyrq === slot.yyrq)).toMatchObject([{ syr: demo.user.id }])
})
