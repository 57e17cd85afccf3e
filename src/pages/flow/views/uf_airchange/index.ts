import { assumed, beside, defineForm, field, showWhen } from '@/flow'
import { recordBookingTasks } from '../shared/bookingTasks'
import type * as lookups from './lookups.server'

const discounted = '8a8acee27b90d6ee017b948137e076f7'
const employee = '8a8acee27b90d6ee017b94826a6c76fc'

const watchPassengertype = showWhen(
  'passengertype',
  employee,
  ['airman', 'uf_airchangezib.airman'],
  ['outsideman', 'uf_airchangezib.partors'],
)

/** Changes air tickets; the travel platforms are told of it. */
export default defineForm('uf_airchange', {
  flowno: field.text('单号'),
  tickettype: field.select('机票类型'),
  discount: field.text('标准折扣'),
  applydiscount: field.text('申请折扣'),
  passengertype: field.select('乘坐人类型', beside(employee)),
  airman: field.person('乘坐人'),
  outsideman: field.text('外部乘坐人'),
  airdate: field.date('乘机日期'),
  ...assumed({ route: field.text('航程') }),
  relationflow: field.request('关联出差申请单'),
  associatedprocess: field.request('关联探亲假申请'),
  uf_airchangezib: field.table('机票明细', {
    airman: field.person('乘坐人'),
    partors: field.text('外部乘坐人'),
    aircompany: field.text('航空公司'),
    ...assumed({ airdate: field.date('乘机日期'), route: field.text('航程') }),
  }),
})
  .outline()
  .asks<typeof lookups>()
  .workflow('8a8ad0f8661b968a01661f772b99655b', '机票变更申请', {
    '*': { hide: ['uf_airchangezib.aircompany'], doAfterGetData: showWhen('tickettype', discounted, ['discount', 'applydiscount']) },
    'passenger-type': { task: '选择乘坐人类型', edit: ['passengertype'], watchers: { passengertype: watchPassengertype } },
    'booking-tasks': {
      task: '提交后生成订票任务',
      doAfterGetData: watchPassengertype,
      submitBefore: recordBookingTasks('jpbg', ['fj', 'flight'], ['xc', 'flight']),
      elsewhere: { addBookingTask: '已交给差旅平台的预订任务' },
    },
  })
