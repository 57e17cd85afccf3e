import type { Sample } from '@gateway/sample'

export const sample: Sample = {
  main: { reason: '岗位调动', content: '经销商档案、未结订单及样板间钥匙' },
  choices: { yglx: { 'handover-sales': '销售人员', 'handover-office': '后勤人员' } },
}
