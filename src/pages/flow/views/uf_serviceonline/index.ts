import { defineForm } from '@/flow'

/** A request for service that came in online. */
export default defineForm('uf_serviceonline', {}).outline().workflow('8a8ad094506969530150d19fc0914e2f', '在线服务申请')
