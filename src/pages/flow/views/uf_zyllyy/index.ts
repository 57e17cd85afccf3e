import { defineForm, field } from '@/flow'

/** Books sessions of traditional Chinese therapy. */
export default defineForm('uf_zyllyy', {
  flowno: field.text('单号'),
  reqdate: field.date('申请日期'),
  reqman: field.person('申请人'),
  reqdept: field.department('申请部门'),
  dept2ed: field.department('二级部门'),
  factory: field.select('所属工厂', '8a8acee2787d604f01787df5c37417c9'),
  uf_zyllyy_sub: field.table('中医理疗预约子表', {
    xh: field.text('序号'),
    yyr: field.record('预约人', '8a8acee27e241f48017e4c1e455b75a5'),
    yydate: field.date('预约日期'),
    yytime: field.select('预约时间', '8a8acee27df94b44017e0a85cdbc28fd'),
  }),
}).workflow('8a8acee27df94b44017e0a3275de239f', '中医理疗预约申请流程', {
  '8a8acee27df94b44017e0a318558237c': {},
  '8a8acee27df94b44017e0a31afba2388': {},
})
