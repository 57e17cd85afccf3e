import type { Sample } from '@gateway/sample'
import { personId } from '@gateway/tables/company'

export const sample: Sample = {
  main: { arrears: 86_400, newmanager: personId(41), reason: '区域调整，欠款已与客户对账确认，由新区域经理继续催收。' },
}
