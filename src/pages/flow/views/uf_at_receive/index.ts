import { defineForm } from '@/flow'

/** Registers a document that was received, by the name of its table. */
export default defineForm('uf_at_receive', {}).outline().workflow('8a8ad09d3c5d3a23013c85058b9e6af1', '收文登记')
