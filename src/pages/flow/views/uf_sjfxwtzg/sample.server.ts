import { inDays, type Sample } from '@gateway/sample'

export const sample: Sample = {
  main: {
    sjfxbt: '钛白粉库存账实不符',
    zgcs: '领料改为扫码过账，每月末由财务监盘。',
    zgqx: inDays(30),
    reason: '按存货管理审计报告的要求整改',
  },
}
