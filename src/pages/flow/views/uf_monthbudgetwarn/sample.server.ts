import type { Sample } from '@gateway/sample'

export const sample: Sample = {
  main: { warncontent: '下月管理费用预算已开始填报，请于25日前完成' },
  layouts: { '8a8ad0944b3320fc014b334264b72599': { main: { warncontent: '各部门下月管理费用预算已提交' } } },
  choices: { warntype: { filing: '预算填报提醒', review: '预算审核提醒' } },
}
