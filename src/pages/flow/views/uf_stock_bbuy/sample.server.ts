import type { Sample } from '@gateway/sample'

export const sample: Sample = {
  main: { goods: '防护手套', quantity: 400, amount: 2600, reason: '车间劳保用品按季度补充。' },
}
