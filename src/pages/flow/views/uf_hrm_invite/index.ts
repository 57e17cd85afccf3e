import { defineForm, field } from '@/flow'

/** Asks for staff for a post that has a vacancy. */
export default defineForm('uf_hrm_invite', {
  ititle: field.text('标题'),
  needjob: field.post('需求岗位'),
  neednum: field.integer('需求人数'),
  reqdept: field.department('需求部门'),
  arrivedate: field.date('期望到岗日期'),
  reason: field.longText('申请原因'),
  injob: field.text('在编人数'),
  notjob: field.text('缺编人数'),
  reqman: field.person('申请人'),
  reqdate: field.date('申请日期'),
  applydept: field.department('申请部门'),
  applydept2: field.department('申请二级部门'),
  jobmemo: field.longText('需求岗位工作职责'),
  needcertif: field.longText('需求人员任职资格'),
  addfile: field.files('附件'),
}).workflow('8a8ad0a03975991a013975ac4b840042', '招聘申请流程', {
  '*': { submitBefore: ({ formData, refuseIf }) => refuseIf(Number(formData.notjob) < 1, '该岗位缺编,请先进行用人计划申请!') },
  '8a8ad0a03975991a013975ad29900070': {},
  '8a8ad0a03975991a013975ad8fbc008c': {},
})
