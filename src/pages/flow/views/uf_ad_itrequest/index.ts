import { defineForm, field } from '@/flow'

/** A general request to the IT department. */
export default defineForm('uf_ad_itrequest', {})
  .outline({ description: field.longText('需求描述') })
  .workflow('8a8ad0a0390e430401392d93e1132f77', 'IT需求申请', {
    '8a8acee284c2412d018500a2702636b9': {},
    '8a8ad0a0390e430401392f479b574158': {},
    '8a8ad0a0390e43040139322e43c34537': {},
    '8a8ad0a0390e43040139322ea5aa4554': {},
    '8a8ad0a0390e43040139322f4e1f4585': {},
    '8a8ad0a0390e43040139322fae4045b0': {},
    '8a8ad0a0390e430401393243857947cf': {},
  })
