import { assumed, defineForm, field, type PageOf } from '@/flow'
import { copyDates, copyDatesButton, exceedsQuote, lowerPrice, quotedPrices, setCutOffTime } from '../shared/quotations'
import type * as lookups from './lookups.server'

const lines = 'uf_stock_enquiry_sub'

const enquiry = defineForm('uf_stock_enquiry', {
  ...assumed({ suppname: field.text('供应商') }),
  asscutdate: field.text('截止时间'),
  chooseQuestion: copyDatesButton,
  [lines]: field.table('询价明细', {
    subno: field.integer('序号'),
    ...assumed({ rawname: field.text('物料名称') }),
    ...quotedPrices,
    qyprice: field.money('汽运确认价'),
    hyprice: field.money('海运确认价'),
    begindate: field.date('有效开始日'),
    enddate: field.date('有效截止日'),
    dutyprice: field.money('含税价'),
  }),
})
  .outline()
  .asks<typeof lookups>()
type Page = PageOf<typeof enquiry>

async function startFromQuotes(page: Page) {
  if (!(await setCutOffTime(page))) return
  for (const line of page.rows(lines)) page.fill({ qyprice: line.busprice, hyprice: line.shipprice }, line)
}

function confirmPrices({ rows, refuseIf }: Page) {
  for (const line of rows(lines)) {
    refuseIf(!line.qyprice || !line.hyprice, '请填写确认价!')
    refuseIf(line.begindate > line.enddate, '有效起始日不能大于有效截止日！')
    refuseIf(exceedsQuote(line.qyprice, line.hyprice, line), '确认价不能大于供应商报价！')
    line.dutyprice = lowerPrice(line.qyprice, line.hyprice)
  }
}

async function storePrices({ rows, update }: Page) {
  for (const { subno, qyprice, hyprice } of rows(lines)) await update.confirmedPrices(subno, qyprice, hyprice)
}

const reading = { hide: ['chooseQuestion'] } as const

/** Confirms, line by line, what a supplier has quoted. */
export default enquiry.workflow('8a8ad0a03ad0e456013ad35ebaa40293', '采购询价单（多物料）', {
  // The prices are confirmed.
  '8a8ad09441f05c060141f77a16ba4f6e': {
    hide: [`${lines}.dutyprice`],
    edit: [`${lines}.qyprice`, `${lines}.hyprice`, `${lines}.begindate`, `${lines}.enddate`],
    doAfterGetData: startFromQuotes,
    buttonFn: { chooseQuestion: ({ rows, toast }) => copyDates(rows(lines), ['begindate', 'enddate'], toast) },
    submitBefore: [confirmPrices, storePrices],
    writes: ['confirmedPrices'],
  },
  '8a8acee279b9965a0179bc299c3d220f': reading,
  '8a8ad09441f05c060141f76d7b9e4c4f': reading,
  '8a8ad09441f05c060141f7755f454e26': reading,
  '8a8ad09441f05c060141f778156c4f03': reading,
  '8a8ad09448f76bc801494b5c20255dc0': reading,
  '8a8ad09448f76bc801494b5eb40e5e35': reading,
})
