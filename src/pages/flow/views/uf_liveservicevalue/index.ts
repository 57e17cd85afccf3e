import { defineForm, field } from '@/flow'
import { pickers } from '../shared/ids'

/** What the region's manager records of a technical service on a building site. */
export default defineForm('uf_liveservicevalue', {
  flowno: field.text('申请单号'),
  managerdate: field.date('区域填写日期'),
  manager: field.person('区域经理'),
  dept: field.department('申请部门'),
  region: field.department('所属区域'),
  project: field.record('项目名称', pickers.project),
  projectaddress: field.text('项目地址'),
  dealer: field.customer('名称'),
  dealerphone: field.text('电话'),
  teamno: field.record('施工队', '8a8ad0944b573a24014bd92caf0d27fb'),
  constructlink: field.text('负责人'),
  constructphone: field.text('电话'),
  servicetype: field.select('服务内容', '8a8ad09446b42ecb0146b6e36c933b14'),
  ifquestion: field.yesNo('有无异常'),
  question: field.text('异常描述'),
  servicedetaill: field.longText('服务事项'),
  solution: field.longText('措施'),
}).workflow('8a8ad0944e84f759014e8f4e49dc6b3d', '现场技术服务评价流程', { '8a8ad0944e84f759014e8f38ec1252b1': {} })
