import { defineForm } from '@/flow'

/** A request of the marketing department. */
export default defineForm('uf_dhssczsq', {}).outline().workflow('8a8ad09441c756ee0141e35eaa7e172b', '市场事项申请')
