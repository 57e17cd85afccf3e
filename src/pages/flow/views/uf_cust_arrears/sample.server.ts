import type { Sample } from '@gateway/sample'
import { personId } from '@gateway/tables/company'
import { yesNoLists } from '@/flow'

const handedOver = Object.fromEntries([1, 2, 3, 4, 5, 6, 7, 8, 9].map(item => [`jsrcheck${item}`, yesNoLists.standard.yes]))

export const sample: Sample = {
  main: { ...handedOver, arrears: 86_400, newmanager: personId(41), reason: '区域调整，欠款已与客户对账确认，由新区域经理继续催收。' },
  refused: { 'receiver-confirms': { main: { jsrflag: '' } } },
}
