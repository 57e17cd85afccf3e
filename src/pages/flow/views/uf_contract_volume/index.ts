import { assumed, cascade, columnKeys, defineForm, field, keysOf, sumColumns } from '@/flow'

const productCategories = '8a8ad0a03d240e14013d2480c08f0005'

const plan = defineForm('uf_contract_volume', {
  ...assumed({ contractname: field.text('合同名称') }),
  bombig: field.select('产品大类', productCategories),
  bommiddle: field.select('产品中类', productCategories),
  bomsmall: field.select('产品小类', productCategories),
  uf_contract_quantize: field.table(
    '合同量化计划',
    {
      january: field.number('1月'),
      february: field.number('2月'),
      march: field.number('3月'),
      april: field.number('4月'),
      may: field.number('5月'),
      june: field.number('6月'),
      july: field.number('7月'),
      august: field.number('8月'),
      september: field.number('9月'),
      october: field.number('10月'),
      november: field.number('11月'),
      december: field.number('12月'),
      amount: field.money('金额'),
    },
    { perLine: 3 },
  ),
  total1: field.number('1月合计'),
  total2: field.number('2月合计'),
  total3: field.number('3月合计'),
  total4: field.number('4月合计'),
  total5: field.number('5月合计'),
  total6: field.number('6月合计'),
  total7: field.number('7月合计'),
  total8: field.number('8月合计'),
  total9: field.number('9月合计'),
  total10: field.number('10月合计'),
  total11: field.number('11月合计'),
  total12: field.number('12月合计'),
  total13: field.money('金额合计'),
}).outline()

const totals = {
  january: 'total1',
  february: 'total2',
  march: 'total3',
  april: 'total4',
  may: 'total5',
  june: 'total6',
  july: 'total7',
  august: 'total8',
  september: 'total9',
  october: 'total10',
  november: 'total11',
  december: 'total12',
  amount: 'total13',
} as const
const planColumns = columnKeys('uf_contract_quantize', keysOf(totals))

/** Adds up the plan by month. */
const watchUfContractQuantize = sumColumns('uf_contract_quantize', totals)
/** Offers the lower categories of the chosen one. */
const watchBombig = cascade('bombig', ['bomsmall', 'bommiddle'])

/** How much of a category of products a contract is to sell in each month. */
export default plan.provisional().workflow('contract-volume', '合同量化计划', {
  'volume-plan': {
    task: '选择产品类别，填写各月计划量',
    edit: ['bombig', 'bommiddle', 'bomsmall', 'uf_contract_quantize', ...planColumns],
    remove: ['uf_contract_quantize'],
    watchers: { bombig: watchBombig, uf_contract_quantize: watchUfContractQuantize },
  },
})
