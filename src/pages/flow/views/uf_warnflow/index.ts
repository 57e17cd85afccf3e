import { defineForm, field } from '@/flow'

const yesOrNo = '8a8ad09446a2db9a0146b17729d41aff'

/** A warning about abnormal data, or the reminder of a task from the minutes of a meeting. */
export default defineForm('uf_warnflow', {
  flowno: field.text('流程编号'),
  erflowno: field.text('提醒单号'),
  erflowname: field.select('提醒名称', '8a8ad09446a2db9a0146b17bae044552'),
  topeople: field.people('知会人 '),
  content: field.longText('通知内容'),
  opinion: field.longText('处理意见 '),
  exetime: field.dateTime('触发时间'),
  isexecete: field.select('是否处理', yesOrNo),
  isnotice: field.select('是否通知', yesOrNo),
})
  .workflow('8a8ad09446a2db9a0146b1bd786c4bff', '异常数据预警流程', {
    '*': { hide: ['isexecete', 'isnotice'] },
    '8a8ad09446a2db9a0146b1ba7ea54bbd': { edit: ['opinion'] },
    '8a8ad09446a2db9a0146b1ba01954bae': {},
  })
  .workflow('8a8acee27ac1801b017ac1d36b9b139c', '会议纪要任务单提醒流程', {
    '*': {
      show: ['flowno', 'exetime', 'erflowname', 'topeople', 'content', 'opinion'],
      label: { flowno: '提醒单号', exetime: '提醒时间', topeople: '提醒责任人', opinion: '完成情况' },
    },
    '8a8acee27ac20aae017ac26c800d045b': { edit: ['opinion!'] },
    '8a8acee27ac20aae017ac2704af306f1': {},
  })
