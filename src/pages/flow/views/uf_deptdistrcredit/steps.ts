import { currentReviewer, neededOnceReturned, nodeOpinions, num } from '@/flow'
import { organisedBy } from '../shared/creditSales'
import type { Amount, Page } from './fields'
import type { Step } from './node'
import { provinceNode, presidentNode } from './settings'

export const approver: Step = { show: ['currentshr'], load: [currentReviewer('currentshr', 'higherlevel2', 'higherLevelM2')] }

export const opinions: Step = {
  show: ['provincesOpinion', 'presidentOpinion'],
  load: [nodeOpinions({ provincesOpinion: provinceNode, presidentOpinion: presidentNode })],
}

/** Says who grants the credit: the division, unless the type names another unit. */
const organisationOf = (units: Record<string, 'province_name' | 'distrbigregion_name'>): Step => ({
  show: ['velto_creditorg'],
  prepare: [
    ({ formData }) => {
      if (!formData.creditorgtype) return
      const name = formData[units[formData.creditorgtype] ?? 'distrdept_name']
      formData.velto_creditorg = `赊销组织类型:${formData.creditorgtype_name},授信组织:${name}`
    },
  ],
})
export const organisation = organisationOf({ [organisedBy.province]: 'province_name' })
export const organisationOrRegion = organisationOf({
  [organisedBy.province]: 'province_name',
  [organisedBy.bigRegion]: 'distrbigregion_name',
})

/** Whether a node has decided on its amount before. Computers store 0 until it has, but after a return one may be accounting's suggestion. */
export const isDecided = ({ originalFormData: stored, returned }: Page, amount: Amount) =>
  num(stored[amount]) !== 0 || (returned && amount === 'suggcreditamount' && !!stored[amount])

/**
 * The node starts from an earlier amount. When that was corrected after a return, the decision before is not passed on unasked. What the node has
 * decided stays, where it takes 0 also that.
 */
const startFrom = (earlier: 'applycreditamount' | 'ratifycreditamount', decides: Amount, question: string, takes0 = false): Step => ({
  prepare: [
    page => {
      const { formData } = page
      if (!num(formData[decides]) && !(takes0 && isDecided(page, decides))) formData[decides] = formData[earlier] || formData[decides]
    },
  ],
  questions: [
    async ({ formData, originalFormData, returned, confirm }) => {
      const [from, amount, before] = [formData[earlier], formData[decides], originalFormData[decides]].map(num)
      if (returned && formData[earlier] && amount === before && amount !== from) await confirm(question)
    },
  ],
})
export const approveAsApplied = startFrom('applycreditamount', 'ratifycreditamount', '批准额度与经销商申请额度不一致,确定要提交吗?')
/** The same where the amount is that of the division's own row. */
export const approveByRow: Step = { questions: approveAsApplied.questions }
const isOtherwise = '建议额度与批准额度不一致,确定要提交吗?'
export const suggestAsApproved = startFrom('ratifycreditamount', 'suggcreditamount', isOtherwise)
export const suggestAsApprovedOr0 = startFrom('ratifycreditamount', 'suggcreditamount', isOtherwise, true)

async function loadParameters(page: Page) {
  const { formData, find, fill } = page
  const { custlevel, distrdept, sellcredittype } = formData
  const found = await neededOnceReturned(page, find.creditParameters(custlevel, distrdept, sellcredittype))
  if (found) fill({ creditmaxtime: '', creditcalcrule: '', ...found[0] })
}
export const parameters: Step = { show: ['creditmaxtime', 'creditcalcrule'], load: [loadParameters] }

async function loadOverdueDebt(page: Page) {
  const { formData, value } = page
  const debt = await neededOnceReturned(page, value.overdueDebt(formData.distrname, formData.distrdept))
  if (debt !== undefined) formData.overdueamount = debt || '0'
}
export const overdueDebt: Step = { load: [loadOverdueDebt] }

export const suggested: Step = { show: ['suggcreditamount'] }
export const authorised: Step = {
  show: ['suggcreditamount', 'authcreditamount', 'authedtotalcredit', 'authvalidstartdate', 'authvalidenddate'],
}

/** The node can be read on the phone, but not passed on. */
export const onComputerOnly: Step = {
  hideButtons: ['submit'],
  prepare: [({ toast }) => toast('本节点不能在手机上提交，请登录电脑端办理')],
}
