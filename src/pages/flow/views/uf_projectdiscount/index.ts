import { assumed, defineForm, field, fixed, num, onRefusalOnly, over, type PageOf, showWhen } from '@/flow'
import type * as lookups from './lookups.server'

const discount = defineForm('uf_projectdiscount', {
  ...assumed({ projectname: field.text('项目名称'), projectamount: field.money('项目金额') }),
  department: field.department('申请部门'),
  cashtype: field.select('现金类型'),
  sfgdqx: field.select('是否超出折扣权限'),
  uf_pjcount_cmp: field.table('产品明细', { productnm: field.record('产品'), bargainrate: field.number('申请折扣率') }),
  uf_pjcount_cust: field.table('客户明细', assumed({ custname: field.customer('客户名称') })),
  uf_pjcount_analysis: field.table('成本分析', {
    vlttotalamt: field.money('总金额'),
    vlttotalcost: field.money('总成本'),
    freight: field.money('运费'),
    bussinessrate: field.money('不含税成本'),
    freightrate: field.money('核算运费'),
  }),
})
  .outline()
  .asks<typeof lookups>()
type Page = PageOf<typeof discount>

const beyondLimit = '8a8ad0de683181f201684a02bb627b3b'
const cashDepartment = '8a8ad0de5a5de20b015a7f619f471353'

const showCashType = showWhen('department', cashDepartment, 'cashtype')

function showLargeAnalysis({ rows, show }: Page) {
  const isLarge = rows('uf_pjcount_analysis').some(row => num(row.vlttotalamt) > 300000)
  show('uf_pjcount_analysis', isLarge)
}

function deriveAnalysis({ rows }: Page) {
  for (const row of rows('uf_pjcount_analysis')) {
    row.bussinessrate = fixed(over(row.vlttotalcost, '1.17'), 2)
    row.freightrate = row.freight
  }
}

/** A corrected request is marked anew. */
function dropMark({ formData, returned, clear }: Page) {
  if (returned && formData.sfgdqx === beyondLimit) clear('sfgdqx')
}

/** Marks the request at the first product that is found. Where the server refuses to tell, a mark stands. */
const markIfFound =
  (ask: (find: Page['find'], product: string, rate: string) => Promise<unknown[]>) =>
  async ({ formData, originalFormData, rows, find }: Page) => {
    const untold = originalFormData.sfgdqx === beyondLimit ? [beyondLimit] : []
    for (const { productnm, bargainrate } of rows('uf_pjcount_cmp')) {
      if ((await onRefusalOnly(ask(find, productnm, bargainrate), untold)).length) formData.sfgdqx = beyondLimit
      if (formData.sfgdqx === beyondLimit) return
    }
  }

const review = { doAfterGetData: [showLargeAnalysis, showCashType] }

/** Discounts on the products of one project, with the analysis of their cost. */
export default discount.workflow('8a8ad09451b3eeed0152247ab8ca5767', '工程项目价格折扣申请', {
  '*': { hide: ['uf_pjcount_analysis'] },
  '8a8aced67b22e717017b2f8d07e11adb': { hide: ['uf_pjcount_cmp', 'uf_pjcount_cust'], doAfterGetData: [deriveAnalysis, showLargeAnalysis] },
  '8a8ad0f857bd455e0157e0eafddf2455': { doAfterGetData: [deriveAnalysis, showLargeAnalysis, showCashType] },
  '8a8ad0de683181f201684a150c830bfc': {
    submitBefore: [
      dropMark,
      markIfFound((find, product, rate) => find.belowLimit(product, rate)),
      markIfFound((find, product) => find.withoutLimit(product)),
    ],
  },
  '8a8ad020582cd89d015842ba44c85b10': review,
  '8a8ad0f857bd455e0157e0d32f4322a4': review,
  '8a8ad09451b3eeed0152243e727e5591': review,
  '8a8ad09451b3eeed0152243eddda55ae': review,
})
