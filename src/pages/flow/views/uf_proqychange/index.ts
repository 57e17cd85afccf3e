import { defineForm, field } from '@/flow'
import { pickers } from '../shared/ids'

/** Hands the projects of a former area manager to new ones. */
export default defineForm('uf_proqychange', {
  applier: field.person('申请人'),
  applydate: field.date('申请日期'),
  applydept: field.department('申请部门'),
  area: field.department('所属区域'),
  ymanager: field.record('原区域经理', pickers.staff),
  ylink: field.text('联系电话'),
  ydept: field.department('原区域经理所属部门'),
  yarea: field.department('原区域经理所属区域'),
  remark: field.longText('备注'),
  uf_prochangeqy: field.table('区域人员项目变更（子表）', {
    xuhao: field.text('序号'),
    xmanager: field.person('新项目负责人'),
    proname: field.record('转移项目名称', '8a8acee2717d1136017186c16f6f3fb5'),
    prono: field.text('项目编码'),
    cishu: field.integer('修改次数'),
  }),
}).workflow('8a8ad0b3612788af01612c0fee5a2fee', '区域人员项目变更流程', {
  '8a8ad0b3612788af01612c143f65306c': {},
})
