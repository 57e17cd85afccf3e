/*
 * Mounts request pages with their form replaced by a stub and works on the request object which
 * that stub receives, while calls of `request` are answered by a backend inside the test process.
 * `open` sets the route, mounts a page and returns helpers that enter values, let pending promises
 * settle and send. The tests then compare the words that stopped a sending, the form data, the
 * last body sent or what the backend holds. Mocks and `backend.trouble` are set back before each
 * test but the database is not, so requests sent by one test are still there for the next.
 */
import { flushPromises, shallowMount } from '@vue/test-utils'
import { afterAll, beforeEach, expect, test, vi } from 'vitest'
import { validate } from '@/flow/sending/validate'
import { dialog, toast } from '@/runtime'
import { daysAfter, today } from '@/utils/dates'
import { request, RequestFailed } from '@/utils/request'
import { makeBackend } from '@gateway/direct'
import type { OpenRequest } from './request-page'

/* Every request page against the stand-in. */
const { route, userInfo } = vi.hoisted(() => ({ route: { query: {} }, userInfo: {} as Record<string, string> }))
// `vi.mock` is lifted above the imports, so `route` has to come from `vi.hoisted`. `usePage` hands
// out that one object, which is why `open` must set its query before it mounts a page.
vi.mock('@/runtime', () => ({
  usePage: () => route,
  saidOf: (_: object, message: string) => message,
  banner: vi.fn(),
  toast: vi.fn(),
  dialog: vi.fn(),
  closePage: vi.fn(),
}))
vi.mock('@/store/user', () => ({ useUser: () => ({ userInfo }) }))
// Only `request` is replaced. `RequestFailed` stays the real class, so the rejections made below
// are of the same class that the pages' code knows.
vi.mock('@/utils/request', async original => ({ ...(await original<object>()), request: vi.fn() }))
vi.mock('@/utils/later', () => ({ wait: async () => {} }))
vi.mock('../../../scripts/settings.mjs', () => ({ readSettings: () => ({}) }))
// The stub renders nothing, but it needs its name for `findComponent` and the declared prop for
// `props('request')`.
vi.mock('./RequestForm.vue', () => ({ default: { name: 'RequestForm', props: ['request'], render() {} } }))

const backend = makeBackend()
afterAll(() => backend.close())
const { db } = backend
const demo = backend.as('demo')
const clerk = backend.as('clerk').user
// Fills the hoisted object in place, because the mocked `useUser` hands out this very object. The
// columns of the row become the keys that the pages read, such as `extrefobjfield12`.
Object.assign(userInfo, db.get('select * from v_person where id = ?', demo.user.id))

beforeEach(() => {
  vi.clearAllMocks()
  backend.trouble = undefined
  // Paths come with a leading slash that the backend's names lack: "/submitFlowTxr" is called as
  // "submitFlowTxr". Whatever goes wrong there reaches the page as a `RequestFailed`.
  vi.mocked(request).mockImplementation((path, body) => demo.call(path.slice(1), body).catch(() => Promise.reject(new RequestFailed(path))))
})

const pages = import.meta.glob<{ default: object }>(['/src/pages/workArea/*/*.vue', '/src/pages/businessTrip/uf_*.vue'])
async function open(name: string, query = {}) {
  route.query = query
  // The glob gives a function for each path that imports the page when called, hence the `[1]()`.
  // With the slash, the name has to match a whole file name and not just its end; an unknown name
  // throws here.
  const { default: component } = await Object.entries(pages).find(([path]) => path.endsWith(`/${name}.vue`))![1]()
  const page: OpenRequest = shallowMount(component).findComponent({ name: 'RequestForm' }).props('request')
  await flushPromises()
  const { items, formData } = page
  // Searches at each call, so that a list or a flag that has changed since the page was opened is
  // seen.
  const item = (key: string) => items.find(item => item.key === key)!
  // All values are assigned in one go, and only then do the page's watchers and their requests
  // settle. Where a test needs the page to react to one value before the next, it has to call this
  // twice.
  const enter = (values: object) => (Object.assign(formData, values), flushPromises())
  const choose = (key: string, name: string) =>
    enter({ [key]: item(key).list!.find(({ objname }) => objname === name)!.id, [`${key}_name`]: name })
  /** Gives what stopped the request, if anything did. */
  async function send(handle: 'save' | 'submit' = 'submit') {
    // Without this, a toast from an earlier sending could be taken for the reason of this one.
    vi.mocked(toast).mockClear()
    await page.btnSubReq(handle, () => !validate(items, formData))
    // A request counts as sent when `sending` is still true after the handler has ended, and the
    // result is then undefined. Otherwise the last toast comes first, then the fault that
    // validation finds, and "refused" when neither says anything, as after a lost answer.
    if (!page.sending.value) return vi.mocked(toast).mock.lastCall?.[0] ?? validate(items, formData)?.message ?? 'refused'
  }
  /** Fills what is required and still empty; each time lies after the one before. */
  async function fill() {
    // The item is looked up afresh for each key, since filling one field can change whether a
    // later one is required or what it offers. Fields at places 3 and 4 get 13:00 and 14:00; a
    // DateTime field beyond place 13 would get an hour that does not exist.
    for (const [n, { key, fieldtype }] of items.entries()) {
      const { required, isHidden, list } = item(key)
      const moments: Record<string, string> = { Date: today(), DateTime: `${today()} ${10 + n}:00` }
      if (required && !isHidden && !formData[key]) await enter({ [key]: list ? list[0]!.id : (moments[fieldtype!] ?? '1') })
    }
  }
  return { ...page, item, enter, choose, send, fill }
}
const own = async (): Promise<any[]> => (await demo.call('getMyFlowList', { size: 200 })).data

// The third column is entered after filling, for rules that want at least one of two fields:
// `fill` passes over them because neither is marked as required.
test.each([
  ['cardReplacement', '补卡申请', { qdsj: '08:25' }],
  ['workOvertime', '加班申请及核对'],
  ['leave', '请假申请'],
  ['reservation', '访客预约'],
  ['goout', '外出登记'],
  ['thingGoout', '物品放行'],
  ['handredInspect', '百点巡检'],
  ['businessTotalMarketing', '全员营销'],
  ['uf_airchange', '机票变更申请', { associatedprocess: 'a' }],
  ['uf_parties', '合住申请'],
])('%s is filled, sent again after a lost answer, and stands once among the own requests', async (name, workflow, more: object = {}) => {
  const page = await open(name)
  await page.fill()
  await page.enter(more)
  // Requests of other tests are in the same list, so only ids that were not there before count as
  // new.
  const before = (await own()).map(({ requestid }) => requestid)
  backend.trouble = () => 'dropAfter'
  expect(await page.send()).toBe('refused')
  backend.trouble = undefined
  expect(await page.send()).toBeUndefined()
  // `toMatchObject` also compares the length of an array: a second request, made by sending again,
  // would fail here.
  expect((await own()).filter(({ requestid }) => !before.includes(requestid))).toMatchObject([
    { workflowname: workflow, requestnode: '部门审批' },
  ])
})

test.each([
  ['1', 'am', '08:25', '12:05'],
  ['2', 'pm', '13:25', undefined],
  ['3', 'pm', '', '18:05'],
  ['0', 'am', '', undefined],
  ['1', '', '', undefined],
])('a missing punch of type %s, %s, is replaced by "%s" and "%s"', async (replacementType, replacementTime, qdsj, qtsj) => {
  const page = await open('cardReplacement', { date: '2024-03-05', replacementType, replacementTime })
  expect(page.formData).toMatchObject({ bkrq: '2024-03-05', sy: '漏打卡', qdsj })
  // Checked apart from the others, because `toMatchObject` would want the key to exist even where
  // undefined is expected.
  expect(page.formData.qtsj).toBe(qtsj)
  await page.fill()
  // One of the two times is enough: "" with "18:05" is saved, "" with undefined is stopped, even
  // for a draft.
  expect(await page.send('save')).toBe(qdsj || qtsj ? undefined : '补卡签到时间或签退时间至少要填一项，请重新确认！')
  // A draft replaces nothing yet.
  expect((await demo.call('getUserDayAttendInfoByNew', { date: '2024-03-05' })).data[0].k_DAY61).toBeUndefined()
})

test('overtime is of one type, ends after it began, and stays within its month', async () => {
  const page = await open('workOvertime')
  expect(page.item('ktart').list).toHaveLength(1)
  await page.fill()
  // Equal times are the edge case: an end at the very minute of the beginning is refused too, but
  // the value stays in the field.
  await page.enter({ beintime: '2024-03-31 20:00', endtime: '2024-03-31 20:00' })
  expect([await page.send(), page.formData.endtime]).toEqual(['结束时间不得早于开始时间', '2024-03-31 20:00'])
  await page.enter({ endtime: '2024-04-01 02:00' })
  // The array is evaluated in order, so `endtime` is read after the sending. Six hours across the
  // end of March pass the rule on order, but break the one on months, which also empties the
  // field.
  expect([await page.send(), page.formData.endtime]).toEqual(['所选的开始日期和结束日期必须为同一月份的日期！', ''])
})

const at = (time: string) => `2024-03-05 ${time}`
// The values replace what `fill` entered, so each row breaks a single rule. From 09:00 to 10:30 is
// 1.5 hours: 1.6 is refused, while exactly 1.5 passes, with undefined as its words. A reason made
// up of blanks, the wide one included, counts as empty.
test.each([
  ['goout', { reason: ' \u3000\n' }, '请输入外出事由'],
  ['workOvertime', { jbsc1: '-2' }, '加班时长必须大于0'],
  ['leave', { qjss: '0' }, '请假时长必须大于0'],
  ['leave', { begintime: at('09:00'), endtime: at('10:30'), qjss: '1.6' }, '请假时长不能超过开始时间到结束时间的时长'],
  ['leave', { begintime: at('09:00'), endtime: at('10:30'), qjss: '1.5' }, undefined],
  ['reservation', { indatebegintime: at('10:00'), indateendtime: at('09:00') }, '结束时间不得早于开始时间'],
  ['uf_parties', { begindate: '2024-03-05', enddate: '2024-03-04' }, '离店日期不得早于入住日期'],
  ['uf_airchange', { tickettype: '8a8acee27b90d6ee017b948137e076f7', discount: '8', applydiscount: '-1' }, '折扣不能为负数'],
  ['businessTotalMarketing', { phone: '138-0013-8000' }, '联系电话不正确'],
  ['businessTotalMarketing', { phone: '' }, '请输入联系电话'],
])('%s with %j: %s', async (name, values, words) => {
  const page = await open(name)
  await page.fill()
  await page.enter(values)
  expect(await page.send()).toBe(words)
})

test.each([
  ['goout', 'xgqjlc', /^请假/],
  ['uf_airchange', 'relationflow', /^出差申请单$/],
  ['uf_airchange', 'associatedprocess', /^探亲假申请$/],
  ['uf_parties', 'relationflow', /^出差申请单$/],
])('%s offers for %s only requests of that kind which the user may read', async (name, key, kind) => {
  const { filter, fieldtype: fieldType } = (await open(name)).item(key)
  const offered = async (who = demo): Promise<{ id: string }[]> =>
    (await who.call('queryBrowserData', { fieldType, pageSize: 500, ...filter })).data.datas
  const workflow = 'select w.objname from requestbase r join workflowinfo w on w.id = r.workflowid where r.id = ?'
  const kinds = (await offered()).map(({ id }) => db.get(workflow, id)!.objname)
  // An empty offer would let the next check pass without having tested anything.
  expect(kinds).not.toEqual([])
  expect(kinds.filter(name => !kind.test(name))).toEqual([])
  // Someone who can log in but is the operator of no step of any request, so the same filter must
  // offer him nothing.
  const outsider = db.get("select loginname from humres where loginname <> '' and id not in (select operator from requeststep)")!
  expect(await offered(backend.as(outsider.loginname))).toEqual([])
})

test('only going out on leave needs the request for that leave', async () => {
  const page = await open('goout')
  await page.choose('outtype', '请假外出')
  await page.fill()
  // Emptied after filling, since `fill` would have put a value into a field that the chosen type
  // makes required.
  await page.enter({ xgqjlc: '' })
  expect(await page.send()).toBe('请选择相关请假流程')
  await page.choose('outtype', '因公外出')
  expect(await page.send()).toBeUndefined()
})

test('another module takes the point away and brings its own responsible person', async () => {
  const page = await open('handredInspect')
  await page.choose('factory', '成都工厂')
  await page.choose('modelid', '消防安全')
  await page.enter({ point: 'a' })
  const first = page.formData.responseMan
  await page.choose('modelid', '设备设施')
  expect(page.formData.point).toBe('')
  // Three different values mean that both persons are there and that the second is not the first
  // one left over.
  expect(new Set(['', first, page.formData.responseMan]).size).toBe(3)
  backend.trouble = () => 'dropBefore'
  await page.choose('factory', '上海工厂')
  // The lookup for the new factory fails, and the person found for the former one must not stay
  // beside it.
  expect(page.formData).toMatchObject({ responseMan: '', responseMan_name: '' })
  // Asking again takes nothing away that was chosen since.
  backend.trouble = undefined
  await page.enter({ point: 'b' })
  await page.fill()
  expect(await page.send()).toBeUndefined()
  expect(vi.mocked(request).mock.lastCall![1]).toMatchObject({ point: 'b', responseMan: expect.stringMatching(/./) })
})

test('a referral follows its province, its type of business and the head of its department', async () => {
  const page = await open('businessTotalMarketing')
  await page.choose('ywszsf', '浙江省')
  await page.choose('city', '宁波市')
  await page.choose('ywszsf', '四川省')
  // A new province empties the chosen city and replaces the list, so no city of the former
  // province can be sent.
  expect([page.formData.city_name, page.item('city').list!.map(({ objname }) => objname)]).toEqual(['', ['成都市', '绵阳市']])
  await page.choose('ywlx', '旧房翻新')
  expect(page.formData.area_name).toBe('速居运营部')
  await page.choose('ywlx', '零售购漆')
  await page.enter({ jsrbmfzr: clerk.id })
  // Entered and emptied in two steps, so that the page first reacts to the clerk and must then
  // fall back to the default department.
  await page.enter({ jsrbmfzr: '' })
  expect(page.formData).toMatchObject({ area: '', area_name: '', jsrbm_name: '费用结算部' })
  backend.trouble = () => 'refuse'
  await page.choose('ywszsf', '浙江省')
  await page.enter({ jsrbmfzr: demo.user.id })
  expect([page.item('city').list, page.formData.jsrbm]).toEqual([[], ''])
  backend.trouble = undefined
  // Asks again for both things that were refused, the cities and the department. Until then the
  // list is empty and `choose` would throw.
  await page.loadAgain()
  await page.choose('city', '宁波市')
  expect([page.incomplete.value, page.formData.jsrbm]).toEqual([false, userInfo.extrefobjfield12])
})

test('a supervision keeps neither the product manager nor the processes of an earlier choice', async () => {
  const page = await open('pzApprove')
  // Picks by place in the list and enters the id alone, without the `_name` that the shared helper
  // sets.
  const choose = (key: string, n: number) => page.enter({ [key]: page.item(key).list![n]!.id })
  await choose('projectname', 0)
  await choose('fbfx', 0)
  expect([page.formData.cpjl, page.item('gx').list!.length].map(Boolean)).toEqual([true, true])
  backend.trouble = () => 'dropBefore'
  await choose('projectname', 1)
  await choose('fbfx', 1)
  expect([page.formData.cpjl, page.item('gx').list]).toEqual(['', []])
  backend.trouble = undefined
  await page.enter({ cpjl: 'picked by hand' })
  await page.loadAgain()
  // Loading again fills what is still missing, here the list of `gx`, but leaves a manager entered
  // in the meantime as he is.
  expect([page.formData.cpjl, page.item('gx').list!.length > 0]).toEqual(['picked by hand', true])
})

test('an employee changes only his own ticket, for a trip that he applied for', async () => {
  const page = await open('uf_airchange')
  await page.fill()
  await page.choose('tickettype', '超折扣机票')
  expect(await page.send()).toBe('请输入标准折扣')
  await page.enter({ discount: '8', applydiscount: '9' })
  await page.choose('tickettype', '改签或退票')
  expect(await page.send()).toBe('关联出差申请单和探亲假申请流程必须至少关联一个!')
  await page.enter({ relationflow: 'a', airman: clerk.id })
  expect(await page.send()).toBe('乘坐人是员工时，只能选择自己！')
  await page.choose('passengertype', '外部人员')
  await page.enter({ relationflow: '', outsideman: '王工', airdate: daysAfter(today(), -5) })
  expect(await page.send()).toBeUndefined()
  // The flight lies five days back, hence a `day` of 5. The clerk and both discounts were entered
  // under earlier choices and must go out empty.
  expect(vi.mocked(request).mock.lastCall![1]).toMatchObject({ day: 5, airman: '', discount: '', applydiscount: '' })
  await page.choose('passengertype', page.item('passengertype').list![0]!.objname)
  expect(page.formData).toMatchObject({ airman: demo.user.id, outsideman: '' })
})

test('the standards of a shared room are those of its people in its city, never of an earlier one', async () => {
  const page = await open('uf_parties')
  // A name that the table lacks gives the id "unknown", which stands for a city without standards.
  const city = (name: string) => ({ tocities: db.get('select id from viewuf_xzqx where objname = ?', name)?.id ?? 'unknown' })
  await page.enter(city('上海市'))
  await page.enter({ partor: clerk.id })
  expect(page.formData).toMatchObject({ citycode: '310100', creatormoney: '450', partormoney: '330', partorlevel_name: '员工级' })
  await page.enter(city('绵阳市'))
  expect(page.formData).toMatchObject({ creatormoney: '260', partormoney: '190' })
  // After two cities with amounts, the unknown one must leave code and amounts empty, not keep the
  // 260 and 190 of the city before.
  await page.enter(city('无名镇'))
  expect(page.formData).toMatchObject({ citycode: '', creatormoney: '', partormoney: '' })
})

test('standards that failed to come are asked for again on sending, and go missing only with the consent of the user', async () => {
  const page = await open('uf_parties')
  backend.trouble = () => 'refuse'
  await page.enter({ tocities: db.get("select id from viewuf_xzqx where objname = '上海市'")!.id, partor: clerk.id })
  await page.fill()
  // Answers the question about the missing standards with no, once. The calls are then searched
  // for the submission, which must not have gone out.
  vi.mocked(dialog).mockResolvedValueOnce(false)
  await page.send()
  expect(dialog).toHaveBeenCalledOnce()
  expect(vi.mocked(request).mock.calls.map(([path]) => path)).not.toContain('/submitFlowTxr')
  backend.trouble = undefined
  // The standards come this time, so the request goes out without a consent: the mocked dialog has
  // no further answer and would give undefined.
  expect(await page.send()).toBeUndefined()
  expect(vi.mocked(request).mock.lastCall![1]).toMatchObject({ creatormoney: '450', partormoney: '330', partorlevel_name: '员工级' })
})
