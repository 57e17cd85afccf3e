import { choose, fillFrom, onAnyFailure } from '@/flow'
import { dealerCustomer, directCustomer, type Page } from './fields'

const paysFirst = '8a8ad0de674ea2d7016758ab237f3204'
const noPutty = '8a8ad0955df90915015e09358d0b599b'

const beforeDelivery = { payment: '0001', payment_name: '0001', paymentname: '款到发货' }
const byContract = { payment: '0002', payment_name: '0002', paymentname: '按合同条款' }
const groups = (zhz: string, cashgroup: string, name: string) => ({
  zhz,
  zhz_name: zhz,
  zhzms: name,
  cashgroup,
  cashgroup_name: cashgroup,
  cashname: name,
})

function copyApplication({ formData, fill }: Page) {
  const { customername, reqman, reqman_name, connector, address, yhzh, qyzt, qyztmc, customertype } = formData
  fill({ bankhead: customername, bankaccount: yhzh, servicemanager: reqman, servicemanager_name: reqman_name })
  fill({ familyname: connector, firstname: connector, shadress: address })
  fill({ companyid: qyzt, companyid_name: qyzt, ckcompanyname: qyztmc })
  if (customertype === directCustomer) fill({ ...byContract, ...groups('ZC02', 'ZD02', '直营客户') })
  if (customertype === dealerCustomer) fill({ ...beforeDelivery, ...groups('ZC01', 'ZD01', '经销商客户') })
}

function copyTerms({ formData, fill }: Page) {
  if (formData.customertype === directCustomer && formData.paymentdt === paysFirst) fill(beforeDelivery)
}
export const shipToProvince = ({ formData, fill }: Page) => fill({ shprovince: formData.province, shprovince_name: formData.province_name })
/** A later node may have chosen another, with its city. After a return only the watcher follows, which leaves that as it was entered. */
const presetShipTo = (page: Page) => (page.returned && (page.formData.shcity || page.formData.shcountry)) || shipToProvince(page)

const excludePutty = (page: Page) => choose(page, 'puttyornot', noPutty)
const findProfitCentre = fillFrom(
  ({ formData, find }: Page) => onAnyFailure(find.profitCentre(formData.reqman), undefined),
  ['profitcentre', 'profitname'],
)

/** Fills the master data from what the applicant entered. */
export const initializeView = {
  short: [copyApplication, excludePutty],
  full: [copyApplication, copyTerms, presetShipTo, excludePutty, findProfitCentre],
}

const known = '客户编号或客户名称已存在'
async function isKnown({ formData: { customername }, find }: Page) {
  const knownAs = async (lookup: 'customersNamed' | 'prospectsNamed') => (await onAnyFailure(find[lookup](customername), [])).length > 0
  return !!customername && ((await knownAs('customersNamed')) || (await knownAs('prospectsNamed')))
}

/** Whoever numbers the customer learns whether its name is known already. */
export async function watchCustid(page: Page) {
  const { formData, toast, require, opening } = page
  if (opening || !(await isKnown(page))) return
  formData.customername = ''
  // Or the customer would be saved without a name.
  require('customername')
  toast(known)
}
/** The name that he then gives may be known, too. */
export async function refuseKnown(page: Page) {
  const { formData, originalFormData, refuseIf } = page
  const isGiven = (['custid', 'customername'] as const).some(key => formData[key] !== originalFormData[key])
  refuseIf(isGiven && (await isKnown(page)), known)
}
