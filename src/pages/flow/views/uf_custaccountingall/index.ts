import { defineForm, field } from '@/flow'

/** What customers owe, over all their accounts. Its lines are read-only at every node. */
export default defineForm('uf_custaccountingall', {
  uf_custaccountallslave: field.table('客户账户明细', {
    customerno: field.text('客户编码'),
    customername: field.text('客户名称'),
    dept: field.department('部门'),
    duemoney: field.money('应收金额'),
    overduemoney: field.money('逾期金额'),
    notoverduemoney: field.money('未逾期金额'),
    accounttype: field.select('账户类型'),
  }),
})
  .outline()
  .workflow('8a8acee26d24932c016d3f963e5112bd', '客户总账对账')
