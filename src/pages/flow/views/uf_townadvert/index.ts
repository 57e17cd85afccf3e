import { defineForm, field } from '@/flow'

/** Advertising in small towns. */
export default defineForm('uf_townadvert', {})
  .outline({ address: field.text('投放地点'), amount: field.money('广告费用') })
  .workflow('8a8ad094543cce3201545ce60ee14a35', '乡镇广告申请')
