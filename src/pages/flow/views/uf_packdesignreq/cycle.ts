import type { Page } from './fields'
import { batchQuantities, demandTypes } from './options'

interface Cycles {
  /** Second-level programme sorts. */
  sorts: string[]
  /** For each demand type, the days of each batch quantity; "/" is no cycle. */
  days: [string, string, string]
  /** For a batch quantity that is none of the four. */
  otherBatch?: string
  /** The requester names the cycle, whatever the demand type. */
  onDemand?: true
}

const cycles: Cycles[] = [
  {
    sorts: ['8a8ad0de6941b3b3016977abc79e606f', '8a8ad0de6941b3b3016977abc79e6070', '8a8ad0de6941b3b3016977abc79e6071'],
    days: ['22 30 38 45', '16 22 30 38', '14 18 22 25'],
  },
  { sorts: ['8a8ad0de6941b3b3016977acfee6607b'], days: ['15 18 22 30', '10 15 20 25', '6 10 15 19'] },
  { sorts: ['8a8ad0de6941b3b3016977aea4646087'], days: ['3 5 8 10', '2 4 6 8', '1 3 4 6'] },
  { sorts: ['8a8ad0de6941b3b3016977acfee56079'], days: ['30 / / /', '25 / / /', '15 / / /'], otherBatch: '/' },
  { sorts: ['8a8ad0de6941b3b3016977ac42b66075', '8a8ad0de6941b3b3016977ac42b66076'], days: ['12 15 20 /', '9 12 15 /', '6 8 10 /'] },
  { sorts: ['8a8ad0de6941b3b3016977adb26b607f', '8a8ad0de6941b3b3016977adb26b6080'], days: ['3 4 6 8', '2 3 5 7', '1 2 4 5'] },
  { sorts: ['8a8ad0de6941b3b3016977adb26b6081'], days: ['4 6 8 10', '3 4 5 7', '2 3 4 6'] },
  { sorts: ['8a8ad0de6941b3b3016977aed95c6089'], days: ['/ / / /', '/ / / /', '/ / / /'], onDemand: true },
]

/** The design cycle, and whether the requester names his own. For what is not listed it stays as it is, unless it is that of a former round. */
export function changeType({ formData, originalFormData, returned, show }: Page) {
  const { programsort2, demandtype, batchquantity } = formData
  const isComplete = !!programsort2 && !!demandtype && !!batchquantity
  const row = isComplete ? cycles.find(({ sorts }) => sorts.includes(programsort2)) : undefined
  const days = row?.days[demandTypes.findIndex(type => type === demandtype)]
  if (!isComplete || row?.onDemand || days) {
    const isAsked = isComplete && (row?.onDemand ?? demandtype === demandTypes[2])
    show('demandcycle', isAsked)
    formData.demandcycle = isAsked ? originalFormData.demandcycle : ''
  }
  const cycle = days?.split(' ')[batchQuantities.findIndex(batch => batch === batchquantity)] ?? (days && row?.otherBatch)
  if (cycle || !isComplete || returned) formData.descycle = cycle ?? ''
}
