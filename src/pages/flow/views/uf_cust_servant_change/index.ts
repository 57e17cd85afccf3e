import { defineForm, field } from '@/flow'

/** Changes who serves a customer. */
export default defineForm('uf_cust_servant_change', {})
  .outline({ custname: field.customer('客户名称') })
  .workflow('8a8ad094473d732b01474241b5050939', '客户服务人员变更')
