import { defineForm, field } from '@/flow'
import { recordBookingTasks } from '../shared/bookingTasks'
import type * as lookups from './lookups.server'

/** A trainer's trips of one month, day by day. */
export default defineForm('uf_monthts', {
  title: field.text('标题'),
  flowno: field.text('单号'),
  creater: field.person('填报人'),
  applydate: field.date('填报日期'),
  station: field.post('岗位'),
  applydept: field.department('所属部门'),
  applydept2: field.department('二级部门'),
  belongmonth: field.date('所属月份'),
  regionaler: field.people('大区总监'),
  remark: field.longText('说明'),
  uf_monthts_sub: field.table('月度培训行程表', {
    pid: field.text('序号'),
    tripdate: field.date('日期'),
    week: field.text('星期几'),
    place: field.longText('工作地点'),
    workplan: field.longText('工作计划'),
  }),
})
  .asks<typeof lookups>()
  .workflow('8a8ad099601539cf01603950a0945910', '月度培训行程计划表', {
    '8a8ad099601539cf01603950391058fe': {},
    'booking-tasks': {
      task: '提交后生成预订任务',
      submitBefore: recordBookingTasks('xcjh', ['fj', 'hotel'], ['xc', 'hotel'], ['didi', 'car']),
      elsewhere: { addBookingTask: '已交给差旅平台的预订任务' },
    },
  })
