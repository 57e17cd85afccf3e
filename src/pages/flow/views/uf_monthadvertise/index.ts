import { defineForm, field } from '@/flow'

/** The advertising of a month. */
export default defineForm('uf_monthadvertise', {})
  .outline({ address: field.text('投放地点'), amount: field.money('广告费用') })
  .workflow('8a8ad09454dce8830154e0d75e3d0621', '月度广告申请')
