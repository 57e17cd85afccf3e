import { defineForm, field } from '@/flow'

/** Files the insurance of an employee's own car. */
export default defineForm('uf_pricarins', {
  applier: field.person('申请人'),
  enddate: field.date('保险到期日'),
})
  .outline()
  .workflow('8a8ad02058e3833f01591af20ea714b3', '私车保险备案')
