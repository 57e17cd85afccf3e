import { inDays, type Sample } from '@gateway/sample'
import { unitId } from '@gateway/tables/company'

const [marketing, projectSales] = [unitId(2), unitId(16)]
const unchecked = { sfwc: '', enddate: '', wcqkms: '', uncompleted: '', measures: '' }

export const sample: Sample = {
  main: { reqdept: marketing, reqorg: projectSales, trigdate: inDays(-12), zxsftj: '' },
  tables: {
    uf_bqdcjhjh_sub: [
      { plans: '拜访集团招采中心，了解年度集采计划', support: '提供最新工程案例集。', ...unchecked },
      { plans: '向设计院介绍保温装饰一体板', support: '技术工程师同行。', ...unchecked },
    ],
  },
  choices: { property: { riverside: '滨江置业集团' } },
}
