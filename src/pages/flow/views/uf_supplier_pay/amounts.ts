import { fixed, minus, num, onAnyFailure, over, plus, rounded, sumColumns, times } from '@/flow'
import type { Page, SplitRow } from './fields'

const inputTaxCodes = ['004', '027', '028', '082', '084', '086', '087']
const wrongCategory = '99999999'
const smallCategories = ['8a8ad0943fe1ba7f013fe554e25b03bf', '8a8ad0943fe1ba7f013fe554e25b03c0']

/** What remains of the amount applied for. */
export const approved =
  (...deductions: ('bclkkje' | 'reduceamount' | 'setoffmoney' | 'kjje')[]) =>
  ({ formData }: Page) =>
    formData.payamount && deductions.reduce((rest, key) => minus(rest, fixed(formData[key], 2)), fixed(formData.payamount, 2))

/** Where nobody has approved an amount, all that remains is paid. Computers store 0 until somebody has. */
export const approveRest =
  (...deductions: Parameters<typeof approved>) =>
  (page: Page) => {
    if (!num(page.formData.realpaymoney)) page.formData.realpaymoney = approved(...deductions)(page) || page.formData.realpaymoney
  }

/**
 * More than remains is never paid unasked. Less is what somebody has approved, unless the applicant has corrected his request since.
 * What is in doubt is open, and the approver is asked.
 */
export function whenOutdated(...deductions: Parameters<typeof approved>) {
  const remaining = approved(...deductions)
  const isOutdated = (page: Page) => {
    const [paid, due] = [num(inCents(page.formData.realpaymoney)), num(remaining(page))]
    return page.returned ? paid !== due : paid > due
  }
  return {
    open(page: Page) {
      if (isOutdated(page)) page.edit('realpaymoney')
    },
    async ask(page: Page) {
      const { realpaymoney } = page.formData
      if (realpaymoney !== page.originalFormData.realpaymoney || !isOutdated(page)) return false
      await page.confirm(`实际批准金额${realpaymoney}与本次申请金额扣减后的${remaining(page)}不一致，请确认是否提交？`)
      return true
    },
  }
}

export const inCents = (amount: string) => amount && fixed(amount, 2)

/** An amount that is missing differs from any other. After a return, even the amount applied for may be too much by now. */
export const confirmApproved =
  (outdated: ReturnType<typeof whenOutdated>, read = (amount: string) => amount) =>
  async (page: Page) => {
    const { formData, returned, confirm } = page
    if (returned && (await outdated.ask(page))) return
    if (parseFloat(formData.payamount) !== parseFloat(read(formData.realpaymoney)))
      await confirm('本次申请金额与实际批准金额不一致，请确认是否提交？')
  }

export const checkSplit = ({ formData, refuseIf }: Page) =>
  refuseIf(inCents(formData.realpaymoney) !== inCents(formData.sumsj), '批准付款金额与分摊合计金额不一致，请修改后再提交!')

export const splitAmounts = ['uf_genaralfeepay3.kjmoney', 'uf_genaralfeepay3.sjmoney', 'uf_genaralfeepay3.inputtaxout'] as const
export const category = 'uf_genaralfeepay3.ftproduct'
export const split = ['uf_genaralfeepay3', 'uf_genaralfeepay3.dept', category, 'uf_genaralfeepay3.bxmoney', ...splitAmounts] as const

/** A request without a cost split gets a first row, for the approver to fill. */
export function adddata({ rows, edit }: Page) {
  if (!rows('uf_genaralfeepay3').length) edit(split)
}

const totals = { kjmoney: 'sumkj', sjmoney: 'sumsj', inputtax: 'shuietotal', inputtaxout: 'sshuiezctotal' } as const
/** Keeps the totals of the cost split. */
export const sumSplit = sumColumns('uf_genaralfeepay3', totals)
/** The same where the amounts are open, too. */
export const sumOpenSplit = sumColumns('uf_genaralfeepay3', { bxmoney: 'sumbx', ...totals })

/** Spreads the input tax of the invoices over the cost split, by the amounts of its rows. Only these spread it anew: corrected shares stay. */
export function calshuie({ formData, rows }: Page) {
  const tax = rows('uf_fpqd')
    .filter(({ fplxdm }) => inputTaxCodes.includes(fplxdm))
    .reduce((total, invoice) => fixed(plus(total, invoice.tax), 2), '0')
  for (const row of rows('uf_genaralfeepay3')) {
    const share = num(formData.sumbx) ? over(times(row.bxmoney, tax), formData.sumbx) : 0
    row.inputtax = rounded(share, 2)
  }
}

/** The amounts by which it is spread, and their total. */
export const spreading = { sumbx: calshuie, 'uf_genaralfeepay3.bxmoney': calshuie }

/** Only a middle or small product category may bear a cost. */
export async function isProductTypeValid({ find, fill, toast }: Page, row: SplitRow) {
  const chosen = row.ftproduct
  const none = { ftproduct: '', ftproduct_name: '' }
  if (chosen === wrongCategory) {
    fill(none, row)
    return toast('分摊产品类别选择有误，请重新选择，只能选择中小类产品！')
  }
  if (!chosen) return
  const [found] = await onAnyFailure(find.productCategory(chosen), [])
  if (!found?.typeid || smallCategories.includes(found.typeid)) return
  fill(none, row)
  toast(`不能选择产品大类【${found.codename}】，只能选择中小类！`)
}
