import { defineForm, field, onRefusalOnly, type PageOf } from '@/flow'
import type * as lookups from './lookups.server'

const stay = defineForm('uf_at_stay', {
  flowno: field.text('单号'),
  checkinman: field.person('入住人'),
  outman: field.text('入住人姓名'),
  rzdd: field.select('入住地点'),
  sfyf: field.text('住房情况'),
  rzfj: field.text('入住房间'),
})
  .outline()
  .asks<typeof lookups>()
type Page = PageOf<typeof stay>

const questions: Record<string, string> = {
  '8a8ad0de5dd4cee0015e2bc456bd34b2': '莆田市区是否有房',
  '8a8ad0de5dd4cee0015e2bc456bd34b3': '邛崃市区是否有房',
}
function askForSite({ formData }: Page) {
  formData.sfyf = questions[formData.rzdd] ?? '明光市区是否有房'
}

/** What the apartment service doesn't know of somebody is null. */
interface Resident {
  name: string | null
  phone: string | null
}
interface RoomDetail {
  /** 'F' when there is no room. */
  state?: string
  data?: (Resident & { dept: string | null; code: string | null; roommate?: Resident[] | null }) | null
}

/** Gets the newcomer's room from the apartment service, and tells him and his roommates. */
async function rztsmsg({ formData, returned, value, call, clear, keep, update, updateList }: Page) {
  const { flowno, checkinman, outman } = formData
  const asked = (await onRefusalOnly(value.personName(checkinman), '')) || outman
  const reply = await onRefusalOnly(call<RoomDetail>('getRoomDetail', { flowno, name: asked }), undefined)
  const room = reply?.state === 'F' ? undefined : reply?.data
  const code = room?.code
  // The one that stands there may have been given to whoever was to move in before.
  if (returned && reply && !code) clear('rzfj')
  if (!code) return
  const { phone, dept, roommate } = room
  const name = room.name || asked

  // The room is his from now on, whatever becomes of this submission.
  await update.assignRoom(code)
  keep(() => (formData.rzfj = code))
  if (phone) await update.tellNewcomer(phone, `亲爱的${name}您好，欢迎您加入恒澜达！我们安排给您的宿舍为：${code}。请您悉知！`)
  const news = `您好！近期将有一位${dept ? `来自${dept}的` : ''}同事${name},入住您所在的宿舍。请您悉知！`
  const mates = (roommate ?? []).filter(mate => mate.phone)
  if (mates.length) await updateList(ask => mates.map(mate => ask.tellRoommate(mate.phone!, (mate.name ?? '').split('-')[0] + news)))
}

/** Gives a newcomer a bed in the dormitory. */
export default stay.workflow('8a8ad0a03933f02b01394190ae72019d', '宿舍入住申请', {
  '8a8ad0a03933f02b013941837bc80148': { doAfterGetData: askForSite },
  '8a8ad0a03933f02b013941fe601c0402': {
    submitBefore: rztsmsg,
    writes: ['assignRoom'],
    elsewhere: { tellNewcomer: '已通知新住宿人员的短信', tellRoommate: '已通知同住人员的短信' },
  },
  '8a8ad0a03933f02b013941fe022d03d2': {},
  '8a8ad0a03933f02b013941fe2c8903ea': {},
  '8a8ad0a03933f02b013941ffa9550449': {},
  '8a8ad0a03933f02b013941ffd44d0461': {},
  '8a8ad0a03933f02b0139420008f90479': {},
  '8a8ad0c364b5f86e0164ee4c43e77e35': {},
  '8a8ad0de5dd4cee0015e2bd11d463f21': {},
})
