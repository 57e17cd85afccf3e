import { assumed, columnKeys, defineForm, field, fixed, over, type PageOf, plus, times } from '@/flow'
import { copyDates, copyDatesButton, exceedsQuote, lowerPrice, quotedPrices, setCutOffTime } from '../shared/quotations'

const lines = 'uf_stock_mtm_sub'

const quotation = defineForm('uf_stock_mtm', {
  asscutdate: field.text('截止时间'),
  countrate: field.number('调整比例(%)'),
  chooseQuestion: copyDatesButton,
  [lines]: field.table('报价明细', {
    rawno: field.text('物料号'),
    ...assumed({ rawname: field.text('物料名称') }),
    unit: field.text('单位'),
    unitchinese: field.text('单位名称'),
    ...quotedPrices,
    begindate1: field.date('有效开始日'),
    enddate1: field.date('有效截止日'),
    busoffer: field.money('汽运确认价'),
    shipoffer: field.money('海运确认价'),
    suppno2: field.person('供应商账号'),
    offer: field.money('执行价'),
    assessprice: field.money('考核价'),
  }),
}).outline()
type Page = PageOf<typeof quotation>

const columns = <const K extends string>(...keys: K[]) => columnKeys(lines, keys)
const quote = ['busprice', 'shipprice', 'begindate1', 'enddate1'] as const

const ownLines = ({ rows, userInfo }: Page) => rows(lines).filter(line => line.suppno2 === userInfo.id)

/** A supplier sees and fills the quote of his own lines alone. */
const onOwnLines = (flag: 'show' | 'edit') => (page: Page) => {
  for (const line of page.rows(lines)) page[flag](quote, line.suppno2 === page.userInfo.id, line)
}

const copyOwnDates = (page: Page) => copyDates(ownLines(page), ['begindate1', 'enddate1'], page.toast)

async function confirmUnits(page: Page) {
  for (const { rawno, unit, unitchinese } of ownLines(page))
    await page.confirm(`(${rawno})是否是按照此单位：(${unit} /${unitchinese})报价，报价后不可修改`)
}

function confirmPrices({ rows, refuseIf }: Page) {
  for (const line of rows(lines)) {
    refuseIf(line.begindate1 > line.enddate1, '有效起始日不能大于有效截止日')
    refuseIf(exceedsQuote(line.busoffer, line.shipoffer, line), '确认价不能大于供应商报价')
    line.offer = lowerPrice(line.busoffer, line.shipoffer)
  }
}

function adjustByPercentage({ formData, rows }: Page) {
  if (!rows(lines).length) return
  const factor = plus(1, over(formData.countrate, 100))
  for (const line of rows(lines)) if (line.assessprice) line.assessprice = fixed(times(line.assessprice, factor), 3)
  formData.countrate = ''
}

const prices = columns(...quote, 'busoffer', 'shipoffer', 'suppno2')
const secrets = [...prices, ...columns('offer', 'assessprice')]
const ownQuotesHint = { [lines]: '仅显示本账号的报价' }

/** Whoever has a line is a supplier. He may open the request at any node, and must not learn what his competitors ask. */
const showByReader = (toStaff: typeof secrets) => (page: Page) => {
  if (!page.rows(lines).some(line => line.suppno2.split(',').includes(page.userInfo.id))) return page.show(toStaff)
  page.hint(ownQuotesHint)
  page.edit(secrets, false)
  onOwnLines('show')(page)
}
const reading = { hide: [...secrets, 'countrate', 'chooseQuestion'], doAfterGetData: showByReader(secrets) } as const

/** Several suppliers quote for the lines of one request; the prices are then confirmed and assessed. */
export default quotation.workflow('8a8ad09441016853014106c19fa44ff4', '询价单多对多', {
  // The supplier quotes.
  '8a8ad09441016853014106c8c73c506e': {
    hide: [...secrets, 'countrate'],
    hint: ownQuotesHint,
    watchers: { [lines]: [onOwnLines('show'), onOwnLines('edit')] },
    buttonFn: { chooseQuestion: copyOwnDates },
    submitBefore: confirmUnits,
  },
  // The prices are confirmed.
  '8a8ad09441016853014106cae2e750b4': {
    hide: reading.hide,
    edit: columns('begindate1', 'enddate1', 'busoffer', 'shipoffer'),
    doAfterGetData: [showByReader(prices), setCutOffTime],
    submitBefore: confirmPrices,
  },
  // The prices are assessed.
  '8a8ad09448f76bc801494b6799185f3e': {
    hide: secrets,
    edit: ['countrate', ...columns('assessprice')],
    doAfterGetData: showByReader(secrets),
    label: { chooseQuestion: '按比例调整考核价' },
    buttonFn: { chooseQuestion: adjustByPercentage },
  },
  '8a8ad09441016853014106c4dc8e5001': reading,
  '8a8ad09441016853014106ca3ed75091': reading,
  '8a8ad09448f76bc801494b6a4e455fe1': reading,
  '8a8acee279b9965a0179bc2f12fa22d3': reading,
  '8a8ad0de737d4f6801738e310605518c': reading,
})
