import { defineForm, field } from '@/flow'

/** Buys class B goods. */
export default defineForm('uf_stock_bbuy', {})
  .outline({ goods: field.text('物品名称'), quantity: field.number('采购数量'), amount: field.money('采购金额') })
  .workflow('8a8ad0a03af8c769013afedca3394658', 'B类物资采购', {
    '8a8ad0a03af8c769013afed9984b45f4': {},
    '8a8ad0a03af8c769013afee56f7b474b': {},
    '8a8ad0a03af8c769013afee59468476d': {},
    '8a8ad0a03af8c769013afee5ac55478f': {},
    '8a8ad0a03af8c769013afee5ca2e47b3': {},
    '8a8ad0a03af8c769013afee5e23a47d5': {},
  })
