import { defineForm, field } from '@/flow'

/** The training or exam that follows a new or revised regulation. */
export default defineForm('uf_zdlcpxksrw', {
  flowurl: field.record('制度流程链接', '8a8acee27db7f133017db82866b70aae'),
  title: field.text('制度流程名称'),
  reqdata: field.date('申请日期'),
  lb: field.select('类别', '8a8ad0455eff9eb3015f04dbd0fb79a8'),
  xblx: field.select('修编类型', '8a8ad0455eff9eb3015f04dd8b2d7a48'),
  bh: field.text('编号'),
  bbh: field.text('版本号'),
  pxzrr: field.people('培训责任人'),
  pxdept: field.department('培训责任部门'),
  pxkswcsj: field.date('培训/考试计划完成日期'),
  pxdx: field.text('宣贯培训对象'),
  sjwcsj: field.date('实际完成日期'),
  pxrs: field.integer('培训/考试参与人数', { placeholder: '请输入培训/考试参与人数' }),
  rwnr: field.text('任务内容'),
  wqqk: field.longText('完成情况'),
  fujian1: field.files('附件1：培训数据'),
  fujian2: field.files('附件2：考试数据'),
}).workflow('8a8acee2728e105c01728f9a183a18b9', '制度流程培训/考试任务单', {
  '*': { hide: ['title'] },
  // The report of completion.
  '8a8acee27dc7ce6d017dd5eba22634c0': { edit: ['sjwcsj!', 'pxrs!', 'wqqk!', 'fujian1!', 'fujian2!'] },
  '8a8acee2728e105c01728f99611e189c': {},
})
