import { defineForm, field } from '@/flow'

/** What is recorded of a customer who joins. */
export default defineForm('uf_cust_entry_info', { szdq: field.select('所在地区') })
  .outline({ custname: field.customer('客户名称') })
  .workflow('8a8ad09563a511600163aff38bc32b7b', '客户准入信息登记')
