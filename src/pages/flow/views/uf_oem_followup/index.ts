import { defineForm, field, fillAnew, keysOf, onAnyFailure, type PageOf } from '@/flow'
import type * as lookups from './lookups.server'

/** What the order says. */
const particulars = {
  custname: field.record('客户'),
  soldno: field.text('售达方编号'),
  saporderno: field.record('SAP订单号'),
  custid: field.text('客户编号'),
  soldname: field.text('售达方'),
  deliveryaddress: field.text('送货地址'),
  receivertel: field.text('收货人电话'),
  deliverexp: field.longText('发货说明'),
}
const followUp = defineForm('uf_oem_followup', { ids: field.text('OEM订单'), ...particulars })
  .outline()
  .asks<typeof lookups>()
type Page = PageOf<typeof followUp>

/** Of several orders, the first says where the goods go. */
async function copyOrder(page: Page) {
  const { formData, find } = page
  const [first] = formData.ids.split(',')
  if (first) await fillAnew(page, keysOf(particulars), onAnyFailure(find.order(first), undefined), formData)
}

/** Follows up an order with a contract manufacturer, whose delivery particulars it takes over. */
export default followUp
  .provisional()
  .workflow('oem-follow-up', 'OEM订单跟进', { 'order-follow-up': { task: '跟进OEM订单', hide: ['ids'], doAfterGetData: copyOrder } })
