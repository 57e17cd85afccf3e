import { defineForm, field } from '@/flow'
import { pickers } from '../shared/ids'

/** Confirms with photos that work on a project has begun. */
export default defineForm('uf_construction_check', {
  applier: field.person('发起人'),
  applydate: field.date('发起日期'),
  region: field.department('所属区域'),
  applydept: field.department('发起部门'),
  project: field.record('投标项目', pickers.project),
  projectcode: field.text('项目编号'),
  customer: field.record('客户名称', pickers.customerMaster),
  customercode: field.text('客户编号'),
  productplace: field.files('产品存放场地照片'),
  livefile: field.files('施工现场照片'),
  contructionfile: field.files('施工全局照片'),
  expression: field.longText('施工说明'),
}).workflow('8a8ad0944862cd3d0148773c12ee1168', '项目施工确认流程', {
  '8a8ad0944862cd3d014877459dec133e': {},
  '8a8ad09446cd040f0146db08c99a35fa': {},
})
