import { askAnew, num, onAnyFailure, onRefusalOnly, requireWhen, showWhen } from '@/flow'
import { elsewhere, type Page } from './fields'

export const showPlace = showWhen('newplace', elsewhere, ['province', 'city'])
export const watchNewplace = [showPlace, requireWhen('newplace', elsewhere, ['province', 'city'])]

/** A request that is not stored yet starts from what the employee has now. */
export const copyAttributes = async ({ requestid, formData, find, fill }: Page) =>
  requestid || fill(await onAnyFailure(find.attributes(formData.changeman), []))

/** The card is needed in a region into which somebody has been regularised. */
export async function watchNewpost({ formData, find, require }: Page) {
  require('glaqjyk', (await onAnyFailure(find.regularisations(formData.newregion), [])).length > 0)
}

/** The types of unit that count as a post's department, the best first. */
const departments = ['4028804d2083a7ed012083ebb988005b', '2c91a0302b19639f012b196ec20e0010']
const divisions = ['8a8ad0a038d53d3a0138d53eb75b0005', '8a8ad0a038fb30300138ffbe1acd000a']
const company = '402880c0197ea0b301197ea688870003'

const inId = (character = '') => /[a-z\d]/i.test(character)
/** The units whose ids stand in a path, from the top down, whatever stands between them. Within a longer id no other is meant. */
function unitsAlong<Unit extends { id: string }>(path: string, units: Unit[]) {
  const longestFirst = [...units].sort((a, b) => b.id.length - a.id.length)
  const found: Unit[] = []
  for (let at = 0; at < path.length; at++) {
    const unit = longestFirst.find(({ id }) => id && path.startsWith(id, at) && !inId(path[at - 1]) && !inId(path[at + id.length]))
    if (!unit) continue
    found.push(unit)
    at += unit.id.length - 1
  }
  return found
}

export async function checkDepartment({ formData, find, refuseIf }: Page) {
  const units = await onRefusalOnly(find.unitsOfPost(formData.newpost), [])
  const path = unitsAlong(units[0]?.path ?? '', units)
  const department =
    path.find(({ typeid }) => departments.includes(typeid)) ??
    path.find(({ typeid }) => divisions.includes(typeid)) ??
    path.findLast(({ typeid }) => typeid === company)
  refuseIf((department?.id ?? '') !== formData.newdept, '所选择的部门与岗位对应的部门不一致,请修改后再提交')
}

export async function warnOfProjects(page: Page) {
  const { formData, find, show, toast } = page
  const [projects] = (await askAnew(page, 'projectname', onAnyFailure(find.openProjects(formData.changeman), undefined), formData)) ?? []
  if (!projects) return
  formData.projectname = projects.num
  show('projectname')
  if (num(projects.num) > 0) toast('转岗人员名下有相关项目，请关注是否需进行转移')
}
