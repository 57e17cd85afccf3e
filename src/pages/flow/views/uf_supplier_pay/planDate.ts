import { daysAfter, fillFrom, fixed, now, num, onAnyFailure, onRefusalOnly, today } from '@/flow'
import { hasNature, isProject, showWholeApplication } from './display'
import { keys, type Page, signed, unsigned } from './fields'

// Terms that run from the arrival of the invoice: "票到30天" with the code P30.
const namesInvoice = (formData: Page['formData']) => formData.paytermname.startsWith('票到')
const codesInvoice = (formData: Page['formData']) => formData.paycondition.startsWith('P')
const termDays = (formData: Page['formData']) => parseInt(formData.paycondition.replace('P', ''), 10)

const fromInvoice = (formData: Page['formData']) => namesInvoice(formData) && codesInvoice(formData)

/** The day on which the terms have it paid, by the last invoice or the signing. */
function dueDate({ formData, rows }: Page) {
  if (!fromInvoice(formData)) return daysAfter(formData.signtime, 1)
  return daysAfter(rows('uf_fpqd').at(-1)?.invoicedate ?? '', termDays(formData))
}

export function planDataAutoGet(page: Page) {
  const { formData, rows, toast } = page
  if (fromInvoice(formData) && !rows('uf_fpqd').length) toast('请到pc端添加!')
  formData.planpaydate ||= dueDate(page)
}
/** Since the applicant has corrected his invoices, the day that was planned may be another. */
export async function confirmPlan(page: Page) {
  const { formData, originalFormData, returned, confirm } = page
  const [planned, due] = [formData.planpaydate, dueDate(page)]
  if (!returned || !due || planned === due || planned !== originalFormData.planpaydate) return
  await confirm(`计划付款日期${planned}与按付款条件推算的${due}不一致，请确认是否提交？`)
}

/** Without a deduction the whole amount is approved. One of 0 is none as long as nothing has been approved. */
export function sjkkje({ formData }: Page) {
  if (!formData.kjje || (!num(formData.kjje) && !num(formData.realpaymoney)))
    Object.assign(formData, { kjje: '0', realpaymoney: formData.payamount })
}

/** Only a note: no answer keeps nobody from submitting. */
export async function showPrepay({ formData, find, toast }: Page) {
  if (!formData.supplierno) return
  const advances = await onAnyFailure(find.advances(formData.supplierno), [])
  if (advances.length) toast(`该供应商单号（${advances.map(({ flowno }) => flowno).join()}）存在预付款`)
}

/** The type decides which natures there are to choose from. Until they come, those of another type are not on offer, and the chosen one stays. */
export async function watchPaytype(page: Page) {
  showWholeApplication(page)
  page.setOptions('fkxmxz', [])
  if (hasNature(page.formData.paytype)) await page.loadOptions('fkxmxz', page.formData.paytype)
  lxcg(page)
}

/** Some types ask for a nature, and another type asks anew. */
function lxcg(page: Page) {
  const { formData, show, require, clear } = page
  clear(['fkxmxz', ...keys.project])
  gcxmcg(page)
  show('fkxmxz', hasNature(formData.paytype))
  require('fkxmxz', hasNature(formData.paytype))
}

/** Some natures ask for the engineering project. */
export function gcxmcg({ formData, show, require, clear }: Page) {
  const asked = isProject(formData.fkxmxz)
  show(keys.project, asked)
  require(['gcxmmc', 'ismtxm'], asked)
  if (!asked) clear(keys.project)
}

/** The project brings its category. */
export const xmmccg = fillFrom(
  ({ formData, find }: Page) => formData.gcxmmc && onAnyFailure(find.projectCategory(formData.gcxmmc), undefined),
  'gcfl',
)

export function watchSignstatus({ formData, opening }: Page) {
  if (opening) return
  const isSigned = formData.signstatus === signed
  formData.signtime = isSigned ? now() : ''
  if (!namesInvoice(formData) && !codesInvoice(formData)) formData.planpaydate = isSigned ? daysAfter(today(), 1) : ''
}

export function watchInvoicedate({ formData, opening, rows }: Page) {
  if (opening || !termDays(formData)) return
  formData.planpaydate = daysAfter(rows('uf_fpqd').at(-1)?.invoicedate ?? '', termDays(formData)) || formData.planpaydate
}

export async function checkPlan({ formData, value, refuseIf }: Page) {
  const { planpaydate, applydate, realpaymoney, payamount } = formData
  const [approved, applied] = [fixed(realpaymoney, 2), fixed(payamount, 2)]
  refuseIf(!!num(payamount) && num(approved) > num(applied), `实际批准金额${approved}大于本次申请金额${applied}`)
  refuseIf(planpaydate < applydate, '计划付款日期不能小于申请日期!')
  refuseIf(formData.signstatus === unsigned, '请先签收!')
  const reviewed = await onRefusalOnly(value.reviewReached(), '')
  refuseIf(reviewed > `${planpaydate} 00:00:00`, '计划付款日期不得早于到达财务审核节点日期！')
}
