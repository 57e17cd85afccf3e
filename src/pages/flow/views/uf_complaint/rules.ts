import { anyOf, cascade, onAnyFailure, requireBy, requireWhen, showBy, showWhen } from '@/flow'
import { projectDivisions } from '../shared/ids'
import { keys, type Name, type Page } from './fields'
import { changeTypes, furnitureDivision, restrictedUnit, types, withChecklist } from './ids'

/** Shows the group of the complaint's type, as far as the node has it; without a type all stay. */
export function showType(shown: Name[]) {
  const groups = { ...keys, quality: [...keys.quality, ...keys.findings] }
  const cases = Object.entries(types).map(
    ([type, id]) => [id, groups[type as keyof typeof types].filter(key => shown.includes(key))] as const,
  )
  return showBy('complainttype', Object.fromEntries(cases), 'keep')
}

/** Furniture makers and building sites are named only for the divisions that serve them. */
export const byDivision = [
  showWhen('zlquestiondept', furnitureDivision, ['zlfurniture', 'zlfurnitureadds']),
  showWhen('zlquestiondept', projectDivisions, ['sfdc', 'zlproject', 'zlprojectadds']),
  requireWhen('zlquestiondept', projectDivisions, 'sfdc'),
]

export const showChecklist = showWhen('cpzllx', withChecklist, keys.checklist)

/** Asks for the value of the goods, the damages or both, by the kind of settlement. */
export const watchZlchangetype = requireBy('zlchangetype', {
  [anyOf(...changeTypes.goods, ...changeTypes.both)]: 'thhmoney',
  [anyOf(...changeTypes.both, ...changeTypes.damages)]: 'zlreparation',
})

/** Offers the places of the province into which goods were sold. */
export const chbyshengWatch = cascade('chbysheng', ['chbyshi', 'chbyxian'])

export function restrictByRecord({ userInfo, hideHistory }: Page) {
  if (userInfo.orgid === restrictedUnit) hideHistory()
}

/** Here the server's record of the user decides who sees the history; without its answer the phone's record holds. */
export const restrictByServer = (button?: 'forward') => async (page: Page) => {
  const found = await onAnyFailure(page.value.restrictedPerson(page.userInfo.id), undefined)
  if (found === undefined) return restrictByRecord(page)
  if (found !== page.userInfo.id) return
  page.hideHistory()
  if (button) page.hideButton(button)
}
