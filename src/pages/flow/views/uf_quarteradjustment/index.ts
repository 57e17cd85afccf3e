import { defineForm } from '@/flow'

/** By its table's name, a quarterly adjustment; its purpose is not recorded. */
export default defineForm('uf_quarteradjustment', {}).outline().workflow('8a8acee27af68bad017afa2f23604ad7', '季度调整申请')
