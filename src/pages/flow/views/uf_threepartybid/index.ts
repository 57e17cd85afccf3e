import { defineForm, field } from '@/flow'

/** A bid made together with a customer and a third company. */
export default defineForm('uf_threepartybid', {})
  .outline({ project: field.text('投标项目'), threepartyname: field.text('第三方名称') })
  .workflow('8a8ad09443567fd201436b98a3851b28', '三方投标申请', {
    '8a8acee27084a1e1017085abbb7f18a8': {},
    '8a8acee27084a1e1017085ac0b6c18be': {},
    '8a8ad09443567fd201436b91617d1af0': {},
    '8a8ad09443567fd201436b92785c1b06': {},
    '8a8ad09443567fd201436b92cd131b11': {},
  })
