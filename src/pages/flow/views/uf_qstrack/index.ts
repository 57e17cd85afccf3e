import { defineForm, field } from '@/flow'

/** Follows the rectification of a workplace issue that a notice raised. */
export default defineForm('uf_qstrack', {
  tbtype2: field.select('通报类型子项'),
  tbcontent: field.richText('通报内容'),
  tbimg: field.files('通报图片'),
  zgdesc: field.longText('责任部门整改情况说明'),
  zgimg: field.files('整改图片'),
  yjzgdate: field.date('预计整改日期'),
  dutyman: field.person('整改责任人'),
  firstdept: field.department('整改责任部门（一级）'),
  secdept: field.department('整改责任部门（二级）'),
  status: field.select('状态', '8a8acee2713f609b0171526bcf4c6766'),
  yqts: field.integer('逾期天数'),
}).workflow('8a8acee2713f609b017152a394e968fd', '漆S整改跟踪流程', {
  '8a8acee2713f609b01715299aa1168b7': {},
})
