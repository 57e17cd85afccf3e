import { inDays, type Sample } from '@gateway/sample'
import { closedDay } from '../shared/filingDeadline.server'

const on = (bkrq: string) => ({ uf_kq_specialattendancezib: [{ bkrq, qdsj: '08:30', qtsj: '18:00' }] })

export const sample: Sample = {
  main: { reason: '全天在工地指导真石漆施工，无法打卡' },
  tables: on(inDays(0)),
  refused: { 'filing-deadline': { tables: on(closedDay) } },
}
