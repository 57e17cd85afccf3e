import { defineForm, field } from '@/flow'

/** An entry in the canteen's guest book. */
export default defineForm('uf_ctlyb', {
  title: field.text('标题'),
  reqdept: field.department('部门'),
  reqman: field.person('留言人'),
  reqdate: field.date('留言日期'),
  reqtime: field.time('留言时间'),
  content: field.richText('留言内容'),
  orgid: field.department('单位'),
}).workflow('8a8ad0205774411a015798ba197a5db1', '餐厅留言簿', {
  '*': { hide: ['orgid'] },
  '8a8ad0de577e5a4c015798a8d963693a': {},
  '8a8ad0de577e5a4c015798a8d9d06949': {},
})
