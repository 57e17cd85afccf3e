import { defineForm, field } from '@/flow'

/** One change to the company's IT systems, with who carries it out and who verifies it. */
export default defineForm('uf_requirement', {
  flowno: field.text('流程单号'),
  title: field.text('标题'),
  reqman: field.person('申请人'),
  reqdate: field.date('申请日期'),
  reqdept: field.department('申请部门'),
  dept2: field.department('二级部门'),
  category: field.select('变更类别', '8a8ad0de6628dc2c016672df54193c49'),
  signer: field.people('产品经理及其他会签人'),
  executor: field.people('执行人'),
  identifier: field.people('验证人'),
  reason: field.longText('原因描述'),
  yxysms: field.longText('影响因素描述'),
  xgzxfa: field.files('相关执行方案'),
  fj: field.files('附件'),
}).workflow('8a8ad0de6628dc2c0166730a76203d63', 'IT变更需求管理流程', {
  '8a8ad0de6628dc2c016672fd2d803cdf': {},
  '8a8ad0de6628dc2c016672fddcfe3cee': {},
})
