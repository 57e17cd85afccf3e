import { defineForm } from '@/flow'

/** A request about a sales channel. */
export default defineForm('uf_channel', {}).outline().workflow('8a8acee270a17a1b0170a379b53e0af6', '销售渠道申请')
