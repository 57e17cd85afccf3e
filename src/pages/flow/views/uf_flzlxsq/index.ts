import { defineForm, field } from '@/flow'

/** Sets a dealer's rebates off against the interest that he owes. */
export default defineForm('uf_flzlxsq', {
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
}).workflow('8a8acea8639010730163929d8d070f80', '返利转利息申请流程', {
  '8a8acea8639010730163929b946b0f56': { hide: ['isdaozhang'] },
  '8a8acea8639010730163929c32df0f72': {},
})
