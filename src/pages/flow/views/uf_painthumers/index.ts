import { defineForm } from '@/flow'

/** Puts forward somebody skilled in paint. */
export default defineForm('uf_painthumers', {}).outline().workflow('8a8acee273040c27017308102d064b74', '涂料人才申报')
