import { defineForm, field } from '@/flow'

/** Asks all staff to forward an article that has been published. */
export default defineForm('uf_wxzfrw', {
  flowno: field.text('流程单号'),
  title: field.text('标题'),
  reqdate: field.date('申请日期'),
  reqman: field.person('申请人'),
  reqdept: field.department('申请部门'),
  reqdept2: field.department('二级部门'),
  rwlevel: field.select('任务等级', '8a8acee27cfe10c6017cfe1c244805d3'),
  rwtype: field.select('任务类型', '8a8acee27cfe10c6017cfe1c65f005d4'),
  wzyfbqd: field.text('文章已发布渠道'),
  wzyfblj: field.text('文章已发布链接'),
  relateflow: field.record('相关流程', '8a8acee27cfe10c6017cfe252fc108be'),
  content: field.richText('全员转发内容'),
  fujian: field.files('附件'),
  sqfbtate: field.date('申请任务发布日期'),
  jhfbpq: field.select('计划任务发布排期', '8a8acee27cfe10c6017cfe1f81ee06b9'),
  jyfbdate: field.date('建议发布日期'),
}).workflow('8a8acee27cf9ad25017cfd7cd2ea348c', '微信文章全员转发任务申请', { '8a8acee27cf9ad25017cfd7ffa193589': {} })
