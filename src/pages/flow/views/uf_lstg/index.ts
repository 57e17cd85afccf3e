import { defineForm } from '@/flow'

/** A request whose purpose is not recorded. */
export default defineForm('uf_lstg', {}).outline().workflow('8a8acee2785e351401785e3b040c0368', '事项申请')
