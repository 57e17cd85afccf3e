import type { Sample } from '@gateway/sample'
import { personId } from '@gateway/tables/company'

export const sample: Sample = {
  main: { reqman: personId(57), reason: '试用期将满，转正前评估', hravg: 86.5, hrexplain: '上级与同事评价一致，建议按期转正' },
}
