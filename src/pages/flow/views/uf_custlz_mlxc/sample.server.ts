import { inDays, type Sample } from '@gateway/sample'

export const sample: Sample = {
  main: { lzrq: inDays(14), lzyy: '个人发展原因，已与经销商沟通好交接安排。' },
  choices: {
    khjl: { 'customer-manager': '蒋文斌' },
    xsjl: { 'sales-manager': '邵立群' },
    khzt: { employed: '在职', 'manager-left': '离职' },
  },
}
