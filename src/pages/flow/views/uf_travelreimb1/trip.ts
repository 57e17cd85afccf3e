import { num } from '@/flow'
import { staffTypes } from './allowance'
import { absent, ifAnswered, type Page } from './fields'

export const nodeWithoutSuperior = '8a8ad094449b41570144a063c7f6295f'
/** The place in its list of the rank that may not travel first class. */
const secondClassRank = 50

/** Two characters for the town of a clock-in, whose third word is its address. */
function placeOf(attendinfo: string) {
  if (attendinfo === absent) return absent
  const address = attendinfo.split(' ')[2] ?? ''
  const ends = [address.indexOf('省') + 1, Math.max(address.indexOf('市'), 0)]
  const town = address.slice(Math.min(...ends), Math.max(...ends))
  return (town && town.length <= 2 ? town : address.slice(0, 2)) || '无地址'
}

export function showPlaces({ rows, show }: Page) {
  for (const day of rows('uf_feereimb2')) if (day.attendinfo) day.attenditem = placeOf(day.attendinfo)
  show('uf_feereimb2.attenditem')
}

/** Whether the applicant's own car is registered and insured. */
export const showCar =
  (key: 'carnumber' | 'cldj') =>
  async ({ formData, value, find, hint, show }: Page) => {
    const registered = await ifAnswered(value.carRegistered(formData.applier))
    const insurance = (await ifAnswered(find.carInsurance(formData.applier)))?.[0]
    if (insurance) formData.carinsurance = insurance.requestid
    const text = `${registered ? '有备案,' : '无备案,'}${insurance ? `投保到期日：${insurance.enddate}` : '未投保'}`
    if (key === 'cldj') formData.cldj = text
    else hint({ carnumber: `${text},SFA详细信息请至PC端查看！` })
    show(key)
  }

export async function recordLevels({ formData, userInfo, currentnode, value }: Page) {
  formData.checkmanlv = (await ifAnswered(value.securityLevel(userInfo.id))) ?? formData.checkmanlv
  if (currentnode !== nodeWithoutSuperior) formData.checkmanlvh = (await ifAnswered(value.higherLevel(userInfo.id))) ?? formData.checkmanlvh
}

export async function countDays({ formData, returned, rows, value }: Page) {
  // What was counted before a return may be of days that have been corrected since.
  const counted = (cost: 'feezs' | 'feehs', before: string) =>
    returned ? String(rows('uf_feereimb2').filter(day => num(day[cost]) > 0).length) : before
  formData.zsday = (await ifAnswered(value.lodgingDays())) ?? counted('feezs', formData.zsday)
  formData.cqday = (await ifAnswered(value.mealDays())) ?? counted('feehs', formData.cqday)
}

/** Warns of more than ten nights; the applicant's remark tells whether he knew of them. */
export async function housetips({ formData, rows, find, toast }: Page) {
  if (rows('uf_feereimb2').filter(day => num(day.feezs) > 0).length <= 10) return
  if (!(await ifAnswered(find.juniorOfType(formData.applier, staffTypes.byAttendance)))?.length) return
  const first = (await ifAnswered(find.logRemarks()))?.[0]
  if (!first) return
  toast(
    first.remark
      ? '按照制度，原则上住宿不得超十天，请审批是否给予通过。如果同意，请继续提交，不同意，请点击退回'
      : '申请人在申请时住宿未超过十天，由于系统更新延迟，住宿现已超过十天',
  )
}

export async function warnOfFirstClass({ formData, rows, value, toast }: Page) {
  if (num(await ifAnswered(value.rankOrder(formData.baoxiaozhiji))) !== secondClassRank) return
  for (const { seat } of rows('uf_bxfpqd')) if (seat === '一等座') toast('当前职级不可报销一等座')
}

export async function showDepartmentPaths({ rows, find }: Page) {
  for (const share of rows('uf_travelcost')) {
    const path = (await ifAnswered(find.departmentPath(share.department)))?.[0]
    if (path) share.department_name = path.bmmc
  }
}
