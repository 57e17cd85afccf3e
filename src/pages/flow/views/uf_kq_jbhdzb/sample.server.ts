import { inDays, type Sample } from '@gateway/sample'
import { personId } from '@gateway/tables/company'
import { closedDay } from '../shared/filingDeadline.server'

const restDay = '8a8acee27eddc1e8017ee288b15d0081'
const [mixer, filler, absent] = [personId(41), personId(42), personId(43)]
const today = inDays(0)
const span = (day: string, from = '18:30', to = '21:30') => ({ beintime: `${day} ${from}`, endtime: `${day} ${to}` })
const evening = (reqman: string, day = today) => ({ reqman, ktart: 'workday', ...span(day), jbsc1: 3, zbanc: '', seclevel: 30 })
const worked = (...rows: ReturnType<typeof evening>[]) => ({ uf_kq_jbhdzib: rows })
const record = (reqman: string, flag: string, flowno: string) => ({
  requestid: flowno,
  flowno,
  flag,
  reqman,
  begindate: `${today} 08:30`,
  enddate: `${inDays(1)} 18:00`,
})

export const sample: Sample = {
  main: { seclevel: 30, reason: '外墙漆订单集中交付，制漆车间加班赶产' },
  tables: worked(evening(mixer), evening(filler)),
  layouts: {
    // Ten hours, of which eight count.
    approval: {
      tables: worked(
        { ...evening(mixer), ktart: restDay, ...span(today, '08:00', '18:00'), jbsc1: 10 },
        { ...evening(filler), ktart: restDay },
      ),
    },
  },
  refused: {
    verification: { tables: worked(evening(mixer, closedDay)) },
    approval: { tables: worked(evening(absent)) },
  },
  choices: { 'uf_kq_jbhdzib.ktart': { workday: '工作日加班', [restDay]: '休息日加班' } },
  others: { v_kqsjhz: [record(absent, '请假', 'QJ20260412'), record(mixer, '出差', 'CC20260377')] },
}
