import { defineForm, field } from '@/flow'
import { approvalType } from '../shared/documents'

/** An application for anything that has no form of its own. */
export default defineForm('uf_sqspd', {
  biaoti: field.text('标题'),
  reqman: field.person('申请人'),
  stations: field.text('岗位名称'),
  reqdept: field.department('所属部门'),
  reqdate: field.date('申请时间'),
  spsx: approvalType,
  shenpiren: field.people('审批人'),
  notification: field.people('知会对象'),
  neirong: field.richText('内容及说明'),
  fujian: field.files('附件'),
}).workflow('8a8ad09d3b1e0810013b25c7273d56a7', '申请审批单流程', {
  '*': { hide: ['notification'] },
  '8a8ad09d3b1e0810013b25e134215af0': {},
  '8a8ad09d3f02f124013f04e4f79a1354': {},
})
