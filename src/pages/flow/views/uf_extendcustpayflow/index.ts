import { defineForm, field, type PageOf } from '@/flow'

const extension = defineForm('uf_extendcustpayflow', {
  applier: field.person('申请人'),
  uf_extendcustpay_glb: field.table('逾期客户', {
    custcode: field.text('客户编码'),
    custname: field.text('客户名称'),
    belongdept: field.department('归属事业部'),
    yqje: field.money('逾期金额'),
    dygy: field.person('责任人'),
    gsdq: field.text('归属大区'),
    hksj: field.date('计划还款时间'),
    hkjh: field.longText('还款计划'),
    remark: field.longText('备注'),
  }),
}).outline()

/** The customers are for whoever answers for all of them, the earlier opinions for the applicant. */
function restrict({ formData, rows, userInfo, show, hideHistory }: PageOf<typeof extension>) {
  const answersForAll = rows('uf_extendcustpay_glb').every(({ dygy }) => dygy === userInfo.id)
  show('uf_extendcustpay_glb', answersForAll)
  if (formData.applier !== userInfo.id) hideHistory()
}

/** Asks for more time for customers' overdue payments. */
export default extension.workflow('8a8ad09447aec4a60147c94fd69073e7', '客户延期付款申请', {
  '*': { hide: ['uf_extendcustpay_glb'], doAfterGetData: restrict },
  '8a8acee27d702891017d703249720080': {},
  '8a8acee27d702891017d7035350900b2': {},
  '8a8acee27d74c44c017d9e468bdd759d': {},
  '8a8acee27d74c44c017d9e4e462175bd': {},
  '8a8acee27d74c44c017d9e569b1e765c': {},
})
