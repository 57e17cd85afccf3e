import { defineForm, field } from '@/flow'

/** The technical department draws sample paint from stock. */
export default defineForm('uf_jsbyqlylcb', {
  sqr: field.person('申请人'),
  bh: field.text('流程编号'),
  sqbm: field.department('申请部门'),
  ejbm: field.department('二级部门'),
  sqrq: field.date('申请日期'),
  lywpms: field.record('领用物品描述', '8a8ad0f864a7d4dd0164c9fa32f97c90'),
  xmspr: field.people('项目组审批人'),
  sl: field.integer('数量'),
  dw: field.text('单位'),
  xykcsl: field.integer('现有库存数量'),
  ylysl: field.integer('已领用数量'),
  klysl: field.integer('可领用数量'),
  lydd: field.text('领用地点'),
  lysm: field.richText('领用说明'),
}).workflow('8a8ad0c36487bddc0164b2596aa934e9', '技术部样漆领用流程', {
  '8a8ad0c36487bddc0164b2579f50348d': {},
  '8a8ad0f864a7d4dd0164cb1598700feb': { edit: ['sqr', 'sqbm', 'ejbm'] },
})
