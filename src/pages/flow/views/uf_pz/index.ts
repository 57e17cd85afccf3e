import { defineForm, field } from '@/flow'

/** Asks for an accounting voucher to be booked. */
export default defineForm('uf_pz', {})
  .outline({ company: field.text('公司名称'), amount: field.money('凭证金额') })
  .workflow('8a8acee2816d175301817fdacde33ef8', '凭证申请', {
    '8a8acee2816d175301817fe4890e40e4': {},
    '8a8acee2816d175301817fe678ab410b': {},
    '8a8acee2816d175301817fe6db9c411e': {},
    '8a8acee2816d175301817fe80bb84207': {},
    '8a8acee2816d175301817fe86e5b426b': {},
    '8a8acee2816d175301817fe8c586427e': {},
    '8a8acee2816d175301817ffc6fb34797': {},
  })
