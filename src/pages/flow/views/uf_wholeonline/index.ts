import { defineForm } from '@/flow'

/** A request to bring an offer online as a whole. */
export default defineForm('uf_wholeonline', {}).outline().workflow('8a8ad09456ef80050157b30ef24d327c', '整体上线申请')
