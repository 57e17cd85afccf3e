import { cascade, isNo, isYes, onAnyFailure, type Rule } from '@/flow'
import type { Page } from './fields'

/* What follows from the approver's choices. While the request arrives, these fill what is empty and leave what is stored. */

const entryOf = ({ formData }: Page) => [formData.servicearea, formData.servicebelong, formData.servicemodule] as const

export const serviceareaWatch: Rule<Page> = cascade('servicearea', ['servicebelong'])
export const servicetypeWatch: Rule<Page> = cascade('servicetype', ['servicetypedetail'])

export async function servicebelongWatch({ formData, setOptions, loadOptions, clear, opening }: Page) {
  // By itself the field would offer the catalogue's areas.
  if (opening) setOptions('servicemodule', [])
  if (!formData.servicebelong) return
  await onAnyFailure(loadOptions('servicemodule', formData.servicebelong), undefined)
  if (!opening) clear('servicemodule')
}

/** Whoever is deployed on the entry of the catalogue accepts and handles the request; with several, nobody is chosen. */
export async function getDealman(page: Page) {
  const { formData, find, fill, opening } = page
  const entry = entryOf(page)
  if (entry.includes('') || (opening && formData.dealman && formData.acceptman)) return
  const [handler, another] = await onAnyFailure(find.handler(...entry), [])
  if (!handler || another) return
  if (!opening || !formData.dealman) fill({ dealman: handler.id, dealman_name: handler.objname })
  if (!opening || !formData.acceptman) fill({ acceptman: handler.id, acceptman_name: handler.objname })
}

export async function deriveApprovalLevel({ formData, find, fill, opening }: Page) {
  if (!formData.servicetype || (opening && formData.approvallevel)) return
  const [level] = await onAnyFailure(find.approvalLevel(formData.servicetype), [])
  if (level?.id) fill({ approvallevel: level.id })
  if (level?.objname) fill({ approvallevel_name: level.objname })
}

/** One process of the company, or one core process, among the chosen is enough. */
export async function coreprocessWatch({ formData, find, answer, opening }: Page) {
  if (!formData.coreprocess) return
  const processes = await onAnyFailure(find.coreProcesses(formData.coreprocess.split(',')), [])
  if (!processes.length) return
  for (const flag of ['iscompany', 'iscoreprocess'] as const) {
    const anyHasIt = processes.some(process => isYes(process[flag]))
    if (!opening || !formData[flag]) answer(flag, anyHasIt)
  }
}

/** What is not given to a supplier goes to the developer of the entry of the catalogue. */
export async function iswbWatch(page: Page) {
  const { formData, require, find, fill, clear, opening } = page
  const inHouse = isNo(formData.iswb)
  require('zddevelop', inHouse)
  if (opening && formData.zddevelop) return
  if (inHouse) fill(await onAnyFailure(find.developer(...entryOf(page)), []))
  else clear('zddevelop')
}
