import { assumed, beside, defineForm, field } from '@/flow'
import { areaflag, engineers } from '../shared/research'

export const hasCompetitor = '8a8ad0944c016be2014c0b88e7441ed5'
/** The project type that needs neither a product manager nor reports. */
export const simpleProject = '8a8ad094506969530150e9d4beaf1909'
/** The kinds of project for which headquarters names an engineer. */
export const ledByHeadquarters = [
  '8a8acee2713f609b01714a56670d3174',
  '8a8acee2713f609b01714a56670d3175',
  '8a8acee2713f609b01714a56670d3176',
  '8a8acee2713f609b01714a56670d3177',
]

export const development = defineForm('uf_newproductdev', {
  ...assumed({ productname: field.text('产品名称'), productdesc: field.longText('产品描述') }),
  projectno: field.text('项目编号'),
  projectpe: field.select('项目类型'),
  lxtype: field.select('立项类型'),
  projectbase1: field.longText('立项依据'),
  cpjl: field.person('产品经理'),
  cpjlbm: field.department('产品经理部门'),
  cpjlbm2: field.department('产品经理二级部门'),
  kxxbg: field.files('可行性报告'),
  zbzrgcs: field.person('总部责任工程师'),
  competpro: field.select('有无竞品', beside(hasCompetitor)),
  ...assumed({ competcost: field.money('竞品成本') }),
  yfgcs: field.person('研发工程师'),
  yfjcbg: field.files('研发检测报告'),
  zggcs: field.person('质管工程师'),
  zgjcbg: field.files('质管检测报告'),
  yybgcs: field.person('应用部工程师'),
  yyjcbg: field.files('应用检测报告'),
  areaflag,
  ...engineers,
  zrflag: field.select('责任工程师标识'),
  jsflag: field.select('技术部门标识'),
  uf_newproduct_inform: field.table('竞品信息', {
    competname: field.text('竞品名称'),
    compettype: field.text('竞品型号'),
    factoryprice: field.money('出厂价'),
    retailprice: field.money('零售价'),
    competcost: field.money('竞品成本'),
  }),
  uf_newprod_indicato: field.table('技术指标', {
    ...assumed({ indexname: field.text('指标项目'), targetindex: field.text('目标指标') }),
    competindex: field.text('竞品指标'),
  }),
}).outline()
