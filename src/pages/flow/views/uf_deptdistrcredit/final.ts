import { daysBetween, given, num, onRefusalOnly, plus } from '@/flow'
import { creditTypes, saleTypes } from '../shared/creditSales'
import { achieved, achievementGiven, rowsNotRaised } from './checks'
import type { Page } from './fields'
import { findCreditAmount, totalWith } from './liveCredit'
import { type Check, openIfMissing, type Step } from './node'
import { authorised } from './steps'

/** The node starts from an earlier amount and the end that was applied for; gives the fields that it filled. */
function startFrom({ formData }: Page, amount: string) {
  const filled: ('authcreditamount' | 'authvalidenddate')[] = []
  if (num(formData.authcreditamount) === 0) {
    formData.authcreditamount = amount
    filled.push('authcreditamount')
  }
  if (!formData.authvalidenddate) {
    formData.authvalidenddate = formData.validenddate
    filled.push('authvalidenddate')
  }
  return filled
}

function lineLabel({ formData: { credittype, sellcredittype } }: Page) {
  if (credittype === creditTypes.temporary) return '临时授信信用批准额度:'
  if (credittype !== creditTypes.formal) return
  return { [saleTypes.unsecured]: '正式授信信用批准额度:', [saleTypes.secured]: '正式授信抵押批准额度:' }[sellcredittype]
}

async function expectedTotal(page: Page) {
  const { formData } = page
  const credit = (formData.globalCreditObj ??= await findCreditAmount(page))
  return totalWith(formData.authcreditamount, page, credit)
}

/** The total follows the authorised amount. */
async function changeRatifyCredit(page: Page) {
  if (page.formData.authcreditamount) page.formData.authedtotalcredit = await expectedTotal(page)
}

/** What is wrong with the total, in the node's words for one that is too low and one that does not add up. */
async function checkAuthedtotalcredit(page: Page, tooLow: string, wrong: string) {
  const { authcreditamount, authedtotalcredit } = page.formData
  if (isNaN(parseFloat(authcreditamount))) return '批准额度必须是数字!'
  if (isNaN(parseFloat(authedtotalcredit))) return '批准后赊销总额度必须是数字!'
  if (num(authcreditamount) > num(authedtotalcredit)) return tooLow
  if (plus(authedtotalcredit) !== (await expectedTotal(page))) return wrong
}

/** Ids only: the amounts of a dealer belong in no log. */
const setLog = ({ requestid, currentnode, userInfo }: Page) => console.debug('credit authorisation', requestid, currentnode, userInfo.id)

async function fitsEarlierAmounts({ formData, refuseIf, confirm }: Page) {
  const amount = num(formData.authcreditamount)
  refuseIf(!formData.ratifycreditamount, '事业部意见-批准额度 不能为空!')
  refuseIf(amount > num(formData.ratifycreditamount), '批准额度必须<=事业部批准额度!')
  if (amount !== num(formData.suggcreditamount)) await confirm('批准额度与会计部建议额度不一致,确定要提交吗?')
  if (amount < num(formData.overdueamount)) await confirm('批准额度 < 逾期欠款,你确定要提交吗?')
}

async function endsThisYear({ formData: { authvalidstartdate: start, authvalidenddate: end }, refuseIf, value }: Page) {
  refuseIf(!start, '赊销有效期开始时间不能为空!')
  refuseIf(!end, '赊销有效期结束时间不能为空!')
  refuseIf(daysBetween(start, end) < 0, '赊销有效期结束时间必须 > 开始时间!')
  const year = parseInt(await onRefusalOnly(value.serverDate(), ''), 10)
  if (!year) return
  refuseIf(daysBetween(`${year + 1}-01-01`, end) > 0, '赊销有效期结束时间只能在本年度范围!')
  // The 26th passes, although the message names the 25th.
  refuseIf(daysBetween(`${year}-12-26`, end) > 0, `有效期至只能在(${year}年1月1日~${year}年12月25日)!`)
}

/** The end that was authorised before a return may be that of a request which has been corrected since. */
async function endsAsAppliedFor({ formData, originalFormData, returned, confirm }: Page) {
  const { authvalidenddate: end, validenddate: applied } = formData
  if (returned && end === originalFormData.authvalidenddate && daysBetween(applied, end))
    await confirm('赊销有效期结束时间与申请有效期至不一致,确定要提交吗?')
}

/** What both final nodes do, around their own check of the total and their last ones. */
const authorises = (prepare: Check, total: Check, ...last: Check[]): Step => ({
  show: authorised.show,
  edit: ['authcreditamount', 'authedtotalcredit', 'authvalidstartdate', 'authvalidenddate'],
  prepare: [openIfMissing('lastfinishratio'), prepare],
  load: [changeRatifyCredit],
  watchers: { authcreditamount: changeRatifyCredit },
  checks: [
    setLog,
    given('authcreditamount', '批准额度不能为空!'),
    ({ formData, refuseIf }) => refuseIf(num(formData.authcreditamount) < 0, '批准额度必须 >=  0!'),
    total,
    fitsEarlierAmounts,
    endsThisYear,
    ...last,
  ],
  questions: [endsAsAppliedFor],
})

export const authorisesApplied = authorises(
  page => {
    const { formData, rows } = page
    const approved = rows('uf_sxxmzmxlszx').find(({ dept }) => dept === formData.distrdept)?.spsxed ?? ''
    startFrom(page, num(approved) ? approved : formData.applycreditamount)
    const label = lineLabel(page)
    if (label) page.label({ authcreditamount: label })
  },
  async page => {
    const fault = await checkAuthedtotalcredit(page, '批准后赊销总额度必须 >= 批准额度!', '')
    if (fault) page.toast(fault)
    page.refuseIf(fault !== undefined, '批准后赊销总额度计算错误')
  },
  achievementGiven(),
  rowsNotRaised('!!!'),
)

export const authorisesSuggested = authorises(
  page => {
    page.require(['authcreditamount', 'authvalidenddate'])
    page.require(startFrom(page, page.formData.suggcreditamount), false)
    const label = lineLabel(page)
    page.formData.bp = label ? `1、${label}` : ''
    page.show('bp', !!label)
  },
  async page => {
    const fault = await checkAuthedtotalcredit(page, '批准后赊销总额度必须>= 批准额度!', '批准后赊销总额度计算错误!')
    if (fault) page.refuse(fault)
  },
  achieved(),
)
