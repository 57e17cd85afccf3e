import { defineForm } from '@/flow'

/** An employee's request to the canteen. */
export default defineForm('uf_ygcysq', {}).outline().workflow('8a8acee27b5368b4017b53741fe1072f', '员工餐饮申请')
