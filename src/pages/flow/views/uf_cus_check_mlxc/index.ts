import { assumed, defineForm, field, fixed, minus, num, type PageOf, showBy, sum } from '@/flow'

export const subsidies = {
  customer: '8a8acee278b1a9260178b49a1e2f61ed',
  vehicle: '8a8acee278b1a9260178b49a1e2f61ee',
  bank: '8a8acee278b1a9260178b49a1e2f61ef',
  other: '8a8acee278b1a9260178b49a1e2f61f0',
}

const subsidyRows = (label: string) => field.table(label, assumed({ item: field.text('补贴事项'), amount: field.money('补贴金额') }))

const check = defineForm('uf_cus_check_mlxc', {
  feetype: field.select('补贴类型'),
  uf_subsidy_kh: subsidyRows('客户补贴'),
  uf_subsidy_car: subsidyRows('车辆补贴'),
  uf_subsidy_bank: subsidyRows('银行补贴'),
  uf_subsidy_other: subsidyRows('其他补贴'),
  uf_productshare: field.table('产品分摊', {
    ...assumed({ product: field.text('产品类别') }),
    sharescale: field.number('分摊比例(%)'),
    sharemoney: field.money('分摊金额'),
  }),
}).outline({ custname: field.customer('客户名称'), thisfeetotal: field.money('本次费用合计') })

/** The later rows get whole yuan, the first what is left. */
function watchThisfeetotal({ formData: { thisfeetotal }, rows }: PageOf<typeof check>) {
  const [first, ...later] = rows('uf_productshare')
  if (!first) return
  for (const row of later) row.sharemoney = String(Math.round(num(thisfeetotal) * num(row.sharescale) * 0.01) || 0)
  first.sharemoney = fixed(minus(thisfeetotal, sum(later, 'sharemoney')), 2)
}

/** Writes off a subsidy for a customer of the rural channel, and spreads it over the products. */
export default check.workflow('8a8acee278b1a9260178b56054983555', '乡村渠道客户费用核销', {
  any: {
    doAfterGetData: showBy('feetype', {
      [subsidies.customer]: ['uf_subsidy_kh', 'uf_productshare'],
      [subsidies.vehicle]: ['uf_subsidy_car', 'uf_productshare'],
      [subsidies.bank]: ['uf_subsidy_bank', 'uf_productshare'],
      [subsidies.other]: ['uf_subsidy_other', 'uf_productshare'],
    }),
  },
  'split-total': {
    task: '填写本次费用合计，并按产品分摊',
    show: ['custname', 'feetype', 'thisfeetotal', 'uf_productshare'],
    edit: ['thisfeetotal'],
    watchers: { thisfeetotal: watchThisfeetotal },
  },
})
