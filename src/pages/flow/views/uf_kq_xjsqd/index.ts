import { defineForm } from '@/flow'

/** Gives back leave that was not taken. */
export default defineForm('uf_kq_xjsqd', {}).outline().workflow('8a8ad09d3b7052a1013b83c3b0232815', '销假申请单')
