import { defineForm } from '@/flow'

/** By its table's name, a notice on safety; its purpose is not recorded. */
export default defineForm('uf_safeovertz', {}).outline().workflow('8a8acee26cfb31c6016cfb48794802b5', '安全事项通知')
