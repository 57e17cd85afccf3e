import { defineForm, field, keysOf } from '@/flow'
import { flows, fundCodes, fundFigures } from './funds'

const fundColumns = fundCodes.flatMap(code =>
  Object.entries(fundFigures).map(([prefix, label]) => [prefix + code, (prefix === 'remark' ? field.text : field.money)(label)] as const),
)
const flowColumns = [...flows.收入, ...flows.支出].flatMap(
  ([code, column, name]) =>
    [
      [column, field.money(name)],
      [`remark${code}`, field.text('备注')],
      [`monthcount${code}`, field.money('本月累计')],
    ] as const,
)

const compcode = field.record('公司')
const dkbank = field.text('贷款银行')
const dkll = field.number('贷款利率')
const jqstatus = field.select('结清状态')

const tables = {
  uf_fundtype: field.table('资金大类', Object.fromEntries(fundColumns)),
  uf_dailyfund: field.table('当日收支', Object.fromEntries(flowColumns)),
  uf_zjrbzjqk: field.table('银行资金分布表', {
    compcode,
    bankname: field.record('银行'),
    lastmoney: field.money('昨日余额'),
    todayincome: field.money('今日收入'),
    todayoutcome: field.money('今日支出'),
    todaymoney: field.money('今日余额'),
    remarks: field.text('备注'),
    monthincome: field.money('本月收入'),
    monthoutcome: field.money('本月支出'),
  }),
  uf_lddkmx: field.table(
    '流动贷款明细',
    {
      hkno: field.text('编号'),
      compcode,
      dktype1: field.select('贷款类型'),
      dkmoney: field.money('贷款金额'),
      dkbank,
      startdate: field.date('起始日'),
      enddate: field.date('到期日'),
      hkdate: field.date('还款日'),
      dkll,
      jqstatus,
    },
    { perLine: 3 },
  ),
  uf_xmdkmx: field.table('项目贷款还款明细', {
    xmno: field.text('项目编号'),
    compcode,
    dktype1: field.select('贷款类型'),
    hkmoney: field.money('还款金额'),
    dkbank,
    dkhkdate: field.date('计划还款日'),
    yhmoney: field.money('已还金额'),
    sjhkdate: field.date('实际还款日'),
    dkll,
    jqstatus,
  }),
  uf_xmdkmx_mx: field.table('项目贷款放款明细', {
    xmno: field.text('项目编号'),
    compcode,
    dktype: field.select('贷款类型'),
    fkmoney: field.money('放款金额'),
    dkbank,
    tkdate: field.date('提款日'),
    dkll,
  }),
  uf_hpdqqk: field.table(
    '汇票到期明细',
    {
      hpno: field.text('汇票编号'),
      dqdate: field.date('到期日'),
      compname: field.record('公司'),
      bank: field.text('承兑银行'),
      hpmonry: field.money('汇票金额'),
      zfmoney: field.money('支付金额'),
      jqstatus,
    },
    { perLine: 3 },
  ),
  uf_wymxje: field.table(
    '未付明细',
    { zjtype: field.select('资金类型'), yqwfje: field.money('逾期未付金额'), wdqje: field.money('未到期金额') },
    { perLine: 3 },
  ),
}

/** The company's funds on one day. Its tables are read through the view's tabs and the two detail pages. */
export default defineForm('uf_zjrb', {
  flowno: field.text('单号'),
  applydate: field.date('日期'),
  applyer: field.person('填报人'),
  applydept: field.department('填报部门'),
  remark: field.longText('备注'),
  yqwfcount: field.money('逾期未付合计'),
  wdqcount: field.money('未到期合计'),
  reason: field.longText('说明'),
  lddkjehj: field.money('流动贷款合计'),
  xmdkhkjehj: field.money('项目贷款还款合计'),
  hpdqjehj: field.money('汇票到期合计'),
  ...tables,
}).workflow('8a8acee26c02fe15016c42fe9b4e20f3', '资金日报', {
  '*': { hide: keysOf(tables), view: 'below' },
})
