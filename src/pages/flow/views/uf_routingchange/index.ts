import { defineForm, field } from '@/flow'

/** Changes the steps in which a product is made. */
export default defineForm('uf_routingchange', {})
  .outline({ product: field.text('产品名称'), change: field.longText('变更内容') })
  .workflow('8a8ad0b968354de50168412c78e00bd2', '工艺路线变更')
