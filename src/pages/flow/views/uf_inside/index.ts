import { defineForm } from '@/flow'

/** An internal request whose purpose is not recorded. */
export default defineForm('uf_inside', {}).outline().workflow('8a8acee26c92bb34016c97eccca262b8', '内部事项申请', {
  '8a8acee26c92bb34016c944ee6e13bab': {},
  '8a8acee26c92bb34016c9451bb9e3c78': {},
  '8a8acee26c92bb34016c9453d6b63d45': {},
  '8a8acee26c92bb34016c945dead13f88': {},
  '8a8acee26c92bb34016c99a6ccc133b0': {},
})
