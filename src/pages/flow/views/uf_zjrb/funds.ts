/** A fund class. One with a `path` opens those sub-tables on a page of their own. */
export interface FundClass {
  key: string
  name: string
  path?: string[]
  pathTitle?: string
}

export const fundClasses: { name: string; list: { name: string; list: FundClass[] }[] }[] = [
  {
    name: '恒澜达',
    list: [
      {
        name: '资产',
        list: [
          { key: '001', name: '银行存款(查看)', path: ['uf_zjrbzjqk'], pathTitle: '银行资金分布表' },
          { key: '023', name: '员工持股计划款' },
          { key: '002', name: '支付宝余额' },
          { key: '003', name: '工会余额' },
          { key: '004', name: '基金会余额' },
          { key: '005', name: '理财余额' },
          { key: '006', name: '银行承兑汇票' },
          { key: '007', name: '商业承兑汇票' },
        ],
      },
      {
        name: '负债',
        list: [
          { key: '008', name: '授信额度' },
          { key: '009', name: '流动贷款(查看)', path: ['uf_lddkmx'], pathTitle: '流动贷款明细' },
          { key: '010', name: '项目贷款(查看)', path: ['uf_xmdkmx', 'uf_xmdkmx_mx'], pathTitle: '项目贷款明细' },
          { key: '011', name: '信用证' },
          { key: '012', name: '云信' },
          { key: '013', name: '中征' },
          { key: '014', name: '自开汇票(查看)', path: ['uf_hpdqqk'], pathTitle: '汇票到期明细' },
        ],
      },
    ],
  },
  {
    name: '恒澜达',
    list: [
      {
        name: '资产',
        list: [
          { key: '015', name: '银行存款（日常）' },
          { key: '016', name: '银行存款（工人工资专户）' },
          { key: '017', name: '银行承兑汇票' },
          { key: '018', name: '商业承兑汇票' },
          { key: '019', name: '保函' },
        ],
      },
      {
        name: '负债',
        list: [
          { key: '020', name: '授信额度' },
          { key: '021', name: '流动贷款' },
          { key: '022', name: '自开汇票' },
        ],
      },
    ],
  },
]
export const fundCodes = fundClasses.flatMap(company => company.list.flatMap(category => category.list.map(({ key }) => key)))

/** What `uf_fundtype` holds of each class: the column is the prefix with the class's code. */
export const fundFigures = {
  lastfund: '昨日余额',
  todayin: '今日收入',
  todayout: '今日支出',
  todayfund: '今日余额',
  remark: '备注',
  monthin: '本月收入',
  monthout: '本月支出',
}

/** The kinds of `uf_dailyfund`: code, column of the day's amount, name. */
export const flows: Record<'收入' | '支出', [code: string, column: string, name: string][]> = {
  收入: [
    ['001', 'xjhk', '货款'],
    ['002', 'sxhk', '授信还款'],
    ['003', 'scbzj', '市场保证金'],
    ['004', 'hplx', '汇票利息'],
    ['005', 'sxlx', '授信利息'],
    ['006', 'hpdqsr', '汇票到期收入'],
    ['007', 'zsgskx', '装饰公司款项'],
    ['008', 'czbt', '财政补贴'],
    ['009', 'hlshf', '红利税划付'],
    ['010', 'fksbth', '付款失败退回'],
    ['011', 'pfkd', 'vu快贷'],
    ['012', 'hpbzjsr', '汇票保证金利息收入'],
    ['013', 'zfbsr', '支付宝提现收入'],
    ['014', 'dkfk', '贷款放款'],
    ['015', 'ftsr', '废铁收入'],
    ['016', 'tbbzjsr', '投标保证金收入'],
    ['017', 'lxsr', '利息收入'],
  ],
  支出: [
    ['018', 'gysa', '供应商-A类'],
    ['019', 'gysb', '供应商-B类'],
    ['020', 'gysc', '供应商-C类'],
    ['021', 'gysyfk', '供应商预付款'],
    ['022', 'ygfy', '差旅费、员工费用'],
    ['023', 'tbbzjzc', '投标保证金支出'],
    ['024', 'khtk', '客户退款'],
    ['025', 'cwlfk', '财务类付款'],
    ['026', 'ycbzj', '银承保证金'],
    ['027', 'ycdqkk', '银承到期扣款'],
    ['028', 'gzzc', '工资支出'],
    ['029', 'skjn', '税款缴纳'],
    ['030', 'dklx', '贷款利息'],
    ['031', 'dkhk', '贷款还款'],
    ['032', 'zlbzj', '中梁保证金'],
    ['033', 'gzbf', '工资补发'],
    ['034', 'xyzqyzzz', '兴业证券银证转账'],
    ['035', 'bgkzc', '并购款支出'],
    ['036', 'tdkzc', '土地款支出'],
    ['037', 'qtfk', '其它类付款'],
  ],
}
export type Direction = keyof typeof flows
