import type { Sample } from '@gateway/sample'

export const sample: Sample = {
  main: { change: '高速分散由30分钟调整为25分钟，灌装前增加一道过滤。', reason: '新分散机投用后细度提前达标' },
}
