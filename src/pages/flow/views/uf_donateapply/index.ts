import { defineForm, field } from '@/flow'
import { lists } from '../shared/ids'

/** A donation of the company to a public cause. */
export default defineForm('uf_donateapply', {
  title: field.text('标题'),
  flowno: field.text('单号'),
  applier: field.person('经办人'),
  applydate: field.date('申请日期'),
  applydept: field.department('所属部门'),
  region: field.department('二级部门'),
  station: field.post('岗位'),
  hqman: field.people('会签人'),
  donortype: field.select('捐赠类型', '8a8acee26b98726f016bbcc07cac0074'),
  subject: field.select('对外捐赠主体', lists.companies),
  amount: field.money('捐赠金额'),
  newconcent: field.richText('捐赠内容'),
  fujian: field.files('附件'),
  relateflow: field.request('相关流程'),
}).workflow('8a8acee26b98726f016bbcd4a0b90129', '恒澜达公益捐赠方案报批', {
  '8a8acee26b98726f016bbcd36c8000da': {},
  '8a8acee26b98726f016bbcd4012100e6': {},
})
