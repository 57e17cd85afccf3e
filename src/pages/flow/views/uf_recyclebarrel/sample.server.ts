import type { Sample } from '@gateway/sample'
import { yesNoLists } from '@/flow'

const { yes, no } = yesNoLists.common

export const sample: Sample = {
  main: { amount: 5400, payamount: 5400, isreceive: yes, reason: '180只乳液空桶交由回收单位处理' },
  refused: { '8a8ad0944f491ae2014f4a80fc760b78': { main: { payamount: 5000, isreceive: no } } },
}
