import { defineForm } from '@/flow'

/** A report from the warehouses. */
export default defineForm('uf_ccbg', {}).outline().workflow('8a8ad0a03ae407a6013af2b041e30fe6', '仓储报告')
