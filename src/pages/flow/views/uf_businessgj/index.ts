import { defineForm, field } from '@/flow'

/** How far a business has come that an employee introduced. */
export default defineForm('uf_businessgj', {
  qyyxtitle: field.text('全员营销标题'),
  takedept: field.department('业务承接部门'),
  applydate: field.date('发起日期'),
  applyman: field.person('发起人'),
  introducer: field.person('介绍人'),
  introducedept: field.department('介绍人部门'),
  qyyxbusiness: field.record('选择全员营销', '8a8acee27b619787017b619bb152004d'),
  businessno: field.text('全员营销承接单号'),
  bmfzr: field.people('介绍人部门负责人'),
  qyyxds: field.people('全员营销大使'),
  manager: field.person('承接部门省区负责人'),
  accordingqk: field.longText('跟进情况'),
  projectstatus: field.select('项目状态', '8a8acee27b52469e017b52d0f3b1108b'),
  reasonxz: field.select('丢单原因', '8a8acee27b9fe999017ba0dcc2835c78'),
}).workflow('8a8acee27b52469e017b52e5838616e6', '全员营销业务跟进流程', { '8a8acee27b52469e017b52dff5e613bc': {} })
