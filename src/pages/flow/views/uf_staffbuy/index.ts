import { isNo, isYes, requireWhen } from '@/flow'
import { type Page, purchase } from './fields'
import { askForDiscount, dropEmptyRates, lockFinishedGoods, lookUpPrices, needPrices, showOwnRates, watchUfBuydetail } from './pricing'

const specialGoods = '8a8ad0f863a509810163a61c60ca7e46'

/** Without stock a reason is due; with it, whether each product has expired. */
const watchIsstock = requireWhen('isstock', isNo, 'reason', 'uf_buydetail.isoutdate')

function followExpiry({ rows, require, answer }: Page) {
  for (const row of rows('uf_buydetail')) require('productid', isYes(row.isoutdate), row)
  const expired = rows('uf_buydetail').some(row => isYes(row.isoutdate))
  require('addengineer', expired)
  answer('isoutdate', expired)
}

/** An employee buys the company's own products. */
export default purchase.workflow('8a8ad0c34d28c31f014d36fbc1680a63', '员工购漆申请', {
  '*': { watchers: { uf_buydetail: showOwnRates } },
  '8a8acee26eac0f01016eafbb37350df8': {},
  // Pricing.
  '8a8acee26eafd905016eb086c9e31037': {
    edit: ['uf_buydetail.unitprice2', 'uf_buydetail.jglx'],
    doAfterGetData: [lockFinishedGoods, dropEmptyRates, lookUpPrices, watchUfBuydetail],
    watchers: { uf_buydetail: [watchUfBuydetail, askForDiscount], gqzkl: watchUfBuydetail },
    submitBefore: needPrices,
  },
  '8a8ad0c34d28c31f014d36ed1008093c': {},
  // Stock and expiry.
  '8a8ad0c34d28c31f014d36ee8e5b094f': {
    edit: ['isstock', 'reason', 'addengineer', 'uf_buydetail.isoutdate', 'uf_buydetail.productid'],
    watchers: { isstock: watchIsstock, uf_buydetail: followExpiry },
  },
  '8a8ad0c34d28c31f014d36ef5fa60962': {},
  '8a8ad0c34d28c31f014d36eff07c0975': {},
  '8a8ad0c34d28c31f014d36f0e4fe099b': {},
  '8a8ad0c34d28c31f014d36f5dac709d6': {},
  // Special goods are flagged. Without any, the flag of a former round goes.
  '8a8ad0c34d28c31f014d36f7c5b00a0b': {
    submitBefore({ formData, rows, returned, answer }) {
      const isSpecial = rows('uf_buydetail').some(row => row.cpsx === specialGoods)
      if (isSpecial || (returned && isYes(formData.sfbhth))) answer('sfbhth', isSpecial)
    },
  },
  '8a8ad0c34d28c31f014d36f98e990a36': {},
  '8a8ad0c34d28c31f014d36fa638d0a4e': {},
})
