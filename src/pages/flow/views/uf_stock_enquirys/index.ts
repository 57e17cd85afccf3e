import { assumed, defineForm, field, type PageOf } from '@/flow'
import { exceedsQuote, lowerPrice, quotedPrices } from '../shared/quotations'

const lines = 'uf_stock_enquirys_sub'

const enquiry = defineForm('uf_stock_enquirys', {
  ...assumed({ rawname: field.text('物料名称'), suppname: field.text('供应商') }),
  hsprice: field.money('含税价'),
  [lines]: field.table('询价明细', { ...quotedPrices, qyprice: field.money('汽运确认价'), hyprice: field.money('海运确认价') }),
}).outline()

/** The price of the last line is that of the request. */
function confirmPrices({ formData, rows, refuseIf }: PageOf<typeof enquiry>) {
  for (const line of rows(lines)) {
    refuseIf(exceedsQuote(line.qyprice, line.hyprice, line), '确认价不能大于公司报价！')
    formData.hsprice = lowerPrice(line.qyprice, line.hyprice)
  }
}

/** Confirms the prices that a company has quoted. */
export default enquiry.workflow('8a8ad0a03dac251a013daeb1cbc80866', '采购询价单', {
  // The prices are confirmed.
  '8a8ad09441f05c060141f75fe6cf49f1': { edit: [`${lines}.qyprice`, `${lines}.hyprice`], submitBefore: confirmPrices },
  '8a8acee279b9965a0179bc1eb084210a': {},
  '8a8ad09441f05c060141f750fcc14777': {},
  '8a8ad09448f76bc801494b3e1aa85a03': {},
  '8a8ad09448f76bc801494b4103785a3a': {},
})
