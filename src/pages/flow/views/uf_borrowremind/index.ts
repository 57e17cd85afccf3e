import { defineForm, field } from '@/flow'

/** Reminds of a borrowing that was paid out, and of the day by which it is due. */
export default defineForm('uf_borrowremind', {
  applier: field.person('借款人'),
  applydate: field.date('借款日期'),
  borrowmoney: field.money('借款金额'),
  flowno: field.text('借款单号'),
  paydate: field.date('付款日期'),
  limitdate: field.date('还款期限'),
}).workflow('8a8ad0944c016be2014c10c8a0ac1260', '借款提醒（付款后）', {
  '8a8ad0944c016be2014c10c785ca1212': {},
  '8a8ad0944c016be2014c10c72367120b': {},
})
