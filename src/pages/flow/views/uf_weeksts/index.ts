import { defineForm } from '@/flow'

/** A weekly report, by the name of its table. */
export default defineForm('uf_weeksts', {}).outline().workflow('8a8ad0de601536aa016053239ddd2ef2', '每周情况汇报')
