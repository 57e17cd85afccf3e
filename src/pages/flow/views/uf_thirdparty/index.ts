import { defineForm, field } from '@/flow'

/** Records a third company through which a customer bids. */
export default defineForm('uf_thirdparty', {
  flowno: field.text('单号'),
  applydep: field.department('申请部门'),
  applyman: field.person('申请人'),
  areas: field.department('所属区域'),
  threepartyno: field.text('第三方编码'),
  threepartyname: field.text('第三方名称'),
  legalperson: field.text('法人'),
  address: field.text('地址'),
  linkcustomer: field.customer('关联客户'),
  mainsale: field.text('主营业务'),
  remark: field.longText('备注'),
  instructionsbidders: field.files('投标说明'),
  aptitude: field.files('资质文件'),
  applydate: field.date('申请日期'),
  title: field.text('标题'),
}).workflow('8a8ad09443567fd2014366864a0505f4', '第三方客户信息申请流程', {
  '8a8ad09443567fd20143668284fe05d4': {},
  '8a8ad09443567fd201436682e6c505e4': { hide: ['title'], edit: ['applyman', 'areas'] },
})
