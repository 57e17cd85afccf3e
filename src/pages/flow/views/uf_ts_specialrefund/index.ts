import { defineForm, field, fillFrom, type Layout, num, type PageOf } from '@/flow'
import type * as lookups from './lookups.server'

/** The form judges its amounts itself, in its own words. */
const amount = (label: string) => field.money(label, { pattern: undefined })

const refund = defineForm('uf_ts_specialrefund', {
  custid: field.record('客户'),
  custcode: field.text('客户编码'),
  custname: field.text('客户名称'),
  collectionmoney: amount('收款金额'),
  refundmoney: amount('退款金额'),
  status: field.text('状态'),
})
  .outline()
  .asks<typeof lookups>()
type Page = PageOf<typeof refund>

const isPriceNumber = (text: string) => /^(0(\.\d{0,2})?|[1-9]\d{0,10}\.?\d{0,2})$/.test(text)

const watchCustid = fillFrom(({ formData, find }: Page) => formData.custid && find.customer(formData.custid), ['custcode', 'custname'])

function checkAmounts({ formData: { collectionmoney, refundmoney }, refuseIf }: Page) {
  refuseIf(!isPriceNumber(collectionmoney), '收款金额填写有误')
  refuseIf(!isPriceNumber(refundmoney), '退款金额填写有误')
  refuseIf(num(refundmoney) > num(collectionmoney), '退款金额不能大于收款金额')
}

/** A customer whom the master data lacks has neither code nor name, and nobody could pay him. */
const needCustomer = ({ formData: { custid, custcode }, originalFormData: stored, refuseIf }: Page) =>
  refuseIf(!custcode && !!(custid || stored.custid || stored.custcode), '请选择有编码的客户')

const entering = {
  edit: ['custid', 'collectionmoney', 'refundmoney'],
  watchers: { custid: watchCustid },
} satisfies Layout<typeof refund.fields, typeof lookups>

/** Gives back part or all of an amount that was collected from a customer. */
export default refund.workflow('8a8acee273b76ab50173b821c27c5b59', '特殊退款申请', {
  '8a8acee273b76ab50173b83b474361d0': { ...entering, submitBefore: [checkAmounts, needCustomer, ({ fill }) => fill({ status: '审批中' })] },
  '8a8acee27e24590a017e246cb1af0129': { ...entering, submitBefore: [checkAmounts, needCustomer] },
  '8a8acee273b76ab50173b835e6f15744': {},
  '8a8acee273b76ab50173b83c65d162c8': {},
  '8a8acee273dcf5360173e01e6dd971e2': {},
})
