import { defineForm, field } from '@/flow'
import { lists } from '../shared/ids'

/** Asks to see what the cameras recorded. */
export default defineForm('uf_is_vidreview', {
  title: field.text('标题'),
  reqdept: field.department('所属部门'),
  flowno: field.text('编号'),
  reqman: field.person('申请人'),
  reqdate: field.date('申请日期'),
  remark: field.longText('描述'),
  reviewtype: field.select('调阅方式', '8a8ad0a03942c72b013942c86e6d0005'),
  memo: field.longText('备注'),
  flowstate: field.select('流程状态', lists.workStates),
  orgid: field.department('单位'),
  centerorg: field.centre('所属中心'),
  dept2end: field.department('二级部门'),
  bookman: field.person('登记人'),
  bookdate: field.date('登记日期'),
  checkman: field.person('审批人'),
  higherlevel: field.integer('上级安全级别'),
}).workflow('8a8ad0a03933f02b013942a34c5306f6', '监控录像调阅申请', {
  '8a8ad0a03942cfc9013942d4eb730023': {
    hide: ['flowstate', 'orgid', 'centerorg', 'dept2end', 'bookman', 'bookdate', 'checkman', 'higherlevel'],
    edit: ['memo!'],
  },
})
