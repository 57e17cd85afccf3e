import { defineForm, field } from '@/flow'

/** Buys into a fund with spare cash. */
export default defineForm('uf_fundsbuy', {})
  .outline({ product: field.text('基金名称'), amount: field.money('购买金额') })
  .workflow('8a8ad0de5d8ccd36015d9784cab72051', '基金购买')
