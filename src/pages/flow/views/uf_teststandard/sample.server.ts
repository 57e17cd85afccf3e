import type { Sample } from '@gateway/sample'
import { supplierMaster, supplierNames } from '../shared/supplierMaster.server'

export const sample: Sample = {
  main: {
    title: '钛白粉进厂检测标准（第三版）',
    reason: '新增吸油量指标，需通知供应商按新标准供货。',
    gysmc: 'master-titanium',
    userid: '',
  },
  choices: { gysmc: supplierNames },
  others: supplierMaster,
}
