import { defineForm } from '@/flow'

/** Numbers an article that was shared. */
export default defineForm('uf_hwfxbh', {}).outline().workflow('8a8acee272e132520172e3ddd2742183', '好文分享编号')
