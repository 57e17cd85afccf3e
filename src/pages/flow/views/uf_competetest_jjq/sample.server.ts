import type { Sample } from '@gateway/sample'

export const sample: Sample = {
  main: {
    title: '水性木器清面漆竞品测试',
    proname: '水性双组份哑光清面漆',
    testitem: '硬度、耐黄变性、干燥时间',
    reason: '客户反映竞品干燥更快，需要对比验证',
  },
}
