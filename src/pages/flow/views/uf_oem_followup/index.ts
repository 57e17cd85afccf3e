import { defineForm, field, onAnyFailure, type PageOf } from '@/flow'
import type * as lookups from './lookups.server'

const followUp = defineForm('uf_oem_followup', {
  custname: field.record('客户'),
  soldno: field.text('售达方编号'),
  ids: field.text('OEM订单'),
  saporderno: field.record('SAP订单号'),
  custid: field.text('客户编号'),
  soldname: field.text('售达方'),
  deliveryaddress: field.text('送货地址'),
  receivertel: field.text('收货人电话'),
  deliverexp: field.longText('发货说明'),
})
  .outline()
  .asks<typeof lookups>()
type Page = PageOf<typeof followUp>

/** Of several orders, the first says where the goods go. */
async function copyOrder({ formData, find, fill }: Page) {
  const [first] = formData.ids.split(',')
  if (first) fill(await onAnyFailure(find.order(first), []))
}

/** Follows up an order with a contract manufacturer, whose delivery particulars it takes over. */
export default followUp
  .provisional()
  .workflow('oem-follow-up', 'OEM订单跟进', { 'order-follow-up': { task: '跟进OEM订单', hide: ['ids'], doAfterGetData: copyOrder } })
