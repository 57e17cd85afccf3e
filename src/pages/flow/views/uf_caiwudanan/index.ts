import { defineForm, field, showWhen } from '@/flow'

/** The kind of borrowing in which papers leave the archive. */
const originals = '8a8ad094515b9b750151a840124a4d9d'

/** Borrows records from the finance archive. */
export default defineForm('uf_caiwudanan', {
  signettitle: field.text('标题'),
  reqdate: field.date('申请日期'),
  reqman: field.person('申请人'),
  reqdept: field.department('申请部门'),
  jieyueleixing: field.select('借阅类型', '8a8ad094515b9b750151a83f080e4d9b'),
  flowno: field.text('申请单号'),
  returntime: field.date('预计归还时间', { hint: '提醒:请在规定时间内归还凭证原件' }),
  reurnnote: field.longText('归还情况说明'),
  sigdocument: field.richText('内容及说明'),
}).workflow('8a8ad094515b9b750151a872d6434e87', '财务档案借阅申请流程', {
  '*': { doAfterGetData: showWhen('jieyueleixing', originals, ['returntime', 'reurnnote']) },
  '8a8ad094515b9b750151a83da39c4d8f': {},
  '8a8ad094515b9b750151a84afdb34e22': {},
})
