import { assumed, defineForm, field, type PageOf, plus, showBy } from '@/flow'
import { filingDeadline } from '../shared/filingDeadline'
import type * as lookups from './lookups.server'

/** Rules write these as texts such as 2天4时, which must not reach their columns. */
const duration = (label: string) => field.text(label, { saved: false })

const leave = defineForm('uf_kq_leave', {
  reqman: field.person('申请人'),
  qjlx: field.select('请假类型'),
  reqaddress: field.text('前往地点'),
  relationship: field.text('亲属关系'),
  relation: field.text('亲属姓名'),
  reppregnant: field.request('怀孕报备'),
  sjqjts: field.number('请假天数'),
  sjqjss: field.number('请假小时数'),
  sjqjzsj: duration('请假总时长'),
  kxts: duration('可休天数'),
  kxxss: field.number('可休小时数'),
  yxts: duration('已休天数'),
  yxxss: field.number('已休小时数'),
  syts: duration('剩余天数'),
  syxss: field.number('剩余小时数'),
  uf__kq_leave_zib: field.table('请假明细', { qjkssj: field.dateTime('开始时间'), ...assumed({ qjjssj: field.dateTime('结束时间') }) }),
})
  .outline()
  .asks<typeof lookups>()
type Page = PageOf<typeof leave>

/** This workflow sums up the balances and keeps the deadline at every node. */
const leaveRequest = '8a8ad0a03975991a0139759fc3a20002'

const showExtraFields = showBy('qjlx', {
  '402880982773f2390127743da22200ae': ['reqaddress', 'relationship', 'relation'],
  '402880982773f2390127743da22200ad': 'reqaddress',
  '402880982773f2390127743da22200af': 'reppregnant',
})

const balances = [
  ['kxts', 'kxxss'],
  ['yxts', 'yxxss'],
  ['syts', 'syxss'],
] as const

function writeDurations({ formData, originalFormData: stored, workflowid, show, label }: Page) {
  formData.sjqjzsj = `${formData.sjqjts}天${formData.sjqjss}时`
  if (workflowid !== leaveRequest) return
  for (const [days, hours] of balances) {
    formData[days] = `${plus(stored[days])}天${plus(stored[hours])}时`
    show(hours, false)
  }
  label({ kxts: '可休时长', yxts: '已休时长', syts: '剩余时长' })
}

function inTime(page: Page) {
  const dates = page.rows('uf__kq_leave_zib').map(row => row.qjkssj)
  return filingDeadline(page, dates, { demand: '下班前发起并审核完成上个月考勤流程！', told: 'each' })
}
const plain = { submitBefore: (page: Page) => page.workflowid === leaveRequest && inTime(page) }

/** An employee's leave, with a row for each period. */
export default leave
  .workflow(leaveRequest, '请假申请')
  .workflow('8a8ad0a039765e14013990b1498f296c', '请假审批')
  .layouts({
    '*': { hide: ['sjqjts', 'sjqjss'], doAfterGetData: [showExtraFields, writeDurations] },
    '8a8ad09d3b1e0810013b282d63020c6f': plain,
    '8a8ad0a039765e14013990a9c473293d': plain,
    '8a8ad0a039765e14013990aa4442294e': plain,
    '8a8ad0de5ecd27ee015efff4148d3e86': plain,
    '8a8ad09d3b1e0810013b284149060d15': { submitBefore: inTime },
    '8a8ad09d3b1e0810013b284406a90d3c': { submitBefore: inTime },
  })
