import { defineForm, field } from '@/flow'

/** Reminds of records borrowed from the finance archive. */
export default defineForm('uf_cwdajytx', {
  flowno: field.text('流程编号'),
  exetime: field.dateTime('触发时间'),
  erflowname: field.select('提醒流程名称', '8a8ad09446a2db9a0146b17bae044552'),
  topeople: field.people('知会人'),
  content: field.longText('通知内容'),
  completestatus: field.longText('完成情况'),
}).workflow('8a8acee27b9d9770017b9ee8847f018d', '财务档案借阅提醒', {
  '8a8acee27b9d9770017b9ef117a701ef': {},
  '8a8acee27b9d9770017b9ef38f550201': { edit: ['completestatus!'] },
})
