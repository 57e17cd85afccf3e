import { assumed, beside, defineForm, field, type PageOf, type Row } from '@/flow'
import type * as lookups from './lookups.server'

export const withFactor = '8a8acee26ef494bc016ef82b8e571849'

const note = (label: string) => field.longText(label, { saved: false })

export const purchase = defineForm('uf_staffbuy', {
  uf_buydetail: field.table('购买明细', {
    ...assumed({ productname: field.text('产品名称') }),
    storeid: field.text('基漆编号'),
    colorid: field.text('色号'),
    wllx: field.text('物料类型'),
    cpsx: field.select('产品属性'),
    isoutdate: field.yesNo('是否过期品', 'common'),
    productid: field.text('产品编号'),
    gw: field.number('重量'),
    tsprice: field.money('调色价'),
    tsdj: field.money('调色金额'),
    jqj: field.money('基漆价'),
    unitprice2: field.money('折前单价'),
    jglx: field.select('价格类型', beside(withFactor)),
    zkl: field.number('折扣率'),
    zkdj: field.text('计价公式'),
    unitprice: field.money('单价'),
    buynum: field.number('购买数量'),
    productprice: field.money('金额'),
  }),
  totalmoney: field.money('合计金额'),
  isstock: field.yesNo('是否有库存', 'common'),
  isoutdate: field.yesNo('是否含过期品', 'common'),
  gqzkl: field.number('过期品折扣率'),
  addengineer: field.person('加签工程师'),
  sfbhth: field.yesNo('是否包含特货', 'common'),
  reason: field.longText('原因'),
  ...assumed({ bfnote: note('报废说明'), othernote: note('其他说明'), subnote: note('明细说明') }),
})
  .outline()
  .asks<typeof lookups>()

export type Page = PageOf<typeof purchase>
export type Line = Row<typeof purchase.fields, 'uf_buydetail'>
