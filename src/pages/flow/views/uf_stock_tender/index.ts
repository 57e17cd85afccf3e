import { assumed, defineForm, field, keysOf, showWhen } from '@/flow'

const forMaterials = '8a8ad0944f5e85a9014f71b6fe5a272f'
/** This way of tendering implies that kind of purchase. */
const [decidingWay, impliedKind] = ['8a8ad0944f5e85a9014f71b5e578272a', '8a8ad0a03d8fd765013d9018abbd0091']

const material = {
  stufftype: field.text('物料类型'),
  amount: field.number('数量'),
  unit: field.text('单位'),
  counttype: field.text('结算方式'),
  paytype: field.text('付款方式'),
  bigclass: field.text('大类'),
  middleclass: field.text('中类'),
  smallclass: field.text('小类'),
}
const checkBiddingType = showWhen('biddingtype', forMaterials, keysOf(material))

/** Puts a purchase out to tender. */
export default defineForm('uf_stock_tender', {
  ...assumed({
    // The server knows these two as 8a8ad0944f5e85a9014f71c3ed5428cf and 8a8ad0a03d8fd765013d9018d6670094.
    tenderway: field.select('招标方式'),
    purchasekind: field.select('采购类别'),
  }),
  ...material,
})
  .outline({ projectname: field.text('招标项目'), biddingtype: field.select('招标类型') })
  .workflow('8a8ad0944f5e85a9014f720ac56f2ea1', '采购招标申请', {
    any: {},
    'bidding-type': {
      task: '按招标方式确定采购类别',
      watchers: { biddingtype: checkBiddingType },
      submitBefore({ formData }) {
        if (formData.tenderway === decidingWay) formData.purchasekind = impliedKind
      },
    },
  })
