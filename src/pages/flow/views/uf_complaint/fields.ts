import { assumed, beside, defineForm, field, keysOf, type Layout, type PageOf } from '@/flow'
import { lists } from '../shared/ids'
import type * as lookups from './lookups.server'
import { changeTypes, exchanged, ownFault, supplierToBlame } from './ids'

const categories = '8a8ad094581fd5b4015846dee8083897'
const yesOrNo = '8a8ad094581fd5b4015846e4363f38bf'

const header = {
  complainttype: field.select('客诉类别', '8a8ad094581fd5b4015846ac835537c1'),
  flowno: field.text('流程单号'),
  appman: field.person('申请人'),
  appdate: field.date('申请日期'),
  linkphone: field.text('投诉人联系电话'),
}

const products = assumed({ product: field.text('产品名称'), batchno: field.text('批号'), quantity: field.number('数量') })

/* Each type of complaint has its own group of fields, whose keys begin with the same two letters. */

const quality = {
  zlquestiondept: field.department('问题所属部门'),
  zlcustomername: field.text('客户名称'),
  zlcustomerphone: field.text('客户电话'),
  zlmanager: field.person('区域经理'),
  zlmanagerphone: field.text('区域经理电话'),
  zlengineer: field.person('技术服务工程师'),
  zlengineerphone: field.text('工程师电话'),
  zldutydept: field.department('责任部门'),
  zlchangetype: field.select('退换货类型', beside(changeTypes.goods[0])),
  zlisexchange: field.select('是否退换货', beside(exchanged)),
  zlreparation: field.money('赔偿金额'),
  zltechnology: field.longText('施工工艺'),
  zlenvironment: field.longText('施工环境'),
  zlfurniture: field.text('家具厂名称'),
  zlfurnitureadds: field.text('家具厂地址'),
  zlproject: field.text('工程项目名称'),
  zlprojectadds: field.text('工程项目地址'),
  uf_qualitycomp_sub: field.table('投诉产品', products),
}
/** What the handling of a quality complaint finds out. */
const findings = {
  sfdc: field.select('是否到场'),
  thhmoney: field.money('退换货金额'),
  zlquestionreason: field.select('问题原因', beside(ownFault)),
  blame: field.select('责任归属', beside(supplierToBlame)),
  gysbm: field.text('供应商编码'),
  costs: field.money('承担费用'),
  cpzllx: field.select('产品质量类型'),
}
const checklist = {
  choice: field.select('质量检查'),
  ...(Object.fromEntries(Array.from({ length: 18 }, (_, n) => [`choice${n + 1}`, field.select(`检查第${n + 1}项`)])) as {}),
  problemstate: field.longText('问题状态'),
  fujian: field.files('检查附件'),
}

const logistics = {
  wltypeselect: field.select('类别选择wl', categories),
  wlquestiondept: field.department('所属部门wl'),
  wlcustname: field.record('客户报货名称wl', '8a8ad0944089b2250140a07d46e95ad9'),
  wlorder: field.record('订单号wl', '8a8ad09441c756ee0141e86cd801630f'),
  wlattach: field.files('涉及物流费用索赔wl'),
  wldutydept: field.department('责任部门wl'),
  wldutyman: field.person('责任人wl'),
}

/** Goods sold outside a dealer's area; `by` marks the side that suffers from it. */
const fleeingGoods = {
  chtype: field.select('窜货类型'),
  chisauditin: field.select('是否稽查介入'),
  chbyfleedept: field.department('被窜货部门'),
  chfleedept: field.department('窜货部门'),
  chbyfleeregion: field.department('被窜货区域'),
  chfleeregion: field.department('窜货区域'),
  chbyfleecust: field.record('被窜货客户'),
  chfleecust: field.record('窜货客户'),
  chbyfleename: field.text('被窜货方联系人'),
  chbyfleephone: field.text('被窜货方电话'),
  chisno: field.select('窜货是否属实'),
  chbysheng: field.select('被窜货省份', lists.regions),
  chbyshi: field.select('被窜货城市', lists.regions),
  chbyxian: field.select('被窜货区县', lists.regions),
  chbyplace: field.text('被窜货地点'),
  chpunishmoney: field.money('处罚金额'),
  chbyfleeview: field.longText('被窜货方意见'),
  chfleeview: field.longText('窜货方意见'),
  chwlbdealer: field.person('物流部处理人'),
  chsybductor: field.person('事业部负责人'),
  // The table has one of the two spellings.
  ...assumed({ chsybdealer: { ...field.person('事业部处理人'), spellings: ['chsybdealer', 'chsybdealers'] } }),
  chdeptment: field.department('所属部门'),
  chregion: field.department('所属区域'),
  uf_fleeingcomp_sub: field.table('窜货产品', products),
}

const counterfeit = {
  djtypeselect: field.select('类别选择dj', categories),
  djdeptment: field.department('所属部门dj'),
  djregion: field.department('所属区域dj'),
  djbycompname: field.text('被投诉人姓名dj'),
  djsellingname: field.text('售假方全称dj'),
}

const violation = {
  wgcomplname: field.person('投诉人姓名wg'),
  wgbycomplname: field.person('被投诉人姓名wg'),
  wgcompldept: field.department('投诉人所属部门wg'),
  wgbycompldept: field.department('被投诉人所属部门wg'),
  wgcomplphone: field.text('投诉人电话wg'),
  wgbycomplphone: field.text('被投诉人电话wg'),
  wgisproject: field.select('是否构成立项wg', yesOrNo),
}

const service = {
  fwtitle: field.text('投诉标题fw'),
  fwcompldept: field.department('投诉人所属部门fw'),
  fwbycomplname: field.person('被投诉人姓名fw'),
  fwcomplregion: field.department('投诉人所属区域fw'),
  fwbycompldept: field.department('被投诉人所属部门fw'),
  fwdealer: field.text('经销商全称fw'),
  fwisaccept: field.select('发起人是否接受fw', yesOrNo),
  fwdealman: field.person('执行人fw'),
}

const other = {
  qtappmantype: field.select('发起人类别qt', categories),
  qtserviceman: field.person('客服人员qt'),
  qtappname: field.text('发起人姓名qt'),
  qtdealman: field.person('处理人员qt'),
  qtregion: field.department('所属区域qt'),
  isok: field.select('是否满意', yesOrNo),
}

const fields = {
  ...header,
  ...quality,
  ...findings,
  ...checklist,
  ...logistics,
  ...fleeingGoods,
  ...counterfeit,
  ...violation,
  ...service,
  ...other,
  checkman: field.people('相关审核人'),
  servicer: field.people('客服确认人员'),
  complainttext: field.longText('投诉内容'),
  attach: field.files('附件'),
  endtime: field.dateTime('流程结束时间'),
}

export const complaint = defineForm('uf_complaint', fields).asks<typeof lookups>()
export type Page = PageOf<typeof complaint>
export type Node = Layout<typeof fields, typeof lookups>
export type Name = keyof typeof fields

export const keys = {
  header: keysOf(header),
  quality: keysOf(quality),
  findings: keysOf(findings),
  checklist: keysOf(checklist),
  logistics: keysOf(logistics),
  fleeingGoods: keysOf(fleeingGoods),
  counterfeit: keysOf(counterfeit),
  violation: keysOf(violation),
  service: keysOf(service),
  other: keysOf(other),
  tail: ['complainttext', 'attach'] as Name[],
}

/** The labels without the two letters of their type. */
export const plainLabels = (names: Name[]) => Object.fromEntries(names.map(name => [name, fields[name].label.replace(/[a-z]{2}$/, '')]))
