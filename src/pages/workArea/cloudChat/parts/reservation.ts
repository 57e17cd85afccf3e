import { required } from '@/components/request-page/entries'
import { useRequestPage } from '@/components/request-page/request-page'
import { recruitmentSeries, timeSlots } from '@/config/talks'
import { field, today } from '@/flow'
import { toast } from '@/runtime'
import { useUser } from '@/store/user'
import { officeApi } from '@/utils/officeApi'

const taken = 400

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
      async yysj({ formData, ask, clear }) {
        const { yysj, yyrq } = formData
        if (!yysj) return
        const { code } = await ask(officeApi.haveAppointmentCurrentTime, { yysj, yyrq, yydx })
        // On another day the slot may be free.
        if (code === taken && formData.yyrq === yyrq) clear('yysj')
      },
    },
    done: () => toast('预约成功'),
  })
}
