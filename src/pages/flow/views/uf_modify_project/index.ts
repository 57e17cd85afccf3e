import { defineForm, field, type PageOf, showBy } from '@/flow'

const change = defineForm('uf_modify_project', {
  bglx: field.select('变更类型'),
  projectname: field.record('项目名称'),
  projectno: field.text('项目编号'),
  oldquyjl: field.person('区域经理'),
  oldregion: field.department('所属区域'),
  oldjxs: field.record('原经销商'),
  newjxs: field.record('新经销商'),
  newjxsgy: field.text('新经销商供应方式'),
  iszlpts: field.select('是否战略配套商'),
  oldxmzt: field.select('原项目状态'),
  oldgjjd: field.select('原跟进阶段'),
  newxmzt: field.select('新项目状态'),
  newbqxmzt: field.select('新百强项目状态'),
  newgjjd: field.select('新跟进阶段'),
  ddyy: field.longText('丢单原因'),
  zbpp: field.text('中标品牌'),
  newname: field.text('新项目名称'),
  xmgy: field.text('原项目供应方式'),
  nxmgy: field.text('新项目供应方式'),
  kpgs: field.text('原开票公司'),
  kpgsid: field.text('原开票公司代码'),
  nkpgs: field.text('新开票公司'),
  nkpgsid: field.text('新开票公司代码'),
  dsfkh: field.text('原第三方客户'),
  ndsfkh: field.text('新第三方客户'),
  profitcentre: field.text('原利润中心'),
  profitname: field.text('原利润中心名称'),
  newprofitcentre: field.text('新利润中心'),
  newprofitname: field.text('新利润中心名称'),
}).outline()
type Page = PageOf<typeof change>

const ofDealer = '8a8ad0de67a0b5170167de54219e1968'
const ofStatus = '8a8ad0de67a0b5170167de54219e1969'
const ofName = '8a8acee274b435b60174b4c6eb72318e'
const ofInvoicing = '8a8acee27abd7fab017abde9072b259b'
/** The stage, and the status in either list, of a project that went to somebody else. */
const lost = {
  stage: '8a8ad0a03b891d51013b945dc66d4551',
  status: '8a8ad0a03d240e14013d28e821e71f24',
  keyStatus: '8a8ad094456d04c101456d76b7cc04c8',
}

const invoicing = [
  'xmgy',
  'nxmgy',
  'kpgs',
  'kpgsid',
  'nkpgs',
  'nkpgsid',
  'dsfkh',
  'ndsfkh',
  'profitcentre',
  'profitname',
  'newprofitcentre',
  'newprofitname',
] as const

/** Shows the old and new values of the type of change. */
const showAndHide = showBy(
  'bglx',
  {
    [ofDealer]: ['oldjxs', 'newjxs', 'newjxsgy', 'iszlpts'],
    [ofStatus]: ['oldxmzt', 'oldgjjd', 'newxmzt', 'newbqxmzt', 'newgjjd'],
    [ofName]: 'newname',
    [ofInvoicing]: invoicing,
  },
  'keep',
)

function showLoss({ formData: { bglx, newgjjd, newxmzt, newbqxmzt }, show }: Page) {
  show(['ddyy', 'zbpp'], bglx === ofStatus && newgjjd === lost.stage && (newxmzt === lost.status || newbqxmzt === lost.keyStatus))
}

/** Changes a project's dealer, status, name or invoicing. */
export default change.workflow('8a8ad0de67a0b5170167de5e5f272960', '项目信息变更', {
  '*': { hide: invoicing, doAfterGetData: [showAndHide, showLoss] },
})
