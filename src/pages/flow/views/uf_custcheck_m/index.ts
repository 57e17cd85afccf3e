import { onAnyFailure, plus, showBy, showWhen } from '@/flow'
import { appliedFees, collection, feeTypes, type Page, writeOff } from './fields'

const staffProofs = ['timecard', 'paycard', 'reportmemo'] as const

/** Staff costs are proved by papers, applied fees by the requests that their rows name. */
function watchFeetype({ formData: { feetype }, show, require }: Page) {
  const isStaff = feetype === feeTypes.staff
  const isApplied = appliedFees.includes(feetype)
  show(staffProofs, isStaff)
  require(staffProofs, isStaff)
  show('uf_custcheck_market', !isStaff)
  show('uf_custcheck_tj', !isApplied)
  require(['uf_custcheck_market.flowno', 'uf_custcheck_market.sfa'], isApplied)
}

/** Tells, row by row, what was written off before for the same outdoor advertising. */
async function firstFun({ formData, rows, find, toast }: Page) {
  if (formData.feetype !== feeTypes.outdoor) return
  for (const { flowno } of rows('uf_custcheck_market')) {
    const found = flowno && (await onAnyFailure(find.writtenOff(flowno), undefined))
    if (found) toast(`该客户该流程核销户外广告,上季度已核销金额:${plus(found[0]?.usedapply)}元!`)
  }
}

const review = { doAfterGetData: showWhen('invoicecollection', collection.listed, 'uf_fpqd', 'uf_hxfpb') }

/** Writes off a customer's marketing fees against his invoices. */
export default writeOff
  .workflow('8a8ad0b9689a12810168e50f9410077d', '客户市场费用核销')
  .workflow('8a8acee270c013f10170c2f78d042249', '客户市场费用核销')
  .layouts({
    // The type of fee decides what must be proved.
    '8a8ad0b9689a12810168e51325f2077f': {
      edit: ['feetype', ...staffProofs, 'uf_custcheck_market.flowno', 'uf_custcheck_market.sfa'],
      watchers: { feetype: watchFeetype },
    },
    '8a8acee26b1cd1d7016b2141906b0b3d': { doAfterGetData: firstFun },
    '8a8acee2713f609b01714fd3a62f4bdb': review,
    '8a8acee2713f609b01714fd290d04b72': review,
    '8a8acee2713f609b01714fd319184b9e': review,
    '8a8ad0b9689a12810168e515387707bb': review,
    'invoice-collection': {
      task: '按收票方式核对发票',
      doAfterGetData: showBy('invoicecollection', { [collection.listed]: 'uf_fpqd', [collection.entered]: 'uf_hxfpb' }),
    },
  })
