import { defineForm } from '@/flow'

/** Approves the award of a tender. */
export default defineForm('uf_dbsp', {}).outline().workflow('8a8acee27c263bb8017c29ea612a3be1', '定标审批')
