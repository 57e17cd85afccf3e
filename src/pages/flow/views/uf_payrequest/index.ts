import { isNo, isYes, type Key } from '@/flow'
import { emptyUnused, openLines, usualCashItem, watchCashitem } from '../shared/paymentLines'
import { application, contract, type Page, payRequest, salary, taxes } from './fields'
import { checkLimit, donation, finance, makeLine, refreshPayee, submitting, xjlCg } from './payment'

const salaryTypes = ['8a8ad0944c016be2014c10cde7811487', '8a8ad0de5dd4cee0015e2cbdce205a37', '8a8ad0de5dd4cee0015e2cbdce205a38']
const taxType = '8a8ad0f860e06e660160e8e613b25a5e'

const takeCashItem = watchCashitem(usualCashItem)
const [donationLines, financeLines] = [openLines(makeLine(donation)), openLines(makeLine(finance))]

/** A request rests on a contract or on an application. */
const showBasis = ({ formData, show }: Page) => {
  const { iscontract } = formData
  if (!isYes(iscontract) && !isNo(iscontract)) return
  show(contract, isYes(iscontract))
  show(application, isNo(iscontract))
}
const showFor =
  (paytypes: string[], ...keys: Key<typeof payRequest.fields>[]) =>
  ({ formData, show }: Page) =>
    show(keys, paytypes.includes(formData.paytype))

/** The salaries or the taxes that a payment by type consists of. */
const reviewing = {
  hide: [...salary, 'relateinvo'] as const,
  doAfterGetData: [showFor(salaryTypes, 'uf_salarydatail'), showFor([taxType], 'linkvoucher', ...taxes)],
}

/** A payment by bank to a chosen payee: donations, salaries and taxes. */
export default payRequest
  .workflow('8a8ad0b96aaf61fe016ab1b4e08d0527', '付款申请')
  .workflow('8a8ad0944b573a24014bd8f852e00d1e', '付款申请')
  // On a contract or an application, paid as a donation.
  .layouts({
    '*': { hide: ['paytype', 'uf_salarydatail', ...salary, 'relateinvo', 'linkvoucher', ...taxes, 'BCDL_MAXAMOUNT', 'BCDL_MAXAMOUNT_W'] },
    '8a8ad0b96aaf61fe016ab1b193970199': {},
    '8a8ad0b96aaf61fe016ab1b285060279': {},
    '8a8ad0b96aaf61fe016ab1b324dd033d': {
      ...donationLines,
      doAfterGetData: [showBasis, xjlCg, refreshPayee(donation), checkLimit(donation, 'toast')],
      submitBefore: submitting(donation),
    },
    '8a8ad0b96aaf61fe016ab1b42a2a0463': { doAfterGetData: showBasis },
  })
  // By pay type, paid by finance.
  .layouts({
    '*': { hide: ['iscontract', ...contract, ...application, 'BCDL_MAXAMOUNT', 'BCDL_MAXAMOUNT_W'] },
    '8a8ad0944b573a24014bd85ee1df2a06': reviewing,
    '8a8ad0944b573a24014bd86142932a43': reviewing,
    '8a8ad0944b573a24014bd86288902a7f': reviewing,
    '8a8ad0944b573a24014bd86331ef2abb': reviewing,
    '8a8ad0944b573a24014bd863dc582af7': {
      hide: [...salary, 'relateinvo', 'linkvoucher', ...taxes],
      ...financeLines,
      edit: ['cashitem', ...financeLines.edit],
      doAfterGetData: [
        showFor(salaryTypes, 'uf_salarydatail'),
        emptyUnused,
        takeCashItem,
        refreshPayee(finance),
        checkLimit(finance, 'toast'),
      ],
      watchers: { ...financeLines.watchers, cashitem: takeCashItem },
      submitBefore: submitting(finance),
    },
    '8a8ad0944b573a24014bd8ff0f4d0d3d': {
      hide: ['linkvoucher'],
      doAfterGetData: [showFor(salaryTypes, 'uf_salarydatail', ...salary), showFor([taxType], 'relateinvo', ...taxes)],
    },
    '8a8ad0944c305396014c35d8afbd6f12': {
      hide: ['relateinvo', 'linkvoucher', ...taxes],
      doAfterGetData: showFor(salaryTypes, 'uf_salarydatail', ...salary),
    },
  })
