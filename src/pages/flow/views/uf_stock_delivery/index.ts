import { defineForm, field, isYes, onAnyFailure, type PageOf } from '@/flow'
import type * as lookups from './lookups.server'

const delivery = defineForm('uf_stock_delivery', {
  suppname: field.text('供应商名称'),
  suppphone: field.text('供应商电话'),
  buyer: field.text('采购员'),
  buyerphone: field.text('采购员电话'),
  sfytbbw: field.yesNo('是否一体板保温', 'staff'),
})
  .outline({ material: field.text('物料名称'), quantity: field.number('送货数量'), deliverydate: field.date('送货日期') })
  .asks<typeof lookups>()
type Page = PageOf<typeof delivery>

const hideContactsOnYes = ({ formData, show }: Page) => show(['suppname', 'buyer', 'suppphone', 'buyerphone'], !isYes(formData.sfytbbw))

async function hideRegisteredSupplier({ formData, value, show }: Page) {
  if (await onAnyFailure(value.registeredSupplier(formData.suppname), '')) show(['suppname', 'suppphone'], false)
}

const discreet = { doAfterGetData: [hideContactsOnYes, hideRegisteredSupplier] }

/** A supplier's delivery, with whom to call about it unless that is kept from the reader. */
export default delivery.workflow('8a8ad0a03addd5de013adff6601f0773', '采购送货单', {
  '8a8acee2804f9d54018050a0cf7679b9': { doAfterGetData: hideRegisteredSupplier },
  '8a8acee26dce1328016dd7749b4c79fc': discreet,
  '8a8acee26dce1328016dd771ac6a793c': discreet,
  '8a8acee2804f9d54018050a8b1f97ae8': discreet,
  '8a8ad0a03addd5de013adfe9940f06de': discreet,
  '8a8ad0a03addd5de013adfe9ce490702': discreet,
  '8a8ad0a03addd5de013ae0054b5607fc': discreet,
})
