import { defineForm } from '@/flow'

/** A request about an employee's card. */
export default defineForm('uf_card', {}).outline().workflow('4028808e244b9f5c01244dd530e60428', '员工卡申请')
