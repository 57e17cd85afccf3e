import { defineForm, field } from '@/flow'

/** Tries a formula out in production. */
export default defineForm('uf_middtest', {})
  .outline({ proname: field.text('产品名称'), amount: field.number('中试数量(kg)') })
  .workflow('8a8ad094461da720014641bc563f7573', '产品中试', {
    '8a8acee273856a3901738f2d4e015285': {},
    '8a8acee27505b758017505fe90fc0dc0': {},
    '8a8ad094461da720014641a9d29072c0': {},
    '8a8ad094461da720014641aa26f972da': {},
    '8a8ad09446dbc2090146f0983bc87592': {},
  })
