import { defineForm, field } from '@/flow'

/** Promotes the home-renovation service in a province. */
export default defineForm('uf_qtztg', { province: field.select('省份') })
  .outline({ amount: field.money('推广费用') })
  .workflow('8a8acee2729d696f0172a26861f83be8', '家装服务品牌推广')
