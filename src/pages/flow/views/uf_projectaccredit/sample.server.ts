import type { Sample } from '@gateway/sample'

export const sample: Sample = {
  lookupsOnlyFill: true,
  main: { position: '区域经理' },
}
