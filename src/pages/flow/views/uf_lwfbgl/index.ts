import { defineForm } from '@/flow'

/** Work that is given to a subcontractor. */
export default defineForm('uf_lwfbgl', {}).outline().workflow('8a8acee27aacdd70017aae2ebc7203af', '劳务分包管理')
