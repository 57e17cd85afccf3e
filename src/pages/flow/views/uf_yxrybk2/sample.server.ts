import { idFrom } from '@gateway/make/chance'
import { inDays, type Sample } from '@gateway/sample'

export const sample: Sample = {
  main: {
    replacedate: inDays(0),
    attendancetype: idFrom('8a8ad0f8634446dc01634c963711065c', '上班卡'),
    attendancedate: inDays(-1),
    attendancetime: '08:30',
    sy: '<p>一早陪经销商到工地看样板墙，忘记打卡。</p>',
  },
  choices: {
    address: { site: '项目工地', store: '经销商门店', office: '驻外办事处' },
  },
}
