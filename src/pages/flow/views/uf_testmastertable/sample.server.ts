import type { Sample } from '@gateway/sample'

export const sample: Sample = {
  main: {
    title: '内墙乳胶漆性能测试',
    proname: '净味抗甲醛内墙漆',
    testitem: '耐洗刷性、对比率、低温稳定性',
    reason: '更换钛白粉后复核性能',
  },
}
