import { defineForm, field } from '@/flow'

/** Takes on an intern. */
export default defineForm('uf_sxsrz_zb', {})
  .outline({ xm: field.text('姓名'), zw: field.post('职位'), rgssj: field.date('入公司时间') })
  .workflow('8a8ace5884efaf0a0184f05d556c1964', '实习生入职流程')
