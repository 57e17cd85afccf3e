import { defineForm } from '@/flow'

/** A request whose purpose is not recorded. */
export default defineForm('uf_nzyfmain', {}).outline().workflow('8a8ad02057182cc701573ad442d165c6', '事项申请')
