import type { Sample } from '@gateway/sample'
import { anhuiAndJiangxi } from '../shared/areas.server'

export const sample: Sample = {
  main: { province: 'anhui', city: 'hefei', cityselect: 'wuhu', reason: '申请为新开的门店开通墙面翻新的预约服务' },
  others: {
    selectitem: anhuiAndJiangxi,
  },
}
