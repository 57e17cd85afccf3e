import { defineForm } from '@/flow'

/** A report on how work was carried out, by the name of its table. */
export default defineForm('uf_whgzzxqk', {}).outline().workflow('8a8acee27bb8b6fd017bb997f6854069', '工作执行情况')
