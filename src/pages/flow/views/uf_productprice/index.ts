import { defineForm, field } from '@/flow'

/** Sets a product's price. */
export default defineForm('uf_productprice', {})
  .outline({ product: field.text('产品名称'), price: field.money('单价') })
  .workflow('8a8ad094564eac1501566ce38aca4b3d', '产品定价', {
    '8a8ad094564eac1501566cdb757449e8': {},
    '8a8ad094564eac1501566cdc974f4a07': {},
    '8a8ad094564eac1501566cdd39b94a44': {},
    '8a8ad094564eac1501566cdd997d4a63': {},
    '8a8ad094564eac1501566cdde6744a82': {},
    '8a8ad094564eac1501566cde24484aa1': {},
    '8a8ad094564eac1501566cde676b4ac0': {},
    '8a8ad094564eac1501566cdee8244aff': {},
  })
