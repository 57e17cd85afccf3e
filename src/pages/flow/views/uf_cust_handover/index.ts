import { assumed, defineForm, field, isNo, keysOf, onRefusalOnly, type PageOf } from '@/flow'
import type * as lookups from './lookups.server'

const confirmed = '8a8acee27cdbb9f4017cdf7dd39270b2'

const handedOver = {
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
}
const receipt = keysOf(handedOver)

// The names of table and workflow stand in for the server's, which we don't know yet.
const handOver = defineForm('uf_cust_handover', {
  ...handedOver,
  uf_cust_change_item: field.table('客户变更明细', {
    ...assumed({ custname: field.customer('客户名称') }),
    linkarrears: field.request('关联欠款客户交接'),
  }),
})
  .outline()
  .asks<typeof lookups>()
type Page = PageOf<typeof handOver>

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
  const unfinished = await onRefusalOnly(find.unfinishedArrears(linked), [])
  refuseIf(unfinished.length > 0, '请督促原区域经理完成欠款客户交接流程后,再提交本流程!')
}

/** Customers pass to somebody else, who confirms what he received; those in arrears go first. */
export default handOver.workflow('customer-hand-over', '客户交接', {
  'receiver-confirms': { hide: ['uf_cust_change_item'], edit: receipt, submitBefore: checkReceipt },
  'arrears-first': { hide: receipt, submitBefore: checkArrears },
})
