import { defineForm } from '@/flow'

/** The quarterly targets of an engineering customer. */
export default defineForm('uf_gckhjdzb', {}).outline().workflow('8a8ad0de60b0262b016125e0591d6456', '工程客户季度指标')
