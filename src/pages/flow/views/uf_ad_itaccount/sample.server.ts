import type { Sample } from '@gateway/sample'

export const sample: Sample = {
  main: { systemname: 'SAP、企业邮箱', rights: '采购订单查询、收货过账', reason: '调入采购部负责树脂类原料，需开通岗位账号' },
}
