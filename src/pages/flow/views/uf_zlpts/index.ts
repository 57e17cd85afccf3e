import { defineForm } from '@/flow'

/** A request of the dealer business whose fields are not known. */
export default defineForm('uf_zlpts', {}).outline().workflow('8a8acee272752f9f017277e9dcd11265', '经销商业务申请')
