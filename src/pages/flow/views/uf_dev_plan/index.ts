import { defineForm } from '@/flow'

/** A plan for developing a market. */
export default defineForm('uf_dev_plan', {}).outline().workflow('8a8ad095638148c60163869a489b419a', '发展规划')
