import { defineForm } from '@/flow'

/** By its table's name, something received; its purpose is not recorded. */
export default defineForm('uf_receiveive', {}).outline().workflow('8a8ad0f85ebc68eb015ebda2f0ec652c', '接收申请')
