import { defineForm, field } from '@/flow'
import { pickers } from '../shared/ids'

/** A customer asks to pay by commercial bill, at a rate of discount. */
export default defineForm('uf_rateapply', {
  title: field.text('标题'),
  applier: field.person('申请人'),
  applydate: field.date('申请日期'),
  applydept: field.department('申请部门'),
  region: field.department('区域', { hint: '默认有效期为1个月，超过期限后需重新提交申请' }),
  begindate: field.date('有效开始日'),
  enddate: field.date('有效截止日'),
  customername: field.record('客户名称', pickers.customerName),
  customerno: field.text('客户编码'),
  source1: field.select('汇票来源', '8a8ad0de5e7ebe7e015e97bb17ab52ad'),
  rate: field.number('贴息率'),
  kinds: field.select('汇票种类', '8a8ad0205ccdaf2d015ce7286d6d39eb'),
  reason: field.longText('事由'),
  attch: field.files('附件'),
  spcns: field.files('商票承诺书', { hint: '相关流程制度请至PC端查看!' }),
}).workflow('8a8ad0de5e41330d015e51487e7848f3', '商票支付申请及贴息', { '8a8ad0de5e41330d015e515fdb5058f3': {} })
