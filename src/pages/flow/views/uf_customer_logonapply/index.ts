import { defineForm, field } from '@/flow'

/** Asks for the account with which a customer signs in. */
export default defineForm('uf_customer_logonapply', {
  applyid: field.text('申请编号'),
  applyman: field.person('申请人'),
  applydept: field.department('申请部门'),
  applydate: field.date('申请日期'),
  applytype: field.select('申请类型', '8a8ad0a03b46cffe013b472d7836000a'),
  customername: field.record('客户名称', '8a8ad09441016853014105514e4237e5'),
  belongtoarea: field.text('所属省区'),
  applyreasoon: field.longText('申请理由'),
  remark: field.longText('备注'),
  carryout: field.longText('执行情况'),
  attachfile: field.files('附件'),
}).workflow('8a8ad0a03b46cffe013b4af48d070123', '登陆帐号申请', {
  '8a8ad0a03b5f8299013b5fc07aa700a3': {},
  '8a8ad0a03b5f8299013b5fc27c2400f1': {},
})
