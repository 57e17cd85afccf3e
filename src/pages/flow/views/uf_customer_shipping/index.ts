import { assumed, defineForm, field, fillFrom, onAnyFailure, type PageOf } from '@/flow'
import type * as lookups from './lookups.server'

const shipping = defineForm('uf_customer_shipping', {
  ...assumed({ customer: field.text('客户') }),
  province: field.text('省份'),
  city: field.text('城市'),
  country: field.text('区县'),
  ...assumed({ address: field.text('详细地址') }),
  tranarea: field.text('运输区域代码'),
  tranareaname: field.text('运输区域'),
})
  .outline()
  .asks<typeof lookups>()

/** The zone of the county, or else that of the whole city, whose text names the city twice. */
const findZone = fillFrom(
  ({ formData: { province, city, country }, find }: PageOf<typeof shipping>) =>
    onAnyFailure(find.transportZone(province + city + country, province + city + city), undefined),
  ['tranarea', 'tranareaname'],
)

/** Where a customer's goods are shipped. */
export default shipping.workflow('8a8ad0205653d89801567380780f0867', '客户送货地址', {
  '8a8ad0205653d898015673749cd8793a': { doAfterGetData: findZone },
})
