import { defineForm, field } from '@/flow'

/** An employee's suggestion for a better engineering product, and the reward for it. */
export default defineForm('uf_gccphlhjy', {
  title: field.text('标题'),
  reqman: field.person('申请人'),
  reqdate: field.text('申请日期'),
  reqdept: field.department('申请部门'),
  dept2end: field.department('二级部门'),
  cplx: field.select('产品类型', '8a8ad0995ebc6d2f015ebd3da879121c'),
  content: field.richText('建议内容'),
  files: field.files('相关附件'),
  reward: field.money('奖励金额'),
}).workflow('8a8ad0995ebc6d2f015ebd58598a1601', '工程产品优化合理化建议', {
  // The reward is decided.
  '8a8ad0995ebc6d2f015ebd488e6414e9': { edit: ['reward!'] },
  '8a8ad0995ebc6d2f015ebd4ac763150f': {},
  '8a8ad0995ebc6d2f015ebd4cd8c51530': {},
})
