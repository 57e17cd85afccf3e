/*
 * Describes the form for booking a talk with a tutor and checks a slot as soon as it is chosen.
 * The check asks the server first; if the slot is taken, `isOwn` looks through the user's own
 * bookings before the choice is dropped. The form may change during these waits, so the day asked
 * about is kept and compared at the end.
 */
import { type Entries, required } from '@/components/request-page/entries'
import { useRequestPage, type WatcherRules } from '@/components/request-page/request-page'
import { recruitmentSeries, timeSlots } from '@/config/talks'
import { field } from '@/flow'
import { toast } from '@/runtime'
import { useUser } from '@/store/user'
import { today } from '@/utils/dates'
import { officeApi } from '@/utils/officeApi'
import { unsuccessful } from '@/utils/request'
import type { Talk } from './talks'

const taken = 400
const mostBookings = 100

/** Whether the slot is the user's own, as after a booking that got no answer. */
async function isOwn(ask: WatcherRules<Entries>['ask'], yydx: string, yyrq: string, yysj: string) {
  // One page is read, so a booking beyond the first 100 is not found. No data counts as not his
  // own.
  const { data } = await ask<Talk[]>(officeApi.getMyReservation, { conditions: '', current: 1, size: mostBookings })
  const { id } = useUser().userInfo
  return !!data?.some(talk => talk.syr === id && talk.yydx === yydx && talk.yyrq === yyrq && talk.yysj_name === yysj)
}

/** The user's reservation of a talk with this tutor. */
export function useReservation(yydx: string, yydx_name: string) {
  const { id, objname } = useUser().userInfo
  return useRequestPage({
    title: '蓝亭预约',
    fields: {
      yyrq: required(field.date('预约日期'), { startDate: today() }),
      yysj: required(field.select('预约时间', timeSlots)),
      xzxl: required(field.select('校招序列', recruitmentSeries)),
    },
    start: { syr_name: objname, syr: id, sqr: id, yydx, yydx_name },
    submit: officeApi.submitFlowPavilionRoom,
    watchers: {
      // An emptied slot asks nothing, so `clear` sets off no further check. Messages are shown
      // here, hence `showToast: false`. Codes other than 400 are told to the user but leave the
      // slot: if the check fails for another reason, his choice stands.
      async yysj({ formData, ask, clear }) {
        const { yysj, yyrq } = formData
        if (!yysj) return
        const { code, msg } = await ask(officeApi.haveAppointmentCurrentTime, { yysj, yyrq, yydx }, { showToast: false })
        if (code === 200) return
        if (code === taken && (await isOwn(ask, yydx, yyrq, formData.yysj_name))) return void toast('您已预约该时间段')
        toast(msg || unsuccessful)
        // On another day the slot may be free.
        if (code === taken && formData.yyrq === yyrq) clear('yysj')
      },
    },
    done: named => toast(named('预约成功')),
  })
}
