import type { Sample } from '@gateway/sample'

export const sample: Sample = {
  main: { carrier: '杭州远景物流有限公司', amount: 6800, reason: '工地急需补货，安排整车直送。' },
}
