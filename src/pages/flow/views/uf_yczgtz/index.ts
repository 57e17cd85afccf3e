import { defineForm, field } from '@/flow'

/** Tells a department to put an anomaly right. */
export default defineForm('uf_yczgtz', {})
  .outline({ problem: field.longText('异常描述'), measures: field.longText('整改要求'), deadline: field.date('整改期限') })
  .workflow('8a8ad094436d1fda0143b7b811f619ba', '异常整改通知', {
    '8a8ad094436d1fda0143b7f2396a1ce5': {},
    '8a8ad094436d1fda0143b7f2a13c1cf3': {},
    '8a8ad094436d1fda0143b7f4d1d81d36': {},
    '8a8ad094436d1fda0143b7f53c2a1d44': {},
    '8a8ad094436d1fda0143b7f57c7f1d52': {},
    '8a8ad094436d1fda0143b7f87c711d80': {},
  })
