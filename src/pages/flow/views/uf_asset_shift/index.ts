import { defineForm, field } from '@/flow'

/** Moves a fixed asset to another place or user. */
export default defineForm('uf_asset_shift', {})
  .outline({ assetname: field.text('资产名称'), todept: field.department('接收部门') })
  .workflow('8a8ad0a03942cfc9013951089c534225', '固定资产转移', {
    '8a8acee27b0a26b1017b0ab883ae62b1': {},
    '8a8ad0a03942cfc90139510812a14213': {},
    '8a8ad0a03942cfc90139511507e4428c': {},
    '8a8ad0a03942cfc90139511549b0429e': {},
    '8a8ad0a03942cfc901395115860d42b0': {},
    '8a8ad0a03942cfc901395115d40e42c6': {},
  })
