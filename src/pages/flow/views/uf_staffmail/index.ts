import { defineForm } from '@/flow'

/** A letter to the staff mailbox, by the name of its table. */
export default defineForm('uf_staffmail', {}).outline().workflow('8a8ad09448f76bc80149086d786c0f91', '员工信箱')
