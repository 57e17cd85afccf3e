import type { Sample } from '@gateway/sample'

export const sample: Sample = {
  main: { title: '钛白粉样品检验', reason: '新批次样品已到厂，请检验白度、遮盖力和吸油量。' },
}
