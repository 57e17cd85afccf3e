import { assumed, beside, defineForm, field, fixed, num, over, type PageOf, requireWhen, showWhen, sum, times, whole } from '@/flow'
import { storeTypeField } from '../shared/stores'

const chargedToAccount = '8a8ad094581fd5b40158953408070c98'
const transfers = ['8a8ad094581fd5b40158952255630c7b', '8a8ad094581fd5b40158952255630c7c', '8a8ad094581fd5b40158952255630c7d']
/** A store's materials lose all their value in so many months. */
const lifetime = 36

const product = { productno: field.record('物料'), productdesc: field.text('物料描述') }

const disposal = defineForm('uf_transdestroyrecycle', {
  lcid: field.text('单号'),
  zmdtype: storeTypeField,
  kdzj: field.integer('开店至今(月)'),
  ...assumed({ dealtype: field.select('处理类型') }),
  uf_transdesrecycle: field.table('物料明细', {
    ...product,
    hsnum: field.number('回收数量'),
    wsynum: field.number('未使用数量'),
    wzcmoney: field.money('物料金额'),
  }),
  customerin: field.customer('转入客户'),
  ...assumed({
    zrkhcode: field.text('转入客户编号'),
    newzmd: field.record('新专卖店'),
    newzmdmc: field.text('新专卖店名称'),
    newzmdtype: { ...storeTypeField, label: '新专卖店类型' },
    uf_switchin: field.table('转入明细', assumed({ ...product, quantity: field.number('转入数量') })),
  }),
  iscut: field.select('是否扣款', beside(chargedToAccount)),
  cutmoney: field.money('扣款金额'),
  cusaccount: field.text('客户账户'),
  financedept: field.department('财务部门'),
}).outline()
type Page = PageOf<typeof disposal>

/** A deduction needs the account that it is charged to. */
const watchIscut = [
  showWhen('iscut', chargedToAccount, ['cusaccount', 'financedept']),
  requireWhen('iscut', chargedToAccount, 'cusaccount'),
]

/** What the materials are still worth. */
function deduct({ formData, rows }: Page) {
  const total = sum(rows('uf_transdesrecycle'), 'wzcmoney')
  const deduction = fixed(over(times(lifetime - whole(formData.kdzj), total), lifetime), 2)
  formData.cutmoney = num(deduction) > 0 ? deduction : '0'
}

/** The materials of a store are transferred, destroyed or recycled. */
export default disposal.workflow('8a8ad09458e749ac01591a0167961fd7', '专卖店物料转移销毁回收', {
  any: {},
  deduction: {
    task: '填写是否扣款和客户账户，计算扣款金额',
    edit: ['iscut', 'cusaccount', 'financedept'],
    watchers: { iscut: watchIscut },
    submitBefore: deduct,
  },
  'deal-type': {
    task: '按处理方式查看转入门店',
    doAfterGetData: showWhen('dealtype', transfers, ['uf_switchin', 'newzmdmc', 'customerin', 'zrkhcode', 'newzmd', 'newzmdtype']),
  },
})
