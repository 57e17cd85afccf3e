import type { Sample } from '@gateway/sample'

export const sample: Sample = {
  main: { title: '灌装车间本月耗材领用', reason: '领用滤袋 200 只、防护手套 120 副。' },
}
