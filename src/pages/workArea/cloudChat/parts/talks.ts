import type { IconName } from '@/config/icons'
import { officeApi } from '@/utils/officeApi'

export interface Tutor {
  id: string
  objname: string
  headimg?: string
  gender?: string
  /** His id among the company's people. */
  userid?: string
}

/** A talk, as one of the personal lists tells of it. */
export interface Talk {
  id?: string
  /** Who booked it. */
  syr: string
  syr_name: string
  /** The tutor: his id in the programme, and among the company's people. */
  yydx: string
  yydx_id?: string
  yydx_name: string
  headimg?: string
  yyrq: string
  yysj_name: string
  state?: string
  /** The rating, such as "四星". */
  bcdhmyd_name?: string
  /** The evaluation or the saying. */
  content?: string
}

export const talkLists: { name: string; type: string; icon: IconName; path: string }[] = [
  { name: '我的预约', type: 'myAdvance', icon: 'schedule', path: officeApi.getMyReservation },
  { name: '我的评价', type: 'myComment', icon: 'star', path: officeApi.getMyEvaluation },
  { name: '我的亭语录', type: 'myChat', icon: 'chat', path: officeApi.getMyPavilionSayingsByYydx },
]

/** None for a talk that is not rated, or in words that we don't know. */
export const starsOf = ({ bcdhmyd_name }: Talk) => ['一星', '二星', '三星', '四星', '五星'].indexOf(bcdhmyd_name ?? '') + 1

/** Whom the user talks to: a tutor to whoever booked, everybody else to the tutor. */
export const partnerOf = (talk: Talk, isTutor: boolean) =>
  isTutor ? { id: talk.syr, name: talk.syr_name } : { id: talk.yydx_id || talk.yydx, name: talk.yydx_name }
