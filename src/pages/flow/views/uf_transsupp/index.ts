import { defineForm, field } from '@/flow'

const suppliers = '8a8ad0a03a9672d4013a96bc2e21206c'

/** Gives lines of purchase orders to another carrier. */
export default defineForm('uf_transsupp', {
  flowno: field.text('流程编号'),
  appname: field.person('申请人'),
  appdate: field.date('申请日期'),
  appdept: field.department('申请部门'),
  uf_transsupp_sub: field.table('运输供应商修改表-子表', {
    submember: field.text('序号'),
    orderno: field.record('采购单号', '8a8ad0944a9e9c72014ad17c8aee527c'),
    listno: field.text('行项目'),
    oldsupp: field.record('原运输供应商', suppliers),
    oldtransmoney: field.money('原运费总额'),
    newsupp: field.record('新运输供应商', suppliers),
    newtransmoney: field.money('新运费总额'),
  }),
}).workflow('8a8ad0944a9e9c72014ad18bf57752c7', '运输供应商修改流程', {
  '8a8ad0944a9e9c72014ad189799a52ab': {},
  '8a8ad0944a9e9c72014ad189a94552b9': {},
})
