import { defineForm, field } from '@/flow'

/** Reports a customer's sales. */
export default defineForm('uf_customer_sales', {})
  .outline({ custname: field.customer('客户名称'), amount: field.money('销售金额') })
  .workflow('8a8ad0de646394d60164695a01e61369', '客户销量申报')
