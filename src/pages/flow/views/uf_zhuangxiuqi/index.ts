import { defineForm, field } from '@/flow'

/** The time in which a store is decorated. */
export default defineForm('uf_zhuangxiuqi', {})
  .outline({ storename: field.text('门店名称'), begindate: field.date('开始日期'), enddate: field.date('结束日期') })
  .workflow('8a8acee278007fb40178015e11b4684f', '门店装修期申请')
