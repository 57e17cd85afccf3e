import { defineForm } from '@/flow'

/** By its table's name, the stock of goods; its purpose is not recorded. */
export default defineForm('uf_spkczx', {}).outline().workflow('8a8acee26f8cd0c6016f8d22dbe904b7', '商品库存申请', {
  '8a8acee26f88e883016f894061df042e': {},
  '8a8acee26f88e883016f8955710e057e': {},
  '8a8acee26f8cd0c6016f8d17c27603b7': {},
  '8a8acee270e7b2ae0170e7c5d068045f': {},
  '8a8acee270e878a20170e8b1e2eb0862': {},
  '8a8acee2764c15ee01764c96cfb014b3': {},
  '8a8acee2764c15ee01764c9ab1a215ea': {},
  '8a8acee27756900801775c357b683bf7': {},
})
