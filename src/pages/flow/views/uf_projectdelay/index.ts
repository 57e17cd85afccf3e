import { defineForm, field } from '@/flow'

/** Postpones a project's technical disclosure, or waives it. */
export default defineForm('uf_projectdelay', {
  applier: field.person('申请人'),
  dept: field.department('申请人部门'),
  applyno: field.text('申请编号'),
  applydate: field.dateTime('申请日期'),
  area: field.department('所属区域'),
  updatetype: field.select('修改类型', '8a8acee26be393e8016be3e5e5352dc2'),
  projectname: field.record('项目名称', '8a8ad0de683181f20168ff14773d45a9'),
  projectno: field.text('项目编号'),
  delaytime: field.date('延期日期'),
  dalayreason: field.longText('延期/免技术交底理由'),
  updatetime: field.dateTime('更新时间'),
  yqcs: field.integer('延期次数'),
}).workflow('8a8acee26be3f462016be43e341f0509', '技术交底项目延期申请流程', {
  '8a8acee26be3f462016be43faaee0519': {},
  '8a8acee26be3f462016be4357808036f': {
    show: ['applier', 'dept', 'applyno', 'applydate', 'area', 'updatetype', 'projectname', 'projectno', 'delaytime', 'yqcs', 'dalayreason'],
  },
})
