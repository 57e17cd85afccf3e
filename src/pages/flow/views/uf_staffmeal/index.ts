import { defineForm, field } from '@/flow'

/** Orders meals for staff. */
export default defineForm('uf_staffmeal', {})
  .outline({ mealdate: field.date('用餐日期'), peoplenum: field.integer('用餐人数') })
  .workflow('8a8ad094436d1fda014375fc7df31146', '员工用餐申请')
