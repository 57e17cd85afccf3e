import { defineForm, field } from '@/flow'

/** Reports on a visit to a supplier. */
export default defineForm('uf_gyskcxx', {})
  .outline({ suppname: field.text('供应商名称'), visitdate: field.date('考察日期'), conclusion: field.longText('考察结论') })
  .workflow('8a8acee27c263bb8017c2a0b50b53f1c', '供应商考察信息')
