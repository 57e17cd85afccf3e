import { defineForm, field } from '@/flow'

/** Checks the tasks that the minutes of meetings gave out. */
export default defineForm('uf_meet_check_main', {
  flowno: field.text('流程编号'),
  applydate: field.date('申请日期'),
  applyman: field.person('创建人'),
  uf_meet_check_sub: field.table('会议纪要任务单检核-子表', {
    subno: field.text('序号', { numbered: true }),
    meetingno: field.record('会议纪要编号', '8a8acee27acc8c44017acce78eec1043'),
    meetname: field.text('会议纪要标题'),
    taskname: field.text('任务主题'),
    taskcontent: field.longText('任务内容'),
    principal: field.person('责任人'),
    ccman: field.people('支持人'),
    planend: field.date('计划完成日期'),
    currentnode: field.record('任务单当前节点', 'C48B871B2F084A7684CD258E85397381'),
  }),
}).workflow('8a8acee27acc8c44017acd11749c3063', '会议纪要任务单检核流程', {
  '8a8acee27acc8c44017acd0fd8f62fc5': {},
  '8a8acee27acc8c44017acd0f13772e61': {},
})
