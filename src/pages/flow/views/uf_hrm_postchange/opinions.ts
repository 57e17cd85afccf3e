import { showWhen } from '@/flow'
import { consent, type Page } from './fields'

/* The parties in the order in which they are heard: each one's opinion, and what goes with it. */
export const higher = ['higheridea', 'higherreason', 'higherdate'] as const
export const outdept = ['outdeptidea', 'outdeptreason', 'outdeptdate'] as const
export const outlead = ['outleadidea', 'outleadreason', 'outleaddate'] as const
export const indept = ['indeptidea', 'indeptreason', 'indeptdate', 'indeptend'] as const
export const inlead = ['inleadidea', 'inleadreason'] as const
export const human = ['humanidea', 'humandate', 'humanend'] as const
export const hlead = ['hleadidea', 'hleadreason', 'hleaddate', 'hleadend'] as const
/** The head leader enters his own opinion in another field. */
export const head = ['headidea', 'hleadreason', 'hleaddate', 'hleadend'] as const

export type Party = typeof higher | typeof outdept | typeof outlead | typeof indept | typeof head

/** Who consents suggests dates; anybody else gives a reason. */
export const pair = ([opinion, reason, ...dates]: Party) => showWhen(opinion, consent, dates, reason)

/** The same at the party's own node, where nothing shows before there is an opinion. */
export const ownPair = (party: Party) => (page: Page) => (page.formData[party[0]] ? pair(party)(page) : page.show(party.slice(1), false))

/** The same while the opinion is being chosen: what shows is required. */
const follow =
  ([opinion, reason, ...dates]: Party) =>
  ({ formData, show, require }: Page) => {
    const consents = formData[opinion] === consent
    for (const flag of [show, require]) {
      flag(dates, consents)
      flag(reason, !consents)
    }
  }

export const watchHigheridea = follow(higher)
export const watchOutdeptidea = follow(outdept)
export const watchOutleadidea = follow(outlead)
export const watchIndeptidea = follow(indept)
export const watchHeadidea = follow(head)

export const isFirstOfMonth = (date: string) => date.slice(8, 10) === '01'

/** Who consents must suggest the first of a month. */
export const onTheFirst =
  ([opinion, , date]: Party, message: string) =>
  ({ formData, refuseIf }: Page) =>
    refuseIf(formData[opinion] === consent && !isFirstOfMonth(formData[date]), message)
