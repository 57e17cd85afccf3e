import { defineForm, field } from '@/flow'

/** Closes a franchise store. */
export default defineForm('uf_closedstore', {})
  .outline({ storename: field.text('门店名称'), custname: field.customer('客户名称'), closedate: field.date('关店日期') })
  .workflow('8a8ad0a03aaf506a013aaf597c3a0bda', '专卖店关店申请')
