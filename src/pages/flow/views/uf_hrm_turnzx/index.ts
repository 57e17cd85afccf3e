import { defineForm, field } from '@/flow'
import { pickers } from '../shared/ids'

/** Asks for views on the regularisation of a minister-level manager. */
export default defineForm('uf_hrm_turnzx', {
  applyno: field.text('申请单号'),
  applydate: field.date('申请日期'),
  turninfo: field.richText('转正内容'),
  consulttype: field.select('意见类型', '8a8acee27d040a6d017d07a949cb5427'),
  reason: field.longText('原因'),
  entrydate: field.date('入职日期'),
  turnman: field.record('转正人', pickers.staff),
  applyman: field.record('申请人', pickers.staff),
}).workflow('8a8acee27d07bffa017d07dc14900581', '部长转正申请咨询流程', {
  '8a8acee27d07bffa017d07d6561d036b': { hide: ['entrydate', 'turnman', 'applyman'] },
})
