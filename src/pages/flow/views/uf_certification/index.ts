import { defineForm, field } from '@/flow'
import { factoryType } from '../shared/production'

/** Certificates of conformity whose labels name the project that the goods are made for. */
export default defineForm('uf_certification', {
  title: field.text('标题'),
  applier: field.person('申请人'),
  flowno: field.text('申请单号'),
  dept: field.department('所属部门'),
  area: field.department('所属区域'),
  company: factoryType('分厂类型'),
  applydate: field.date('申请日期'),
  attach: field.files('附件'),
  content: field.longText('内容说明'),
  conshow: field.longText('专供标签内容显示'),
  projectname: field.record('关联项目名称', '8a8ad09446cd040f0146d592d70f17c0'),
  projectcode: field.text('项目编号'),
}).workflow('8a8ad0b35ebc6a10015f27f7fe190bf3', '合格证专供申请流程', {
  '8a8ad0b35ebc6a10015f28221e9d2b94': { edit: ['attach'] },
  '8a8ad0b35ebc6a10015f28038880139e': {
    show: ['title', 'applier', 'dept', 'area', 'company', 'applydate', 'conshow', 'content', 'attach', 'projectname', 'projectcode'],
  },
})
