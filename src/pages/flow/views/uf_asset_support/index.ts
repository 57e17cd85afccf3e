import { defineForm, field } from '@/flow'

/** Asks for upkeep of a fixed asset. */
export default defineForm('uf_asset_support', {})
  .outline({ assetname: field.text('资产名称'), amount: field.money('预计费用') })
  .workflow('8a8ad0a03951530a013952ee11000966', '固定资产维护', {
    '8a8ad0a03951530a013952eb764008da': {},
    '8a8ad0a03951530a013952ed47b40947': {},
    '8a8ad0a03951530a013952f5b7ad09b3': {},
    '8a8ad0a03951530a013952f7087809e0': {},
    '8a8ad0a03951530a013952fd3fe60a61': {},
  })
