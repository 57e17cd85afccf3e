// @vitest-environment node
import { afterAll, expect, it } from 'vitest'
import { makeBackend } from '@gateway/direct'
import { FormPage, openLayout, silence } from '@/flow/testing'
import form from '.'

const [asking, assigning] = ['8a8ad0a03933f02b013941837bc80148', '8a8ad0a03933f02b013941fe601c0402']
const main = { flowno: 'RZ1', checkinman: 'newcomer', outman: '王芳' }
const room = {
  name: '李明',
  phone: '1',
  dept: '物流部',
  code: 'A-201',
  roommate: [
    { name: '赵凯-10023', phone: '2' },
    { name: '孙勇', phone: '3' },
  ],
}
const refuse = () => {
  throw new Error('refused')
}

it.each([
  ['8a8ad0de5dd4cee0015e2bc456bd34b2', '莆田市区是否有房'],
  ['8a8ad0de5dd4cee0015e2bc456bd34b3', '邛崃市区是否有房'],
  ['', '明光市区是否有房'],
])('asks about a home at site "%s"', async (rzdd, sfyf) => {
  const { submit, saved } = await openLayout(form, asking, { main: { ...main, rzdd } })
  await submit()
  expect(saved[0]![0]!.columns).toMatchObject([{ id: 'main' }, { sfyf }])
})

async function checkIn(getRoomDetail: () => unknown, lookups: Record<string, () => unknown> = {}) {
  const messages: string[] = []
  const queueMessage = (phone: string, content: string) => void messages.push(`${phone} ${content}`)
  const { submit, formData, calls } = await openLayout(form, assigning, {
    main,
    endpoints: { getRoomDetail },
    lookups: { tellNewcomer: queueMessage, tellRoommate: queueMessage, ...lookups },
  })
  const submitted = await submit()
  return { submitted, messages, rzfj: formData.rzfj, asked: calls.find(([endpoint]) => endpoint === 'getRoomDetail')?.[1] }
}

it('tells the newcomer and each roommate', async () => {
  expect((await checkIn(() => room)).messages).toEqual([
    '1 亲爱的李明您好，欢迎您加入恒澜达！我们安排给您的宿舍为：A-201。请您悉知！',
    '2 赵凯您好！近期将有一位来自物流部的同事李明,入住您所在的宿舍。请您悉知！',
    '3 孙勇您好！近期将有一位来自物流部的同事李明,入住您所在的宿舍。请您悉知！',
  ])
})

it('says nothing of what the service does not know, and writes to nobody without a number', async () => {
  const roommate = [
    { name: null, phone: '2' },
    { name: '孙勇', phone: null },
  ]
  const known = await checkIn(() => ({ ...room, name: null, dept: null, roommate }))
  expect(known).toMatchObject({
    submitted: true,
    messages: [
      '1 亲爱的王芳您好，欢迎您加入恒澜达！我们安排给您的宿舍为：A-201。请您悉知！',
      '2 您好！近期将有一位同事王芳,入住您所在的宿舍。请您悉知！',
    ],
  })
  expect(await checkIn(() => ({ ...room, phone: null, roommate: roommate.slice(1) }))).toMatchObject({ submitted: true, messages: [] })
})

it.each([
  ['on the staff', () => '李明', '李明'],
  ['not on the staff', () => '', '王芳'],
  ['a failed look-up', refuse, '王芳'],
])('asks under a name: %s', async (_, personName, name) => {
  expect((await checkIn(() => room, { personName })).asked).toEqual({ flowno: 'RZ1', name })
})

it.each<[string, () => unknown, Record<string, () => unknown>, boolean, string, number]>([
  ['a room of his own', () => ({ ...room, roommate: null }), {}, true, 'A-201', 1],
  ['no room', () => null, {}, true, '', 0],
  ['a room without a number', () => ({ ...room, code: null }), {}, true, '', 0],
  ['the service refuses', refuse, {}, true, '', 0],
  ['the service is silent', () => Promise.reject(silence), {}, false, '', 0],
  ['the room is not stored', () => room, { assignRoom: () => '' }, false, '', 0],
  ['a message is not queued', () => room, { tellNewcomer: refuse }, false, 'A-201', 0],
])('goes no further than it can: %s', async (_, getRoomDetail, lookups, submitted, rzfj, count) => {
  expect(await checkIn(getRoomDetail, lookups)).toMatchObject({ submitted, rzfj, messages: { length: count } })
})

it.each([
  ['', { code: 200, state: 'F' }, 'A-101'],
  ['退回', { code: 200, state: 'F' }, ''],
  ['退回', { code: 200 }, ''],
  ['退回', { code: 500 }, 'A-101'],
])('a room of before stays where there is none now, unless it was returned: "%s", %j', async (logtypename, reply, rzfj) => {
  const records = [{ foperateid: 'other', logtypename }]
  const { page, formData } = await openLayout(form, assigning, {
    main: { ...main, rzfj: 'A-101' },
    endpoints: { getFlowApproveRecords: () => ({ records }) },
  })
  const { request } = page.around
  page.around.request = async (endpoint, body) => (endpoint === 'getRoomDetail' ? reply : request(endpoint, body))
  expect([await page.submission.submit('同意'), formData.rzfj]).toEqual([true, rzfj])
})

it('shows who is to move in by now, when a colleague changes that during the look for a room', async () => {
  const newcomer = { id: 'main', requestid: 'request', ...main }
  const { submit, said, calls } = await openLayout(form, assigning, {
    endpoints: {
      getBusinessInfo: () => ({ uf_at_stay: [{ ...newcomer }] }),
      getRoomDetail: () => void (newcomer.outman = '赵六'),
    },
  })
  expect([await submit(), said]).toEqual([false, [expect.stringContaining('入住人姓名：王芳 → 赵六')]])
  expect(calls.filter(([endpoint]) => endpoint === 'submitWorkflow')).toEqual([])
})

const backend = makeBackend(form)
afterAll(() => backend.close())

it('queues nothing on the state "F", and nothing twice when a submission is repeated', async () => {
  const demo = backend.as('demo')
  const { requestid, currentnode } = backend.sample(form.table, assigning)
  const told: unknown[] = []
  const tell = (text: unknown) => void told.push(text)
  let state: string | undefined = 'F'
  const page = FormPage.open(form, assigning, requestid, currentnode, {
    request: async (endpoint, body) => ({ ...(await demo.call(endpoint, body)), state }),
    toast: tell,
    alert: tell,
    report: tell,
    confirm: async () => true,
    userInfo: { ...demo.user, orgidDesc: '' },
  })!
  const queued = () => backend.db.all("select content from common_mesg where source = '住宿通知'")
  await page.load()
  backend.trouble = endpoint => (endpoint === 'submitWorkflow' ? 'refuse' : undefined)
  expect([await page.submission.submit('同意'), queued()]).toEqual([false, []])

  state = undefined
  expect(await page.submission.submit('同意')).toBe(false)
  const first = queued()
  expect(first.length).toBeGreaterThan(1)

  backend.trouble = undefined
  expect([await page.submission.submit('同意'), queued(), told]).toEqual([true, first, []])
  expect(first[0]!.content).toContain(`：${backend.db.get('select rzfj from uf_at_stay where requestid = ?', requestid)!.rzfj}。`)
})

it('gets no room from the stand-in for somebody whom the company does not know', async () => {
  expect(await backend.as('demo').call('getRoomDetail', { flowno: 'RZ1', name: '无此人' })).toMatchObject({ code: 200, state: 'F' })
})
