import { defineForm, field } from '@/flow'

/** Draws a fixed asset from stock. */
export default defineForm('uf_asset_get', {})
  .outline({ assetname: field.text('资产名称'), quantity: field.integer('数量') })
  .workflow('8a8ad0a03942cfc901394d5c3335390f', '固定资产领用', {
    '8a8acee27b07d5ce017b099f667122bb': {},
    '8a8ad0a03942cfc901394d56ce4a3896': {},
    '8a8ad0a03942cfc901394d58ac0338dc': {},
    '8a8ad0a03942cfc901394d63fc8e39f9': {},
    '8a8ad0a03942cfc901394d6465a93a11': {},
    '8a8ad0a03942cfc901394d64bd7d3a29': {},
    '8a8ad0a03942cfc901394d655bc13a41': {},
  })
