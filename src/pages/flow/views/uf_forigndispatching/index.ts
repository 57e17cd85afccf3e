import { defineForm, field } from '@/flow'
import { workshop } from '../shared/production'

/** The hours that a workshop's people worked for another department. */
export default defineForm('uf_forigndispatching', {
  applicant1: field.person('申请人'),
  dept1: field.department('申请部门'),
  date1: field.date('申请日期'),
  fno: field.text('流程编号'),
  dept2: field.department('用工部门'),
  uf_forigndis: field.table('对外派工申报（子）', {
    pid: field.integer('序号'),
    date1: field.date('日期'),
    workg: workshop,
    people1: field.person('外派需求人'),
    discre: field.longText('具体描述'),
    num: field.integer('参与人数'),
    hours: field.number('合计工时'),
  }),
}).workflow('8a8ad09440626af601407a8b9c786a34', '对外派工申报流程', {
  '8a8ad09440626af601407a9ac11e6bf2': {},
  '8a8ad09440626af601407a990a756b8e': { show: ['applicant1', 'dept1', 'fno', 'date1', 'dept2', 'uf_forigndis'] },
})
