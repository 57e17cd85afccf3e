import { defineForm, field } from '@/flow'

/** Asks for freight to be approved. */
export default defineForm('uf_freightmain', { sf: field.select('省份') })
  .outline({ carrier: field.text('承运商'), amount: field.money('运费金额') })
  .workflow('8a8ad02057182cc701573b114aeb2678', '运费申请')
