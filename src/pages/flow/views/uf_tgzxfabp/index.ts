import { defineForm, field } from '@/flow'
import { pickers } from '../shared/ids'

/** The plan and the cost of a special promotion activity. */
export default defineForm('uf_tgzxfabp', {
  biaoti: field.text('标题'),
  reqman: field.person('申请人'),
  reqdept: field.department('所属部门'),
  region: field.department('区域'),
  reqdate: field.date('申请时间'),
  applytype: field.select('申请事项', '8a8ad0de5e7ebe7e015e9cded2fd5994'),
  meettingtype: field.select('推广活动类型', '8a8ad0de5e7ebe7e015e9cdfe82259ac'),
  scfy: field.select('常规市场费用', '8a8acee27196eebe017197621a155059'),
  custname: field.record('客户名称', pickers.customerMaster),
  custid: field.text('客户编号'),
  flowlink: field.record('关联新客户政策报备', '8a8acee26b98726f016bbc2cec8979d4'),
  citylevel: field.record('城市级别', '8a8ad0de67e40c190167ed7eb8fd1da4'),
  sqje: field.money('申请金额'),
  neirong: field.richText('内容及说明'),
  relateflow: field.request('关联流程'),
  fujian: field.files('附件'),
}).workflow('8a8ad0de5e7ebe7e015e9ce4bd1b5a83', '推广专项方案报批', { '8a8ad0de5e7ebe7e015e9cffe83f6ce4': {} })
