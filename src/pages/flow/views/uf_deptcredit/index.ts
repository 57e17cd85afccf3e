import { defineForm, field, fixed, minus, onAnyFailure, type PageOf, plus } from '@/flow'
import { creditorgtype, organisedBy } from '../shared/creditSales'
import { pickers } from '../shared/ids'
import type * as lookups from './lookups.server'

const form = defineForm('uf_deptcredit', {
  dept: field.record('事业部', pickers.division),
  creditorgtype,
  province: field.department('省区'),
  remark: field.longText('备注'),
})
  .outline({ applycreditamount: field.money('申请额度'), validenddate: field.date('有效期至') })
  .asks<typeof lookups>()
type Page = PageOf<typeof form>

async function arrearsNote({ formData: { creditorgtype, dept, province }, value, valueList }: Page) {
  const byProvince = creditorgtype === organisedBy.province
  const day = await value.endOfLastMonth()
  const [division, region, credit, balance] = await valueList(ask => [
    ask.unitName(dept),
    ask.unitName(province),
    byProvince ? ask.creditOfProvince(dept, province, day) : ask.creditOfDivision(dept, day),
    byProvince ? ask.cashOfProvince(dept, province) : ask.cashOfDivision(dept),
  ])
  const label = byProvince ? `[${division}${region}]` : division
  const [used, cash] = [plus(credit), plus(balance)]
  return [
    `截止${day}前,${label}下的订单实际占用金额:${used}元(包含直销客户);目前${label}现金账户余额:${cash}元(包含直销客户) `,
    `${label}实际欠款金额:${used}-${cash}=${fixed(minus(used, cash), 2)}元`,
    '注意:以上金额为实时变化仅作为参考值',
  ].join('\r\n')
}

/** The note is saved, so none is written from figures that could not be read. */
async function noteArrears(page: Page) {
  const { formData } = page
  if (![organisedBy.province, organisedBy.division].includes(formData.creditorgtype)) return
  formData.remark = await onAnyFailure(arrearsNote(page), formData.remark)
}

/** The credit of a whole division, or of one of its provinces. */
export default form.workflow('8a8acee27107a4bf017107d5406601e8', '事业部赊销额度申请', {
  any: {},
  'arrears-note': { task: '把当前欠款情况写入备注', doAfterGetData: noteArrears },
})
