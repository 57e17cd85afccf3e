import { defineForm, field } from '@/flow'

/** Reminds of receivables and payables that could be offset. */
export default defineForm('uf_warnrecepay', {
  flowno: field.text('提醒编号'),
  warndate: field.text('提醒时间'),
  warncontent: field.longText('提醒内容'),
  formno: field.text('审批单'),
}).workflow('8a8ad0204b76e1b7014bed232e8b3d8f', '应收应付账款互抵提醒', {
  '8a8ad0204b76e1b7014bed12b5c82165': {},
})
