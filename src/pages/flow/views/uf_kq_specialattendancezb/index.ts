import { assumed, defineForm, field } from '@/flow'
import { filingDeadline } from '../shared/filingDeadline'
import type * as lookups from './lookups.server'

/** Attendance that the clock did not take, with a row for each day. */
export default defineForm('uf_kq_specialattendancezb', {
  uf_kq_specialattendancezib: field.table('考勤明细', {
    bkrq: field.date('补卡日期'),
    ...assumed({ qdsj: field.time('签到时间'), qtsj: field.time('签退时间') }),
  }),
})
  .outline()
  .asks<typeof lookups>()
  .workflow('8a8ad0a03951530a01396ab908152804', '特殊考勤申请', {
    any: {},
    'filing-deadline': {
      task: '提交时检查是否超过补报期限',
      submitBefore(page) {
        const dates = page.rows('uf_kq_specialattendancezib').map(row => row.bkrq)
        return filingDeadline(page, dates, { demand: '前发起并审核完上个月考勤流程！', told: 'each' })
      },
    },
  })
