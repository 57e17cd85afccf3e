import { defineForm } from '@/flow'

/** A project put aside for later. */
export default defineForm('uf_xmyl', {}).outline().workflow('8a8acee272db46610172db9f0fdf1fa5', '项目预留申请')
