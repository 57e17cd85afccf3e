import { defineForm, field } from '@/flow'

/** An announcement that is to be disclosed. */
export default defineForm('uf_xinxipilu', {
  ggbt: field.text('公告标题'),
  nplrq: field.date('拟披露日期'),
  sqr: field.person('申请人'),
  sqrq: field.date('申请日期'),
  sqbm: field.department('申请部门'),
  shenpiren: field.people('审批人'),
  remark: field.richText('备注说明'),
  fujian: field.files('附件'),
}).workflow('8a8ad0de5fbdff78015ffc5fa46d43ea', '信息披露审批流程', {
  '8a8ad0de5fbdff78015ffc3309592797': {},
  '8a8ad0de5fbdff78015ffc33d2942903': {},
})
