import { defineForm } from '@/flow'

/** A penalty that follows a complaint about goods. */
export default defineForm('uf_hptscf', {}).outline().workflow('8a8ad0de5d0be1a2015d2a9d35df652c', '货品投诉处罚')
