import type { Sample } from '@gateway/sample'
import { personId } from '@gateway/tables/company'

const applicant = personId(43)

export const sample: Sample = {
  main: { title: '供应商来访预约', appliier: applicant, staffname: applicant, ismanager: '', reason: '树脂供应商来厂做技术交流' },
  choices: {
    reservationtype: { '8a8acee26f0e00cf016f11c4a4881b16': '访客预约' },
    selfoperate: { '8a8ad0f8642a93d001642b47caf93ac0': '是', '8a8ad0f8642a93d001642b47caf93ac1': '否' },
  },
  others: { humres: [{ id: applicant, extselectitemfield3: '8a8adb63390439c30139045ff2a10029' }] },
}
