import { assumed, beside, defineForm, field, type Key, type PageOf } from '@/flow'
import type * as lookups from './lookups.server'

export const consent = '2c91a0302da872f5012dad89f1fb1267'

/** The place of work that is named by province and city. */
export const elsewhere = '8a8ad0de6aaa361f016ad42157810989'

export const postChange = defineForm('uf_hrm_postchange', {
  changeman: field.person('转岗人'),
  rysxa: field.select('原人员属性'),
  ...assumed({ oldpost: field.post('原岗位'), olddept: field.department('原部门') }),
  oldregion: field.department('原区域'),
  region: field.department('所在区域'),
  stafftype: field.select('员工类别'),
  seclevel: field.integer('安全级别'),
  matrixer: field.person('矩阵上级'),
  jzgl: field.select('是否矩阵管理'),
  higherlevel: field.text('上级级别'),
  projectname: field.integer('名下项目数'),

  newpost: field.post('新岗位'),
  newdept: field.department('新部门'),
  newregion: field.department('新区域'),
  newplace: field.select('新工作地点', beside(elsewhere)),
  province: field.select('省份'),
  city: field.select('城市'),
  glaqjyk: field.text('关联安全教育卡'),
  rysxb: field.select('新人员属性'),
  newlevel: field.select('新级别'),
  glxlb: field.text('新管理序列'),
  newrank: field.text('新职级'),
  newzjxl: field.text('新职级序列'),
  yglxb: field.text('新用工类型'),
  newygtype: field.text('新员工类型'),
  gsxzbgh: field.select('变更后工时性质'),
  newpayarea: field.text('新薪资区域'),
  isacrossc: field.select('是否跨中心'),

  higheridea: field.select('直接上级意见', beside(consent)),
  higherdate: field.date('上级建议转出日期'),
  higherreason: field.longText('上级不同意原因'),
  outdeptidea: field.select('转出部门意见', beside(consent)),
  outdeptdate: field.date('部门建议转出日期'),
  outdeptreason: field.longText('转出部门不同意原因'),
  outleadidea: field.select('转出方领导意见', beside(consent)),
  outleaddate: field.date('领导建议转出日期'),
  outleadreason: field.longText('转出方领导不同意原因'),
  indeptidea: field.select('转入部门意见', beside(consent)),
  indeptdate: field.date('建议转入日期'),
  indeptend: field.date('建议考察截止日期'),
  indeptreason: field.longText('转入部门不同意原因'),
  inleadidea: field.select('转入方领导意见', beside(consent)),
  inleadreason: field.longText('转入方领导不同意原因'),
  isneed: field.select('是否需要考察'),
  humanidea: field.select('人力资源意见', beside(consent)),
  humandate: field.date('建议转岗日期'),
  humanend: field.date('考察截止日期'),
  hleadidea: field.select('分管领导意见', beside(consent)),
  ...assumed({ headidea: field.select('分管领导审批意见', beside(consent)) }),
  hleaddate: field.date('核定转岗日期'),
  hleadend: field.date('核定考察截止日期'),
  hleadrank: field.text('核定职级'),
  hleadsalary: field.text('核定薪资'),
  hleadreason: field.longText('分管领导不同意原因'),
  ispresident: field.select('是否报总裁审批'),
  curauditor: field.person('当前审批人'),
  higherlevel2: field.text('审批人上级'),

  jnsfbg: field.select('技能是否变更'),
  jnzt: field.select('技能状态'),
  jnd: field.text('技能点'),
  tbysd: field.text('特别约束点'),
  khzsjbg: field.select('客户主数据变更'),
  khxxbg: field.longText('客户信息变更'),
  khgybg: field.longText('客户归属变更'),

  qdzmxkhs: field.integer('名下客户数'),
  mxkhssfjj: field.select('名下客户是否交接'),
  qkkhsfjj: field.select('欠款客户是否交接'),
  xmzmxzc: field.integer('待交接项目数'),
  mxxmsfjj: field.select('名下项目是否交接'),
  zczmxzcs: field.integer('名下资产数'),
  zczmxzcsfjj: field.select('名下资产是否交接'),
  rwlcsfjj: field.select('任务流程是否交接'),
  gzgwsfjj: field.select('工作岗位是否交接'),
  hqmxzcs: field.integer('名下资产数'),
  hqmxzc: field.text('名下资产'),
})
  .outline()
  .asks<typeof lookups>()

export type Page = PageOf<typeof postChange>
export type Keys = readonly Key<typeof postChange.fields>[]
