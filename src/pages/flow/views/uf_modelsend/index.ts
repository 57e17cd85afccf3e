import { defineForm, field, stampTime } from '@/flow'

/** Has samples sent out. */
export default defineForm('uf_modelsend', { jyrq: field.dateTime('寄样日期') })
  .outline({ samplename: field.text('样品名称'), address: field.text('收件地址') })
  .workflow('8a8acee26deb9d90016dee1c42851e3c', '寄样申请', {
    '8a8acee274b94f790174b9da08fa10cb': { submitBefore: stampTime('jyrq') },
    '8a8acee26dce1328016dddf1597d33bf': {},
    '8a8acee26dce1328016dddf533ce341e': {},
    '8a8acee274b94f790174ba61d5e730f3': {},
    '8a8acee274b94f790174ba64eeb8318a': {},
  })
