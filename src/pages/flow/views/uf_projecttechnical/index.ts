import { defineForm, field } from '@/flow'
import { pickers } from '../shared/ids'

/** Records what the builders of an energy-saving project were taught. */
export default defineForm('uf_projecttechnical', {
  applier: field.person('申请人'),
  qyjl: field.person('项目区域经理'),
  projectname: field.record('工程名称', '8a8acee2748c910901748f34099e593a'),
  projectsafe: field.record('工程质量安全服务', '8a8ad0de65a6e4be0165a85ea9bb792a'),
  starttime: field.date('开始时间'),
  endtime: field.date('结束时间'),
  dealer: field.record('经销商客户', pickers.customerMaster),
  clarificaitondate: field.date('交底日期'),
  completiondate: field.date('预计完成时间'),
  constructionarea: field.text('施工面积'),
  training: field.longText('培训描述'),
  trainingatt: field.files('培训附件'),
}).workflow('8a8acee27287298a017288adb84f274c', '建筑节能安全项目技术交底流程', {
  '8a8acee27287298a017288abc31a2738': {},
  '8a8acee27287298a017288acbb182742': {},
})
