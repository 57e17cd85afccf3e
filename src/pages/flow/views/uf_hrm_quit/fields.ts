import { assumed, defineForm, field, type PageOf } from '@/flow'
import type * as lookups from './lookups.server'

export const resignation = defineForm('uf_hrm_quit', {
  reqman: field.person('离职人'),
  reqmanno: field.text('工号'),
  ygxz: field.select('员工性质'),
  ...assumed({ post: field.post('岗位') }),
  lastdate: field.date('最后工作日期'),
  ckleavedate: field.date('离职日期'),
  ntjr: field.text('推荐人'),
  tjfs: field.select('推荐方式'),
  wjjkhs: field.integer('未交接客户数'),
  projectname: field.integer('需跟进项目数'),
  wjjzc: field.integer('未交接资产数'),
  rwlcsfjj: field.select('任务流程是否交接'),
  gznrsfjj: field.select('工作内容是否交接'),
  hqmxzc: field.integer('名下资产数'),
  zcOption: field.longText('资产处理意见'),
  superiorOpinion: field.longText('直接上级意见', { saved: false }),
  departmentOpinion: field.longText('部门负责人意见', { saved: false }),
  curauditor: field.person('当前审批人'),
  higherlevel2: field.text('审批人上级'),
})
  .outline()
  .asks<typeof lookups>()

export type Page = PageOf<typeof resignation>
