import { defineForm } from '@/flow'

/** Shares a good article. */
export default defineForm('uf_hwfx', {}).outline().workflow('8a8acee272d4e0df0172da23f8884397', '好文分享')
