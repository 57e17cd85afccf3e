import { defineForm, field } from '@/flow'

/** Scraps or sells a fixed asset. */
export default defineForm('uf_asset_deal', {})
  .outline({ assetname: field.text('资产名称'), amount: field.money('处置金额') })
  .workflow('8a8ad0a03951530a013952610d150394', '固定资产处置', {
    '8a8ad0a03951530a0139525ecd47036e': {},
    '8a8ad0a03951530a0139525fa3c10381': {},
    '8a8ad0a03951530a0139527d9bd00471': {},
    '8a8ad0a03951530a0139527de1360484': {},
    '8a8ad0a03951530a0139527f159f0497': {},
    '8a8ad0a03951530a0139528d29ee04aa': {},
    '8a8ad0a03951530a0139528e0ccc04bd': {},
    '8a8ad0a03951530a0139528e527004d0': {},
  })
