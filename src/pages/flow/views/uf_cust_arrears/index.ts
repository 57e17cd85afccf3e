import { assumed, defineForm, field, isNo, keysOf, type PageOf } from '@/flow'

const confirmed = '8a8acee27cdbb9f4017cdf7dd39270b2'

// That the receiver's confirmation belongs to this form is not confirmed: only its name says so.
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

const handOver = defineForm('uf_cust_arrears', handedOver).outline({
  custname: field.customer('客户名称'),
  arrears: field.money('欠款金额'),
  oldmanager: field.person('原区域经理'),
  newmanager: field.person('新区域经理'),
})
type Page = PageOf<typeof handOver>

/** Only an answer of no refuses; an item left unanswered passes. */
function checkReceipt({ formData, refuseIf }: Page) {
  const denied = (item: 1 | 2 | 3 | 4 | 5 | 6 | 7 | 8 | 9) => isNo(formData[`jsrcheck${item}`])
  refuseIf(formData.jsrflag !== confirmed, '请点击确认以上交接事项无误后,再提交流程')
  refuseIf(denied(1) && denied(2), '交接内容1和2续至少一项为是,否则不能提交流程!')
  refuseIf(denied(3) && denied(4), '交接内容3和4续至少一项为是,否则不能提交流程!')
  refuseIf(([5, 6, 7, 8, 9] as const).some(denied), '交接内容5,6,7,8,9需全部为是,否则不能提交流程!')
}

/** Customers in arrears pass from their former regional manager to a new one, who confirms what he received. */
export default handOver.workflow('8a8acee27cbb16ad017cbb3e76dc0dba', '欠款客户交接流程', {
  any: {},
  'receiver-confirms': { task: '接收人逐项确认交接内容', edit: keysOf(handedOver), submitBefore: checkReceipt },
})
