import { defineForm, field, fillFrom, fixed, num, onAnyFailure, over, type PageOf, times } from '@/flow'
import type * as lookups from './lookups.server'

const budget = defineForm('uf_monthbudget', {
  creatperson: field.person('申请人'),
  creatdate: field.date('申请日期'),
  department: field.department('省区'),
  budgetorg: field.department('预算组织'),
  budgetmonth: field.text('预算月份'),
  fee1: field.money('申请费用'),
  incomebudget: field.money('当月预算收入'),
  fees: field.number('费用占收入比(%)'),
  rate: field.number('核定费用率'),
  yearfeesum: field.money('年度营销费用预算'),
  uf_cashreimbursement: field.table('费用明细', { secondmemu: field.select('费用科目'), budgetamount: field.money('预算金额') }),
})
  .outline()
  .asks<typeof lookups>()
type Page = PageOf<typeof budget>

/** A figure that cannot be had holds nothing up, and stays as it is stored, unless that may be of another province or month. */
const ifAnswered = <X>(answer: Promise<X>) => onAnyFailure(answer, undefined)

const year = (date: string) => date.slice(0, 4)
const month = (date: string) => date.slice(5, 7)
/** A request of December counts for the year after. */
const budgetYear = (date: string) => (month(date) === '12' ? String(Number(year(date)) + 1) : year(date))

/** Takes the date that the request was written on from the server. */
async function setDefault({ formData, value }: Page) {
  if (formData.requestid) formData.creatdate = (await ifAnswered(value.creationDate())) || formData.creatdate
}

/** The province to which the marketing plan attaches the author, else his own unit. */
const setDefault2 = fillFrom(async ({ formData, find }: Page) => {
  let units = await ifAnswered(find.plannedProvince(formData.creatperson))
  if (units?.length === 0) units = await ifAnswered(find.unitOf(formData.creatperson))
  return units?.map(({ id, objname }) => ({ department: id, department_name: objname }))
}, 'department')

/** The fee rate that was set for the province. */
const contrlRate = fillFrom(
  ({ formData, find }: Page) => ifAnswered(find.feeRate(formData.department, budgetYear(formData.creatdate))),
  'rate',
)

const monthPriceSum = fillFrom(
  ({ formData: { department, creatdate }, find }: Page) =>
    ifAnswered(find.monthIncome(department, year(creatdate), month(creatdate).replace(/^0/, ''))),
  'incomebudget',
)

const yearbudgetSum = fillFrom(
  ({ formData, find }: Page) => ifAnswered(find.yearFees(formData.department, budgetYear(formData.creatdate))),
  'yearfeesum',
)

function setFeeShare({ formData }: Page) {
  const { fee1, incomebudget } = formData
  formData.fees = num(incomebudget) ? fixed(over(times(fee1, 100), incomebudget), 2) : '0'
}

/** A province's fee budget for a month, set against its budgeted income. */
export default budget.workflow('8a8ad0a03cece313013cf01a15cc03db', '月度预算', {
  '8a8ad0945548e36a0155afdbb2824ba1': {
    doAfterGetData: [setDefault, setDefault2, contrlRate, monthPriceSum, yearbudgetSum],
    submitBefore: setFeeShare,
  },
  '8a8ad0944da2cfbb014dac79f10408f7': {},
  '8a8ad09454dce8830154e5965df90eed': {},
  '8a8ad0a03cece313013cf01c3a0303ee': {},
  '8a8ad0a03cece313013cf01dba99040f': {},
})
