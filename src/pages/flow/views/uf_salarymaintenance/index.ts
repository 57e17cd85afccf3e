import { defineForm, field } from '@/flow'

/** Changes what is recorded of somebody's salary. */
export default defineForm('uf_salarymaintenance', {})
  .outline({ staffname: field.person('员工'), amount: field.money('薪资金额') })
  .workflow('8a8ad09d3fd56eba013fe17180e9335e', '薪资维护')
