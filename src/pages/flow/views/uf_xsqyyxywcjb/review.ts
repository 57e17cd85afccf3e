import { yes } from '../shared/staffMarketing'
import { businessFields, consumption, type Page, projectFields, proofs, regionDecision, typeFields, types } from './fields'

/* What shows once the decisions are made. */

const deal = [...proofs, 'cjje', 'cjcpsm2'] as const
const dealer = ['cjcustomer', 'cjmd', 'shbm'] as const
const dealerDecision = ['sfjxscj', 'jxssfscdd'] as const

/** By the type of business. */
export function setShoworhide({ formData: { ywtype }, show }: Page) {
  show([...regionDecision, 'notakeexp', ...deal, ...projectFields, ...consumption], false)
  if (!ywtype) show([...businessFields.filter(key => key !== 'qtzmcl'), ...dealerDecision], false)
  else if (ywtype === types.other) show([...deal, ...dealer, 'notakeexp'])
  else if (ywtype === types.home || ywtype === types.project) {
    show([...typeFields, ...regionDecision], ywtype === types.project)
    show(dealerDecision, ywtype === types.home)
  }
}

/** By the dealer's answer. */
export function setjxShoworhide({ formData: { sfjxscj }, show }: Page) {
  if (!sfjxscj) return
  show('notakeexp', sfjxscj !== yes)
  show([...deal, ...consumption], sfjxscj === yes)
  if (sfjxscj === yes) show(dealer)
}

/** By the region's answer. */
export function setqxShoworhide({ formData: { sfkqycj }, show }: Page) {
  if (!sfkqycj) return
  show('notakeexp', sfkqycj !== yes)
  show(projectFields, sfkqycj === yes)
}
