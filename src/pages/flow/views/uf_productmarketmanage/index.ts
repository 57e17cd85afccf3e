import { decisive, defineForm, field } from '@/flow'

/** Manages how products are put on the market. */
export default defineForm('uf_productmarketmanage', {})
  // That the products belong to this form is not confirmed: only its name says so.
  .outline({
    jtcgtext: field.text('集团采购'),
    uf_productmm_cild: field.table('产品明细', { ...decisive({ productname: field.text('产品名称') }), jtcg: field.text('集团采购') }),
  })
  .workflow('8a8acee27e042e21017e04c82f451211', '产品市场管理', {
    any: {},
    'last-product': {
      task: '提交时记下最后一个产品的集团采购情况',
      submitBefore: ({ formData, rows }) => {
        formData.jtcgtext = rows('uf_productmm_cild').at(-1)?.jtcg ?? formData.jtcgtext
      },
    },
  })
