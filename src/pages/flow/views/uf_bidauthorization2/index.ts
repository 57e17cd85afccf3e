import { defineForm, field } from '@/flow'

/** The second kind of letter that authorises a bid. */
export default defineForm('uf_bidauthorization2', {})
  .outline({ project: field.text('投标项目'), customer: field.text('被授权单位') })
  .workflow('8a8ad0944227ea0f0142314ea0d32918', '投标授权书申请（二）', {
    '8a8acee27084a1e1017085a25c9417e5': {},
    '8a8acee27084a1e1017085a29eb217fa': {},
    '8a8ad0944236d28a01423be8b3400a84': {},
    '8a8ad0944236d28a01423be959350a9c': {},
    '8a8ad0944236d28a01423be9b6680aa9': {},
  })
