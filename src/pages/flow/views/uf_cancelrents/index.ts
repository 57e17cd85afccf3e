import { defineForm, field } from '@/flow'

/** Ends a rent subsidy. */
export default defineForm('uf_cancelrents', {
  flowno: field.text('单号'),
  applydate: field.date('申请日期'),
  applier: field.person('申请人'),
  applydept: field.department('部门'),
  applydept2: field.department('二级部门'),
  relateflow: field.record('关联原租房补贴申请', '8a8ad0de5fbdff78015fd84d10ae652b'),
  begindate: field.date('取消补贴开始日'),
  remark: field.longText('说明'),
}).workflow('8a8ad0de5fbdff78015fd8531c8e6a1c', '取消租房补贴申请', {
  '8a8ad0de5fbdff78015fd8522a6469a0': {},
  '8a8ad0de5fbdff78015fd85266c769c6': {},
})
