import { defineForm, field } from '@/flow'

/** Compensates a customer for returned goods. */
export default defineForm('uf_thbcinfo', {})
  .outline({ customer: field.text('客户'), product: field.text('产品名称'), amount: field.money('补偿金额') })
  .workflow('8a8ad094436d1fda01436f9a350e036e', '退货补偿', {
    '8a8acee2721afa3601722c0a99c60e7f': {},
    '8a8acee272300bbd01723132191c7fa3': {},
    '8a8acee2737a06f201737afe1fd13ae1': {},
    '8a8acee27d4bf43a017d4c3887db27fc': {},
    '8a8ad094436d1fda01436faa832003a6': {},
    '8a8ad094436d1fda014370da0cb1078c': {},
  })
