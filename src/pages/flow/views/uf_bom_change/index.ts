import { defineForm, field } from '@/flow'

/** Changes a product's bill of materials. */
export default defineForm('uf_bom_change', {})
  .outline({ product: field.text('产品名称'), change: field.longText('变更内容') })
  .workflow('8a8ad0a03a637de4013a6407f26311d7', 'BOM变更')
