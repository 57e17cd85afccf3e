import { defineForm } from '@/flow'

/** A marketing request of the home-decoration channel. */
export default defineForm('uf_jzyl', {}).outline().workflow('8a8acee271ca5a7a0171d46625a27217', '家装引流申请')
