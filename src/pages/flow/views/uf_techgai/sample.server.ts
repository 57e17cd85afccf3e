import type { Sample } from '@gateway/sample'
import { yesNoLists } from '@/flow'

const { yes, no } = yesNoLists.staff

export const sample: Sample = {
  main: {
    project: '灌装二线自动压盖改造',
    amount: 86000,
    brandflag: [yes, no],
    brandname: '恒泰',
    reason: '人工压盖跟不上灌装速度，改造后每班可多产三百桶',
  },
  layouts: { '8a8ad0944fd5406a014ff2df762a5eaa': { main: { brandflag: yes, brandname: '' } } },
}
