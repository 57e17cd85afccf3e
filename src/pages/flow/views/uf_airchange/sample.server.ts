import { inDays, type Sample } from '@gateway/sample'
import { personId } from '@gateway/tables/company'
import { taskTable } from '../shared/bookingTasks.server'

const discounted = '8a8acee27b90d6ee017b948137e076f7'
const flight = { airman: personId(12), airdate: inDays(2), route: '上海虹桥—成都天府' }

export const sample: Sample = {
  main: {
    ...flight,
    applier: flight.airman,
    outsideman: '周明远',
    associatedprocess: '',
    discount: '6折',
    applydiscount: '8.5折',
    reason: '客户的涂装验收提前，需改乘早班机',
  },
  tables: { uf_airchangezib: [{ partors: '周明远', aircompany: '东方航空', ...flight }] },
  layouts: { 'booking-tasks': { main: { tickettype: discounted } } },
  choices: {
    tickettype: { rebooked: '改签或退票', [discounted]: '超折扣机票' },
    passengertype: { '8a8acee27b90d6ee017b94826a6c76fc': '员工', outsider: '外部人员' },
  },
  others: taskTable,
}
