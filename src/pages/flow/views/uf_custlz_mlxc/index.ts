import { assumed, defineForm, field, isNo, keysOf, onAnyFailure, type PageOf } from '@/flow'
import { pickers } from '../shared/ids'
import type * as lookups from './lookups.server'

const confirmed = '8a8acee27cdbb9f4017cdf7dd39270b2'

const handedOver = assumed({
  jsrcheck1: field.yesNo('交接内容1'),
  jsrcheck2: field.yesNo('交接内容2'),
  jsrcheck3: field.yesNo('交接内容3'),
  jsrcheck4: field.yesNo('交接内容4'),
  jsrcheck5: field.yesNo('交接内容5'),
  jsrcheck6: field.yesNo('交接内容6'),
  jsrcheck7: field.yesNo('交接内容7'),
  jsrcheck8: field.yesNo('交接内容8'),
  jsrcheck9: field.yesNo('交接内容9'),
  jsrflag: field.checks('接收人确认', { [confirmed]: '确认以上交接事项无误' }),
})
const receipt = keysOf(handedOver)

const leaving = defineForm('uf_custlz_mlxc', {
  sqdh: field.text('申请单号'),
  sqr: field.person('申请人'),
  sqrq: field.date('申请日期'),
  ssqy: field.department('所属区域'),
  sqbm: field.department('申请部门'),
  khjl: field.record('客户经理', '8a8ad0f867d9b20c0167e8e781816b64'),
  khmc: field.record('客户名称', '8a8ad0a03a85e54c013a8692947c0afb'),
  khbh: field.text('客户编号'),
  xsjl: field.record('销售经理', pickers.staff),
  sq: field.department('省区'),
  khzt: field.select('客户经理', '8a8ad0f86025ecf601602a695b08551d'),
  lzrq: field.date('离职日期'),
  lzyy: field.longText('离职原因'),
  ...handedOver,
  ...assumed({ uf_cust_change_item: field.table('客户变更明细', { linkarrears: field.request('关联欠款客户交接') }) }),
}).asks<typeof lookups>()
type Page = PageOf<typeof leaving>

/** Only an answer of no refuses; an item left unanswered passes. */
function checkReceipt({ formData, refuseIf }: Page) {
  const denied = (item: 1 | 2 | 3 | 4 | 5 | 6 | 7 | 8 | 9) => isNo(formData[`jsrcheck${item}`])
  refuseIf(formData.jsrflag !== confirmed, '请点击确认以上交接事项无误后,再提交流程')
  refuseIf(denied(1) && denied(2), '交接内容1和2续至少一项为是,否则不能提交流程!')
  refuseIf(denied(3) && denied(4), '交接内容3和4续至少一项为是,否则不能提交流程!')
  refuseIf(([5, 6, 7, 8, 9] as const).some(denied), '交接内容5,6,7,8,9需全部为是,否则不能提交流程!')
}

async function checkArrears({ rows, find, refuseIf }: Page) {
  const linked = rows('uf_cust_change_item').flatMap(({ linkarrears }) => linkarrears || [])
  if (!linked.length) return
  const unfinished = await onAnyFailure(find.unfinishedArrears(linked), [])
  refuseIf(unfinished.length > 0, '请督促原区域经理完成欠款客户交接流程后,再提交本流程!')
}

const review = { hide: [...receipt, 'uf_cust_change_item'] as const }

/** A customer manager leaves, and what he looked after is handed over. */
export default leaving.workflow('8a8ad0f867d9b20c0167e8f5621b6b8e', '客户经理离职流程', {
  '8a8ad0f867d9b20c0167e8fa93856bca': review,
  '8a8ad0f867d9b20c0167e8fb6fa06be1': review,
  '8a8ad0f867d9b20c0167e8f92f6b6b92': review,
  'receiver-confirms': { hide: ['uf_cust_change_item'], edit: receipt, submitBefore: checkReceipt },
  'arrears-first': { hide: receipt, submitBefore: checkArrears },
})
