import { defineForm, field } from '@/flow'

/** An employee asks for a personal loan and lays open his household's finances. */
export default defineForm('uf_employeeloan', {
  flowno: field.text('流程单号'),
  title: field.text('流程标题'),
  reqdate: field.date('贷款申请日期'),
  reqman: field.person('贷款申请人'),
  reqdept: field.department('申请部门'),
  dept2: field.department('二级部门'),
  mainstation: field.post('岗位'),
  seclevel: field.integer('安全级别'),
  tel: field.integer('联系方式'),
  yjdkje: field.money('预计贷款金额'),
  brypjgz: field.money('本人月平均工资'),
  poypjgz: field.money('配偶月平均工资'),
  xykysyqk: field.money('信用卡月使用情况'),
  jtxydkbs: field.integer('家庭现有贷款笔数'),
  jtyfzhke: field.money('家庭月负债还款额'),
  qtzc: field.longText('其他资产'),
  ptfczm: field.longText('莆田房产证明'),
  dkytsm: field.longText('贷款用途说明'),
}).workflow('8a8ad0de6628dc2c0166611d009a3fe2', '员工个人贷款申请流程', { '8a8ad0de6628dc2c016660cf96a875c8': {} })
