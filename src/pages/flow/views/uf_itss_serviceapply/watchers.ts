import { askAnew, cascade, fillAnew, isNo, isYes, onAnyFailure, type Rule } from '@/flow'
import type { Page } from './fields'

/* What follows from the approver's choices. */

const entryOf = ({ formData }: Page) => [formData.servicearea, formData.servicebelong, formData.servicemodule] as const

export const serviceareaWatch: Rule<Page> = cascade('servicearea', ['servicebelong'])
export const servicetypeWatch: Rule<Page> = cascade('servicetype', ['servicetypedetail'])

export async function servicebelongWatch({ formData, setOptions, loadOptions, clear, opening }: Page) {
  // By itself the field would offer the catalogue's areas.
  if (opening) setOptions('servicemodule', [])
  if (!formData.servicebelong) return
  clear('servicemodule')
  await onAnyFailure(loadOptions('servicemodule', formData.servicebelong), undefined)
}

/** What was told of the request's own entry stands until that is another, or may be one since a return. */
const stands = ({ opening, returned }: Page, value: string) => opening && !returned && !!value

/** What no look-up tells after another choice, the approver enters. He may have done so by the time it answers. */
function askUnless(isTold: boolean, { edit, require }: Page, keys: readonly ('dealman' | 'acceptman' | 'approvallevel')[]) {
  for (const flag of [edit, require]) flag(keys, !isTold)
}

/** Whoever is deployed on the entry of the catalogue accepts and handles the request; with several, nobody is chosen. */
export async function getDealman(page: Page) {
  const { formData, find, fill, opening, returned } = page
  if (stands(page, formData.dealman || formData.acceptman)) return
  const entry = entryOf(page)
  const people = ['dealman', 'acceptman'] as const
  const asked = entry.includes('') ? '' : find.handler(...entry)
  const handlers = (await askAnew(page, people, asked, formData)) ?? []
  const [handler] = handlers.length === 1 ? handlers : []
  if (handler) fill({ dealman: handler.id, dealman_name: handler.objname, acceptman: handler.id, acceptman_name: handler.objname })
  if (!opening || returned) askUnless(!!handler, page, people)
}

export async function deriveApprovalLevel(page: Page) {
  const { formData, find, fill, opening, returned } = page
  if (stands(page, formData.approvallevel)) return
  const [level] = (await askAnew(page, 'approvallevel', find.approvalLevel(formData.servicetype), formData)) ?? []
  if (level?.id) fill({ approvallevel: level.id, approvallevel_name: level.objname })
  if (!opening || returned) askUnless(!!level?.id, page, ['approvallevel'])
}

/** One process of the company, or one core process, among the chosen is enough. */
export async function coreprocessWatch(page: Page) {
  const { formData, find, answer } = page
  const flags = ['iscompany', 'iscoreprocess'] as const
  const asked = formData.coreprocess && find.coreProcesses(formData.coreprocess.split(','))
  const processes = await askAnew(page, flags, asked, formData)
  if (!processes?.length) return
  for (const flag of flags) {
    const anyHasIt = processes.some(process => isYes(process[flag]))
    answer(flag, anyHasIt)
  }
}

/** What is not given to a supplier goes to the developer of the entry of the catalogue. */
export async function iswbWatch(page: Page) {
  const { formData, require, find } = page
  const inHouse = isNo(formData.iswb)
  require('zddevelop', inHouse)
  await fillAnew(page, 'zddevelop', inHouse ? onAnyFailure(find.developer(...entryOf(page)), undefined) : '', formData)
}
