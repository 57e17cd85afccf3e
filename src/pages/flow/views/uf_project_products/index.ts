import { assumed, defineForm, field, showWhen } from '@/flow'

export const boardReport = '8a8ad0205af03e28015b0d2c6d5d0f33'

const paints = ['niziproduct', 'diqiproduct', 'zcqiproduct', 'mianqiproduct', 'zmqiproduct', 'dryremark'] as const
const boards = ['yitibanid', 'fuliao'] as const

/** The products for a project: a system of paints, or integrated boards. */
export default defineForm('uf_project_products', {
  ...assumed({ projectname: field.text('项目名称') }),
  reporttype: field.select('报备类型'),
  niziproduct: field.record('腻子产品'),
  diqiproduct: field.record('底漆产品'),
  zcqiproduct: field.record('中层漆产品'),
  mianqiproduct: field.record('面漆产品'),
  zmqiproduct: field.record('罩面漆产品'),
  yitibanid: field.record('一体板产品'),
  fuliao: field.text('辅料'),
  dryremark: field.longText('干燥说明'),
})
  .outline()
  .provisional()
  .workflow('project-products', '项目产品配套申请', {
    'products-by-report': { task: '按报告类型查看配套产品', doAfterGetData: showWhen('reporttype', boardReport, boards, paints) },
  })
