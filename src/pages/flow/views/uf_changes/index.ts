import { defineForm, field } from '@/flow'

/** A change that a department or workshop proposes, with its risks; three offices each give their opinion. */
export default defineForm('uf_changes', {
  serialnumber: field.text('编号'),
  changename: field.text('变更名称'),
  depart: field.department('部门（车间)'),
  applicant: field.person('申请人'),
  position: field.post('职务'),
  datetime: field.date('日期'),
  instructions: field.longText('说明依据'),
  measures: field.longText('风险措施'),
  workshopop: field.longText('车间意见'),
  departop: field.longText('部门意见'),
  huanop: field.longText('环安部意见'),
}).workflow('8a8ad0944a0e349b014a2d155d4d3676', '恒澜达变更申请表', {
  '8a8ad0944a0e349b014a2d0df73235ae': {},
  '8a8ad0944a0e349b014a2d0f4d4c3655': { edit: ['workshopop!'] },
  '8a8ad0944a0e349b014a2d0fe0743660': { edit: ['departop!'] },
  '8a8ad0944a0e349b014a2d10884d366b': { edit: ['huanop!'] },
})
