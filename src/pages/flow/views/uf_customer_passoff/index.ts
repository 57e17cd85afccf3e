import { assumed, defineForm, field, minLength, onAnyFailure, onRefusalOnly, type PageOf } from '@/flow'
import type * as lookups from './lookups.server'

const passOff = defineForm('uf_customer_passoff', {
  dept: field.department('申请部门'),
  customername: field.customer('客户名称'),
  gamount: field.money('预计金额'),
  expectdate: field.date('预计日期'),
  sq: field.longText('省区经理评估意见'),
  uf_retercustomer_sub: field.table('保留客户', assumed({ customername: field.customer('客户名称'), remark: field.text('备注') })),
})
  .outline()
  .asks<typeof lookups>()
type Page = PageOf<typeof passOff>

const retainingDepartments = ['402883253280f3db0132811655c3000a', '402883253280f3db01328114ab5f0006']

/** Without any reply about the customer's own department, the retained customers stay in sight. */
async function showRetained({ formData, value, show }: Page) {
  const own = await onAnyFailure<string | undefined>(onRefusalOnly(value.customerDepartment(formData.customername), ''), undefined)
  if (own === undefined) return
  const retains = [formData.dept, own].some(department => retainingDepartments.includes(department))
  show(['uf_retercustomer_sub', 'gamount', 'expectdate'], retains)
}

/** Ends the business with a dealer. */
export default passOff
  .workflow('8a8ad0a03b41781f013b45fc50660559', '经销商销户申请')
  .workflow('8a8ad0a03cf66435013cf7a6cfc00947', '客户销户申请')
  .layouts({
    '*': { doAfterGetData: showRetained },
    '8a8acee276dc68b70176ec83d73840a7': {},
    '8a8acee27a9f784c017aa30b31f6596b': { edit: ['sq'], submitBefore: minLength('sq', 50, ' 省区经理评估意见字数不能少于50个字！') },
    '8a8acee276dc68b70176ec8396cb405a': {},
    '8a8acee27a9f784c017aa30b793059b9': {},
    '8a8ad0943fec7f3e01400b919cc73cc7': {},
    '8a8ad0943fec7f3e01400ba5ea693ce7': {},
    '8a8ad0943fec7f3e01400ba67f653d27': {},
    '8a8ad09453086b5701532179319d4460': {},
    '8a8ad09453086b570153217c51c94486': {},
    '8a8ad09453086b570153217dee0444ac': {},
    '8a8ad09453086b570153218c491145d4': {},
    '8a8ad0a03b41781f013b46ab0f530cd1': {},
    '8a8ad0a03b41781f013b46ab42b70ce8': {},
  })
