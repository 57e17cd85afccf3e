import { beside, defineForm, field, keysOf, type PageOf } from '@/flow'
import { uf_gcxmzb } from '../shared/dealerAssessments'
import { lists } from '../shared/ids'
import type * as lookups from './lookups.server'
import { masterFields } from './masterFields'

export const usualLevel = '8a8acee27591dcb0017591deb2410029'

const group = {
  bqcust: field.record('集团客户'),
  bqcustid: field.text('集团客户编号'),
  dkhjl: field.person('大客户经理'),
}
const direct = {
  gscustdt: field.record('归属客户'),
  paymentdt: field.select('付款方式'),
  usinesslicensefjdt: field.files('营业执照'),
  khzpdt: field.files('客户照片'),
  consintelldt: field.text('施工资质'),
  sgzzfjdt: field.files('施工资质附件'),
  gczspgdt: field.longText('工程招商评估'),
  xmnamedt: field.text('项目名称'),
  xmareadt: field.text('项目面积'),
  yjbuydt: field.text('预计采购额'),
  sqabcleveldt: field.select('省区评定等级'),
  zsjlabcleveldt: field.select('招商经理评定等级', beside(usualLevel)),
}
const dealer = {
  custscope: field.select('经营范围'),
  enterprise: field.select('企业性质'),
  ifcq: field.select('经营场所产权'),
  fincondition: field.select('财务状况'),
  mainbusiness: field.text('主营业务'),
  brand: field.text('现经营品牌'),
  busitotal: field.select('团队规模'),
  businessstart: field.text('开始经营时间'),
  zcfc: field.text('资产及房产'),
  officeph: field.files('办公场所照片'),
  sgzzfj: field.files('施工资质附件'),
  yyzz: field.files('营业执照'),
  sfz: field.files('身份证'),
  xmal: field.files('项目案例'),
  sqsellarea: field.select('申请销售区域'),
  qdtypemince: field.select('渠道细分'),
  annualturnover: field.select('年营业额'),
  ispricompany: field.select('是否自有公司'),
  yearsgmj: field.select('年施工面积'),
  fwdcfj: field.select('服务的地产商'),
  fja: field.files('证明材料'),
  zyzj: field.select('自有资金'),
  hyjy: field.select('行业经验'),
  goalquantity: field.text('目标量'),
  qyjlpd: field.select('区域经理评定'),
  zszpd: field.select('招商组评定'),
  iflskc: field.select('是否有历史库存'),
  lscklc: field.record('历史库存流程'),
  remark: field.longText('备注'),
}
/** What the managers expect of a dealer, and found on their visits. */
const assessment = {
  qdlxyjht: field.text('渠道预计合同量'),
  khcplxxf: field.select('产品类型细分'),
  cpyjht: field.text('产品预计合同量'),
  yearbuynum: field.text('年采购量'),
  cityjlpg: field.longText('城市经理评估'),
  sqjlpg: field.longText('省区经理评估'),
  yybfsfa: field.text('业务员SFA拜访记录'),
  issfacs: field.yesNo('城市经理是否已拜访'),
  csjlbfsfa: field.text('城市经理SFA拜访记录'),
  csjlwbfreason: field.longText('城市经理未拜访原因'),
}

export const newCustomer = defineForm('uf_cjcustomer', {
  flowno: field.text('单号'),
  title: field.text('标题'),
  reqman: field.person('申请人'),
  reqdept: field.department('申请部门'),
  appdate: field.date('申请日期'),
  bigregion: field.department('大区'),
  region: field.department('省区'),
  businessdepartment: field.department('事业部'),
  custtitle: field.select('称谓'),
  customername: field.text('客户名称'),
  searchone: field.text('客户简称'),
  customertype: field.select('客户类型'),
  custlevel: field.select('客户等级'),
  custkind: field.select('客户分类'),
  custkindname: field.text('客户分类描述'),
  nationselect: field.select('所在国家'),
  nation1: field.text('国家代码'),
  province: field.select('省份', lists.areas),
  city: field.select('城市', lists.areas),
  country: field.select('区县', lists.areas),
  xzqx: field.select('行政区划'),
  cityrank: field.select('城市级别'),
  postcode: field.text('邮编'),
  address: field.text('地址'),
  legalrepresentive: field.text('法人代表'),
  idcard: field.text('身份证号'),
  connector: field.text('联系人'),
  iphoneno: field.text('联系电话'),
  custindustry: field.select('所属行业'),
  industryname: field.text('行业描述'),
  qyzt: field.select('签约主体'),
  qyztmc: field.text('签约主体名称'),
  khhmc: field.text('开户行'),
  yhzh: field.text('银行账号'),
  taxno: field.text('税号'),
  registeredcapital: field.text('注册资本'),
  ifneed: field.select('是否需要开票'),
  khtx: field.select('客户体系'),
  iftwo: field.select('是否二级客户'),
  ifzhu: field.select('是否主客户'),
  zcustname: field.record('主客户名称'),
  zcustid: field.text('主客户编号'),
  gccusttypemince: field.select('工程客户细分'),
  ifbq: field.yesNo('是否归属集团客户'),
  ...group,
  ...direct,
  ...dealer,
  ...assessment,
  uf_gcxmzb,
  ...masterFields,
})
  .outline()
  .asks<typeof lookups>()
export type Page = PageOf<typeof newCustomer>

export const keys = {
  group: keysOf(group),
  direct: keysOf(direct),
  dealer: keysOf({ ...dealer, ...assessment }),
  assessment: keysOf(assessment),
  master: keysOf(masterFields),
}

export const directCustomer = '8a8ad0a039765e1401397ad9393808da'
export const dealerCustomer = '8a8ad0a039765e1401397ad9393808db'
