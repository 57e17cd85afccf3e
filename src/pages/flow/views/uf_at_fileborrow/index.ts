import { defineForm, field } from '@/flow'
import { lists } from '../shared/ids'

/** Borrows a file from the company archive. */
export default defineForm('uf_at_fileborrow', {
  title: field.text('标题'),
  dept2end: field.department('所属部门'),
  flowno: field.text('编号'),
  borrower: field.person('借阅人'),
  borrowdate: field.date('借阅日期'),
  borrowfile: field.text('借阅档案'),
  borrowstype: field.select('借阅类型', '8a8ad0a0390e430401392867519d1204'),
  borrowreason: field.longText('借阅事由'),
  remark: field.longText('备注'),
  reqman: field.person('申请人'),
  reqdate: field.date('申请日期'),
  reqdept: field.department('申请部门'),
  orgid: field.department('所属单位'),
  higherlevel: field.integer('上级安全级别'),
  centerorg: field.centre('所属中心'),
  flowstate: field.select('流程状态', lists.workStates),
  checkman: field.person('审核人'),
}).workflow('8a8ad0a0390e4304013928eefe09146c', '档案借阅申请', {
  '*': { hide: ['reqman', 'reqdate', 'reqdept', 'orgid', 'higherlevel', 'centerorg', 'flowstate', 'checkman'] },
  '8a8ad0a0390e4304013928e30cc9141c': {},
  '8a8ad0a0390e4304013928e41b0c1436': {},
  '8a8ad0a0390e4304013928f87c7414b4': {},
})
