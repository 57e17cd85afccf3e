import { given, num, plus } from '@/flow'
import { organisedBy, saleTypes } from '../shared/creditSales'
import type { Page } from './fields'
import { findCreditAmount, totalWith } from './liveCredit'
import { type Check, needed, openIfMissing, type Step } from './node'

/* The nodes word the same check with other punctuation, so that is an argument. */

const needsOf = (checks: Check[]) => checks.flatMap(({ needs = [] }) => needs)
const all = (...checks: Check[]): Check =>
  Object.assign(
    async (page: Page) => {
      for (const check of checks) await check(page)
    },
    { needs: needsOf(checks) },
  )
const deciding =
  (step: Step) =>
  (...checks: Check[]): Step => ({ ...step, prepare: [openIfMissing(...needsOf(checks))], checks })

/** A node of the division, with its checks in their order. */
export const approves = deciding({ edit: ['ratifycreditamount'] })
/** The same of accounting. */
export const suggests = deciding({ show: ['suggcreditamount'], edit: ['suggcreditamount'] })

export const withinApplied = (mark = '!') =>
  all(
    given('ratifycreditamount', `批准额度不能为空${mark}`),
    ({ formData, refuseIf }) => refuseIf(num(formData.ratifycreditamount) <= 0, `批准额度必须>0${mark}`),
    needed('applycreditamount', '经销商申请额度不能为空!'),
    ({ formData, refuseIf }) =>
      refuseIf(num(formData.ratifycreditamount) > num(formData.applycreditamount), `批准额度不能超过经销商申请额度${mark}`),
  )

export const withinSuggested: Check = ({ formData: { ratifycreditamount, suggcreditamount }, refuseIf }) =>
  refuseIf(num(ratifycreditamount) > num(suggcreditamount), `批准额度不能超过${plus(suggcreditamount)}`)

/** A line against a mortgage uses up none of the credit that is available. */
export const withinAvailable = (mark = '!', only?: keyof typeof organisedBy) =>
  all(needed('availcreditamount', `尚可用额度不能为空${mark}`), ({ formData, refuseIf }) => {
    if (formData.sellcredittype !== saleTypes.unsecured || (only && formData.creditorgtype !== organisedBy[only])) return
    refuseIf(num(formData.ratifycreditamount) > num(formData.availcreditamount), '批准额度必须<=尚可用额度!')
  })

export const notNegative = (mark = '!') =>
  all(given('suggcreditamount', `建议额度不能为空${mark}`), ({ formData, refuseIf }) =>
    refuseIf(num(formData.suggcreditamount) < 0, `建议额度必须>= 0${mark}`),
  )

export const positive = all(given('suggcreditamount', '建议额度不能为空!'), ({ formData, refuseIf }) =>
  refuseIf(num(formData.suggcreditamount) <= 0, '建议额度必须 >= 0!'),
)

export const withinApproved = all(given('ratifycreditamount', '批准额度不能为空!'), ({ formData, refuseIf }) =>
  refuseIf(num(formData.suggcreditamount) > num(formData.ratifycreditamount), '建议额度不能超过批准额度!'),
)

export const unlessDivisionSells =
  (check: Check): Check =>
  page =>
    page.formData.creditorgtype_name !== '事业部赊销' && check(page)

export async function coversOverdue({ formData, confirm }: Page) {
  if (num(formData.suggcreditamount) < num(formData.overdueamount)) await confirm('建议额度 < 逾期欠款,你确定要提交吗?')
}

export const achievementGiven = (mark = '!'): Check => needed('lastfinishratio', `上年达成率不能为空${mark}`)

export const achieved = (question = '上年达成率<70%,你确定要提交吗?') =>
  all(achievementGiven(), ({ formData, confirm }) => num(formData.lastfinishratio) < 70 && confirm(question))

export const rowsNotRaised =
  (mark = '!'): Check =>
  ({ formData, rows, refuseIf }) =>
    refuseIf(
      rows('uf_sxxmzmxlszx').some((row, n) => num(row.spsxed) > num(formData.spsed?.[n])),
      `审批授信额度值不能超过前一个授信额度值${mark}`,
    )

/** A line below the limit that needs no mortgage is authorised here, and the later nodes are skipped. */
export const skipIfSmall = (decided: 'ratifycreditamount' | 'suggcreditamount'): Step => ({
  show: ['hjjycredited'],
  checks: [
    async page => {
      const { formData, fill, answer } = page
      const amount = formData[decided]
      const skips = num(amount) < num(formData.hjjycredited) && formData.sellcredittype !== saleTypes.secured
      const authedtotalcredit = skips ? totalWith(amount, page, await findCreditAmount(page)) : ''
      // What was authorised here before does not stand for what the later nodes decide.
      fill({ authcreditamount: skips ? amount : '', authvalidenddate: skips ? formData.validenddate : '', authedtotalcredit })
      answer('isskip', skips)
    },
  ],
})
