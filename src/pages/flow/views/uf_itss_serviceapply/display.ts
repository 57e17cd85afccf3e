import { holds, isNo, isYes, requireWhen, type Rule, showWhen } from '@/flow'
import type { Keys, Page } from './fields'
import { developmentType, dissatisfied, serviceType } from './options'

/* What shows and is required by what the request holds. Where the fields are closed, only the showing counts. */

function demand({ show, require }: Page, keys: Keys, when: boolean) {
  show(keys, when)
  require(keys, when)
}
const demandFor = (types: string[], keys: Keys) => (page: Page) => demand(page, keys, holds(page.formData.servicetype, types))

const { development, numbered, numberedAndApproved, approved } = serviceType
export const approvalFields = demandFor([numberedAndApproved], ['isapproval'])
export const approvalFieldsWide = demandFor([numberedAndApproved, approved], ['isapproval', 'ywlb'])
export const approvalFieldsWithCategory = demandFor([numberedAndApproved], ['isapproval', 'ywlb'])
export const processNumber = demandFor([numbered, numberedAndApproved], ['lcbh'])

export const planning = ['iswb', 'xqnyd', 'yjstartdate', 'yjenddate'] as const
export const documents = ['ywcsfile', 'userfile'] as const

/** The planning, and more, of the first type of development. */
export const developmentDetails =
  (more: Keys = []) =>
  ({ formData, show, require }: Page) => {
    const planned = formData.developtype === developmentType.first
    show([...planning, ...more], planned)
    require(['iswb', 'yjstartdate', 'yjenddate'], planned)
  }
export const developmentDetailsThreeWay: Rule<Page>[] = [
  developmentDetails(['zddevelop', 'developtypedel']),
  showWhen('developtype', developmentType.second, 'developtypedel2'),
]

export function developmentTypeShort(page: Page) {
  const developing = page.formData.servicetype === development
  demand(page, ['developtype'], developing)
  page.require('servicetypedetail', developing)
}
/** With another type of service, a detail that shows goes on showing. */
export function developmentTypeFull(page: Page) {
  const { servicetype, developtype } = page.formData
  developmentTypeShort(page)
  if (servicetype !== development) return page.require(['developtypedel', 'developtypedel2'], false)
  demand(page, ['developtypedel'], developtype === developmentType.first)
  demand(page, ['developtypedel2'], developtype === developmentType.second)
}

/** Only a development service shows its type and supplier, and only the first type the block. */
export const developmentBlock =
  (block: Keys) =>
  ({ formData, show }: Page) => {
    const developing = formData.servicetype === development
    show(['developtype', 'suppliercode'], developing)
    show(block, developing && formData.developtype === developmentType.first)
  }

export const attachments: Rule<Page>[] = [requireWhen('isyth', isYes, 'ythfile'), requireWhen('iscode', isYes, 'filepublic')]

/** Nobody assesses a problem that he says belongs to another module. */
export const moduleFields =
  (more: Keys = []) =>
  ({ formData, require }: Page) =>
    require([...more, 'priority', 'problemeva'], !isNo(formData.ismodule))

export const satisfaction: Rule<Page> = showWhen('satisfydegree', dissatisfied, 'reason')
