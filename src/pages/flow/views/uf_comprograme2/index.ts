import { defineForm } from '@/flow'

/** By its table's name, a programme of the company; its purpose is not recorded. */
export default defineForm('uf_comprograme2', {}).outline().workflow('8a8ad0944602b91b01461752a15c6955', '公司方案审批')
