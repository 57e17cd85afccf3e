import { fillAnew, onAnyFailure, type Row } from '@/flow'
import { no, yes } from '../shared/staffMarketing'
import { businessFields, type Page, projectFields, proofs, regionDecision, type report, storeDeal, typeFields, types } from './fields'

type Fields = (typeof report)['fields']
type Entry = Exclude<keyof Fields, 'uf_khxfmx'>

/** Opens and requires fields, or locks and releases them. */
function ask({ edit, require }: Page, keys: readonly Entry[], when: boolean) {
  edit(keys, when)
  require(keys, when)
}
/** The same, but a field that came filled is not opened. What is entered here can be changed again. */
const askEmpty = (page: Page, keys: readonly Entry[], when: boolean) =>
  ask(page, when ? keys.filter(key => !page.originalFormData[key]) : keys, when)

export function showBusiness({ formData: { ywtype }, show }: Page) {
  show(businessFields, !!ywtype)
  if (ywtype === types.home) show(typeFields, false)
}

/** A home decoration goes to a dealer, any other business to a region. */
export function offerDecision(page: Page) {
  const { ywtype } = page.formData
  const home = ywtype === types.home
  page.show('clientproject', false)
  page.show('sfjxscj', !!ywtype)
  page.show(regionDecision, !!ywtype && !home)
  askEmpty(page, ['sfjxscj'], home)
  ask(page, regionDecision, !home)
}

/** A dealer who takes the business names his store and proves the deal; else the reason is asked for. */
export function watchSfjxscj(page: Page) {
  if (!page.formData.sfjxscj) return
  const taken = page.formData.sfjxscj === yes
  page.show('notakeexp', !taken)
  askEmpty(page, ['notakeexp'], !taken)
  page.show(storeDeal, taken)
  askEmpty(page, [...proofs, 'cjmd'], taken)
}

/** A region that takes the business tells of the project; else the reason is asked for. */
export function watchSfkqycj(page: Page) {
  if (!page.formData.sfkqycj) return
  const taken = page.formData.sfkqycj === yes
  page.show('notakeexp', !taken)
  ask(page, ['notakeexp'], !taken)
  page.show(projectFields, taken)
  askEmpty(page, ['customercode', 'projectname', 'projectnum', 'competitors', 'advantage', 'province', 'city', 'country', 'remarks'], taken)
}

/** Where the deal is told in words and one amount, without a store and its rows. */
export function watchDealerAnswer(page: Page) {
  const { sfjxscj } = page.formData
  const deal = ['skpzfj', 'cjcustomer', 'cjje', 'cjcpsm2'] as const
  page.show([...deal, 'shbm'], sfjxscj === yes)
  ask(page, deal, sfjxscj === yes)
  page.show('notakeexp', sfjxscj === no)
  ask(page, ['notakeexp'], sfjxscj === no)
}

/** Row by row, since only a home decoration must have any. */
export function requireConsumption({ rows, require }: Page) {
  for (const row of rows('uf_khxfmx')) require(['wlcode', 'gmsl', 'djprice', 'cpcjje'], true, row)
}

/** Names the dealer of the chosen store. */
export async function watchCjmd(page: Page) {
  const { formData, opening, find } = page
  // Where the deal was told in words, somebody has entered the dealer without a store.
  if (opening && !formData.cjmd) return
  await fillAnew(page, 'cjcustomer', formData.cjmd && onAnyFailure(find.dealerOfStore(formData.cjmd), undefined), formData)
}

export async function describeMaterial(page: Page, row: Row<Fields, 'uf_khxfmx'>) {
  if (row.wlcode) await fillAnew(page, ['wlname', 'wlgg'], onAnyFailure(page.find.material(row.wlcode), undefined), row)
}

export function needConsumption({ formData, rows, refuseIf }: Page) {
  const byDealer = formData.ywtype === types.home && formData.sfjxscj === yes
  refuseIf(byDealer && !rows('uf_khxfmx').length, '业务类型为家庭装修且经销商承接,客户消费明细必填,请添加数据')
}
