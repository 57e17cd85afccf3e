import { defineForm } from '@/flow'

/** A check of agreed actions, by the name of its table. */
export default defineForm('uf_actionck', {}).outline().workflow('8a8ad020557670190155a060bb691290', '行动检查')
