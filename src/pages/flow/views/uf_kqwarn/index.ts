import { defineForm, field } from '@/flow'

/** Reminds somebody of his attendance. */
export default defineForm('uf_kqwarn', {
  flowno: field.text('提醒编号'),
  warndate: field.text('提醒时间'),
  warncontent: field.text('提醒内容'),
  txnr: field.richText('提醒内容'),
}).workflow('8a8ad09448f76bc801492cc3a9cb5829', '考勤提醒流程', {
  '8a8ad09448f76bc801492cbc178f57f8': { hide: ['txnr'] },
  '8a8ad09448f76bc801492cbaeefd57f3': { hide: ['warncontent'] },
  '8a8acee27d1344a8017d1701ad8c3620': { hide: ['warncontent'], edit: ['txnr'], label: { txnr: '提醒内容new' } },
})
