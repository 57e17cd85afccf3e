import { notify } from '@/runtime'
import { stay } from '@/runtime/stay'
import { officeApi } from '@/utils/officeApi'
import { request } from '@/utils/request'

export const planLabels = { mwork: '上午日程', awork: '下午日程', ework: '晚上日程', understand: '今日悟道', summary: '工作总结' }
export type Plan = Record<keyof typeof planLabels, string>

export interface ScheduleRow extends Omit<Plan, 'summary'> {
  id: string
  creator: string
  objname: string
  begdate: string
  /** 1: the user may like it, comment on it and read its reflection. */
  canOperate: number
  /** Whether the user has liked it, and how many have; the same of comments. */
  thumbsMe: number
  thumbsAll: number
  dpMe: number
  dpAll: number
  /** The user has just tapped its like. */
  ClickStatus?: boolean
}

interface Said {
  dpuser: string
  dpuserName: string
  dpdate: string
}
export interface Comment extends Said {
  id: string
  dpcontent: string
  replyList?: (Said & { dpremark: string })[]
}
export interface Schedule extends Plan {
  requestid: string
  name: string
  begdate: string
  /** 1: the user has liked it. */
  isDp: number
  /** All who have, joined by ",". */
  usernames: string
  scheduleDpList: Comment[]
}

/** Sends something; true when the server took it. Of anything else the user has been told. */
export const send = async (path: string, body: object) => (await request(path, body).catch(() => undefined))?.code === 200

/** Whose call is on its way: another user's never ends here. */
const liking = new Map<string, typeof stay>()
/** Likes a schedule or takes that back, one call at a time. Every page that shows it learns of it by the notice. */
export async function setLike(requestid: string, liked: boolean) {
  if (liking.get(requestid) === stay) return
  liking.set(requestid, stay)
  const done = await send(officeApi.thumbsUpSet, { requestid, operate: liked ? '1' : '2' })
  liking.delete(requestid)
  if (done) notify('scheduleLiked', { requestid, liked })
}
