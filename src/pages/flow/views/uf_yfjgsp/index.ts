import { defineForm, field } from '@/flow'

/** Approves a freight price. */
export default defineForm('uf_yfjgsp', {
  biaoti: field.text('标题'),
  flowno: field.text('编号'),
  reqman: field.person('申请人'),
  reqdept: field.department('所属部门'),
  stations: field.text('岗位名称'),
  reqdate: field.date('申请时间'),
  spsx: field.select('审批类型', '8a8ad0f85e995839015e9dea62774197'),
  notification: field.people('知会对象'),
  fees: field.money('涉及费用'),
  saledept: field.department('所属事业部'),
  factory: field.select('工厂', '8a8acee2761515fc01761704c06d6ada'),
  neirong: field.richText('内容及说明'),
  fujian: field.files('附件'),
}).workflow('8a8ad0f85e995839015e9df971f441ea', '运费价格审批', {
  '8a8ad0f85e995839015e9df7242d41bb': {},
  '8a8ad0f85e995839015e9df7626f41c5': {},
})
