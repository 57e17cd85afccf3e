import type { Sample } from '@gateway/sample'

export const sample: Sample = {
  main: { title: '水性多彩涂料中试', proname: '水包砂多彩涂料', amount: 500, reason: '小试通过，放大验证生产工艺' },
}
