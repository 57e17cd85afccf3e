import { defineForm, field } from '@/flow'

/** Takes purchased goods into stock. */
export default defineForm('uf_stock_putin', {})
  .outline({ suppname: field.text('供应商名称'), material: field.text('物料名称'), quantity: field.number('入库数量') })
  .workflow('8a8ad0a03af3785a013af3f0e2b3064c', '采购入库', {
    '8a8ad0995fbdfad3015fc3b3a67837cc': {},
    '8a8ad0a03af3785a013af3efba400603': {},
    '8a8ad0a03af3785a013af3f5360f06a6': {},
    '8a8ad0a03f14d798013f173bf28e2be2': {},
    '8a8ad0a03f8dae60013f9ceb2de910c0': {},
  })
