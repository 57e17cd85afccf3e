import { assumed, defineForm, field, type PageOf } from '@/flow'

const party = assumed({ custname: field.text('客户名称') })
const notes = (label: string) => field.table(label, assumed({ remark: field.longText('说明') }), { saved: false })

const rebate = defineForm('uf_flzlxsq', {
  flowno: field.text('单号'),
  applier: field.person('申请人'),
  applydept: field.department('申请部门'),
  applydate: field.date('申请日期'),
  custid: field.record('经销商编码', '8a8ad0944e3db7f6014e478484155ca2'),
  custname: field.text('经销商名称'),
  belongdept: field.department('归属事业部'),
  returnprofit: field.money('返利余额'),
  interest: field.money('所欠利息'),
  deamount: field.money('冲减利息'),
  marker: field.people('调整人员'),
  region: field.department('所属区域'),
  isdaozhang: field.yesNo('确认冲减', 'common'),
  remark: field.longText('备注'),

  uf_exportcashs: field.table('返利调出', { ...party, rebatecash: field.money('返利余额'), adjustcash: field.money('调整额') }),
  uf_importcashs: field.table('返利调入', { ...party, ...assumed({ adjustcash: field.money('调整额') }) }),
  ...assumed({ uf_exportcashsnote: notes('调出说明'), uf_importcashsnote: notes('调入说明') }),
})

const transferTables = ['uf_exportcashs', 'uf_importcashs', 'uf_exportcashsnote', 'uf_importcashsnote'] as const

/** A row that lacks one of the two numbers passes. */
const withinBalances = ({ rows, refuseIf }: PageOf<typeof rebate>) =>
  rows('uf_exportcashs').forEach(({ adjustcash, rebatecash }, n) =>
    refuseIf(parseFloat(adjustcash) > parseFloat(rebatecash), `返利调出第${n + 1}行调整额不能大于返利余额!`),
  )

/** Sets a dealer's rebates off against the interest that he owes; also moves rebates between customers. */
export default rebate
  .workflow('8a8acea8639010730163929d8d070f80', '返利转利息申请流程', {
    '*': { hide: transferTables },
    '8a8acea8639010730163929b946b0f56': { hide: ['isdaozhang'] },
    '8a8acea8639010730163929c32df0f72': {},
  })
  .workflow('rebate-transfer', '返利调拨申请', {
    '*': { show: ['flowno', 'applier', 'applydept', 'applydate', 'remark', ...transferTables] },
    'transfer-check': { submitBefore: withinBalances },
    'transfer-review': {},
  })
