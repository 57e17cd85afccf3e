import type { Sample } from '@gateway/sample'

export const sample: Sample = {
  main: {
    title: '新品上市三个月跟踪',
    proname: '净味抗甲醛内墙漆',
    content: '回访12个工地，施工性良好，未见质量投诉',
    reason: '新品上市后例行跟踪',
  },
}
