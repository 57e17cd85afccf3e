import { defineForm, field } from '@/flow'
import { lists } from '../shared/ids'

/** What an employee means to improve after a round of criticism and self-criticism. */
export default defineForm('uf_selfcriti', {
  title: field.text('流程标题'),
  flowno: field.text('流程编号'),
  reqman: field.person('姓名'),
  reqdept: field.department('部门'),
  station: field.post('岗位'),
  seclevel: field.select('职级', lists.ranks),
  dept2: field.department('二级部门'),
  higherlevel: field.integer('上级安全级别'),
  reqdate: field.date('发起日期'),
  hdnf: field.text('活动年份'),
  hdlx: field.select('活动时间', '8a8acee2805f0bd101805f6165210a8e'),
  uf_selfcritisub: field.table('自我批评子表', {
    xh: field.text('序号'),
    weakness: field.longText('待改进问题'),
    step: field.longText('改进措施'),
    jhwcjd: field.dateTime('计划完成节点'),
  }),
}).workflow('8a8acee2703e3d29017041b1ba0011d4', '批评与自我批评活动个人改进计划流程', {
  '8a8acee2703dc13401703dfea16c034f': {},
  '8a8acee2703dc13401703e007243035e': {},
})
