import { expect, it } from 'vitest'
import { openLayout, silence, valuesOf } from '@/flow/testing'
import form from '.'

const older = '8a8ad0a03a77f9da013a783fec1e1900'
const reading = '8a8ad0a03b118a6b013b16a38e5407c5'
const newer = '8a8ad0de7b144135017b150870ca566c'
const reviewing = '8a8acee27882dbe9017886120750290e'
const settling = '8a8acee27882dbe901788612b50929d9'

const [typeA, typeB] = ['8a8ad02047ba48ad0147c2fa46d11af9', '8a8ad02047ba48ad0147c2fa46d11af8']
const rank = (end: string) => `8a8ad0de614a99a701614f52ea2549${end}`
const carRank = '8a8ad0de614a99a701614f5f92bf504d'
const exempt = '8a8acee2729ccd0201729d1541f804c1'
const fail = () => Promise.reject(silence)

const stored = (rows: object[]) => rows.map((row, n) => ({ id: `row${n}`, ...row }))
async function open(layout: string, days: object[], script: Parameters<typeof openLayout>[2] = {}) {
  const opened = await openLayout(form, layout, { ...script, tables: { uf_feereimb2: stored(days), ...script.tables } })
  const text = (key: string) => opened.page.sheet.item(key).tips ?? opened.formData[key]
  const written = async () => (await opened.submit()) && opened.saved.flat().map(valuesOf)
  return { ...opened, text, written }
}

/** 150 of transport in town; three days of attendance, three with fares and one with a fare of 0. */
const clocked = '2024-05-06 08:30 上海市'
const trip = [
  { attendinfo: clocked, feebusin: '70', feesnjt: '0' },
  { attendinfo: clocked },
  { attendinfo: clocked },
  { attendinfo: '无考勤', feesnjt: '50' },
  { attendinfo: '', feesnjt: '20' },
  { attendinfo: '', feesnjt: '10' },
]
it.each<[object | undefined, string]>([
  [{ usertype: typeA, rankid: rank('e8') }, '90'],
  [{ usertype: typeA, rankid: rank('ef'), requestid: 'car' }, '60'],
  [{ usertype: typeA, rankid: carRank }, '90'],
  [{ usertype: typeA, rankid: carRank, requestid: 'car' }, '150'],
  [{ usertype: typeA, rankid: rank('e6') }, '150'],
  [{ usertype: typeA, rankid: rank('ea') }, '0'],
  [{ usertype: typeA, rankid: rank('e8'), yjbm: exempt }, '0'],
  [{ usertype: typeB, rankid: carRank, requestid: 'car' }, '90'],
  [{ usertype: typeB, rankid: rank('e8') }, '0'],
  [{ usertype: typeB, rankid: rank('e6'), yjbm: exempt }, '0'],
  [{ usertype: 'other', rankid: rank('ef') }, '150'],
  [undefined, '150'],
])('takes off the transport beyond the allowance of %o', async (profile, pthjamount) => {
  const applicantProfile = () => (profile ? [{ yjbm: '', requestid: '', ...profile }] : [])
  expect((await open(settling, trip, { lookups: { applicantProfile } })).formData.pthjamount).toBe(pthjamount)
})

it('pays nothing for an allowance that was not used up', async () => {
  const lookups = { applicantProfile: () => [{ usertype: typeA, rankid: rank('ef') }] }
  const { text } = await open(settling, [{ attendinfo: clocked, feesnjt: '10' }], { lookups })
  expect([text('pthjamount'), text('platform_div')]).toEqual(['0', expect.stringMatching(/核减合计：0,实际支付金额：10.00$/)])
})

const summary = '1.报销金额合计：902.50, 其中商旅平台垫付：200.0, 核减合计：102.5,实际支付金额：600.00'
it.each([
  [older, 'stafftype', `${summary}\n2.实际支付金额=`],
  [reading, 'flowno', `${summary}\n2.实际支付金额=`],
  [newer, 'flowno', `${summary}\n2.实际支付金额=`],
  [reviewing, 'platform_div', summary],
  [settling, 'platform_div', '1.报销金额合计：952.50, 其中商旅平台垫付：200.0, 核减合计：102.8,实际支付金额：649.70'],
])('sums up the payment at %s', async (layout, key, start) => {
  const days = [
    { plantamt: '400', feeqjjt: '10', feebusin: '1.1', carfee: '20', feezs: '200', overamount: '100', fpzsf: '30' },
    { feesnjt: '1.4', rentfee: '30', feehs: '60', feedh: '5', trainfee: '150', busfee: '25', markcard: '20' },
  ]
  const { text, shown } = await open(layout, days, { main: { platformamount: '200.0', clfhjje: '0.1', zsfsehj: '0.2' } })
  expect(text(key).slice(0, start.length)).toBe(start)
  expect(shown()).toContain(key)
})

it.each([
  [reviewing, '核减合计=市内交通费核减金额+财务核减金额'],
  [settling, '平台垫付金额=机票+住宿+平台用车'],
])('explains the payment below the summary at %s', async (layout, words) => {
  expect((await open(layout, trip)).text('platform_div2')).toContain(words)
})

const answers = {
  securityLevel: () => '70',
  higherLevel: () => '80',
  lodgingDays: () => '2',
  mealDays: () => '3',
  carRegistered: () => 'applicant',
  carInsurance: () => [{ enddate: '2025-03-01', requestid: 'policy' }],
  departmentPath: () => [{ bmmc: '营销中心/江苏省区' }],
}
const tables = { uf_travelcost: stored([{ department: 'js', department_name: '江苏省区' }]) }
const recorded = { reviewer: 'me', checkmanlv: '70', zsday: '2', cqday: '3' }
it.each([
  [older, 'node', { reviewer: 'me' }],
  [reading, 'node', undefined],
  [newer, 'node', { ...recorded, checkmanlvh: '80' }],
  [reviewing, '8a8ad094449b41570144a063c7f6295f', recorded],
  [settling, 'node', { ...recorded, checkmanlvh: '80', pthjamount: '5' }],
])('saves what %s records, and nothing that it only shows', async (layout, currentnode, values) => {
  const days = [{ attendinfo: clocked, platformdetail: '上海虹桥商务酒店一晚', feesnjt: '5' }]
  const { written } = await open(layout, days, { currentnode, tables, lookups: answers })
  expect(await written()).toEqual(values ? [{ id: 'main', ...values }] : [])
})

it('tells of the car, and of the whole path of a department', async () => {
  const [inHint, inField] = [await open(settling, [], { tables, lookups: answers }), await open(reviewing, [])]
  expect(inHint.text('carnumber')).toBe('有备案,投保到期日：2025-03-01,SFA详细信息请至PC端查看！')
  expect(inHint.formData.uf_travelcost[0].department_name).toBe('营销中心/江苏省区')
  expect(inField.text('cldj')).toBe('无备案,未投保')
})

it('keeps the stored values and shows no summary when the look-ups fail', async () => {
  const lookups = Object.fromEntries([...Object.keys(answers), 'applicantProfile', 'rankOrder'].map(name => [name, fail]))
  const main = { checkmanlv: '1', checkmanlvh: '2', zsday: '3', cqday: '4', pthjamount: '5' }
  const { written, shown } = await open(settling, trip, { main, tables, lookups })
  expect(shown()).not.toContain('platform_div')
  expect(await written()).toEqual([{ id: 'main', reviewer: 'me' }])
})

it('after a return, neither takes off transport nor counts days as before the correction', async () => {
  let applicantProfile: () => unknown = fail
  const { formData, submit } = await open(settling, [{ attendinfo: clocked, feesnjt: '80', feezs: '200' }], {
    main: { pthjamount: '5', zsday: '3', cqday: '4' },
    lookups: { applicantProfile: () => applicantProfile(), lodgingDays: fail, mealDays: fail },
    endpoints: { getFlowApproveRecords: () => ({ records: [{ foperateid: 'other', logtypename: '退回' }] }) },
  })
  expect(await submit()).toBe(false)
  applicantProfile = () => [{ usertype: typeA, rankid: rank('ef') }]
  await submit()
  expect([await submit(), formData]).toMatchObject([true, { pthjamount: '50', zsday: '1', cqday: '0' }])
})

it('names the place of each day, and shortens its booking', async () => {
  const places = {
    '日 时 福建省福州市鼓楼区': '福州',
    '日 时 上海市浦东新区': '上海',
    '日 时 广西壮族自治区南宁市': '广西',
    '日 时 黑龙江省哈尔滨市': '黑龙',
    '日 时 福建省泉州': '福建',
    '日 时 香港九龙': '香港',
    '日 时': '无地址',
    无考勤: '无考勤',
    '': '',
  }
  const days = Object.keys(places).map((attendinfo, n) => ({ day: n + 1, attendinfo, platformdetail: ['12345678', '123456789'][n] }))
  const rows: Record<string, string>[] = (await open(older, days)).formData.uf_feereimb2
  expect(rows.map(day => day.attenditem)).toEqual(Object.values(places))
  expect(rows.slice(0, 3).map(day => day.platformdetail_name)).toEqual(['12345678', '12345678...', ''])
})

const known = '按照制度，原则上住宿不得超十天，请审批是否给予通过。如果同意，请继续提交，不同意，请点击退回'
const late = '申请人在申请时住宿未超过十天，由于系统更新延迟，住宿现已超过十天'
const firstClass = '当前职级不可报销一等座'
it.each<[string, number, object, string[]]>([
  ['ten nights', 10, {}, []],
  ['eleven, with a remark', 11, {}, [known]],
  ['eleven, without one', 11, { logRemarks: () => [{ remark: null }, { remark: '同意' }] }, [late]],
  ['eleven, of other staff', 11, { juniorOfType: () => [] }, []],
  ['eleven, without a log', 11, { logRemarks: fail }, []],
  ['a rank of the second class', 1, { rankOrder: () => 50 }, [firstClass, firstClass]],
])('warns, and blocks nothing: %s', async (_, nights, own, warnings) => {
  const days = [...Array.from({ length: nights }, () => ({ feezs: '200' })), { feezs: '0' }]
  const lookups = { juniorOfType: () => [{ objno: '1' }], logRemarks: () => [{ remark: '驻场' }], rankOrder: () => '40', ...own }
  const uf_bxfpqd = stored([{ seat: '一等座' }, { seat: '二等座' }, { seat: '一等座' }])
  const { said, submit } = await open(settling, days, { tables: { uf_bxfpqd }, lookups })
  expect([await submit(), said]).toEqual([true, warnings])
})
