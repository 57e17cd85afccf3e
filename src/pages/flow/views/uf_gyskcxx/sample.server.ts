import type { Sample } from '@gateway/sample'

export const sample: Sample = {
  main: { conclusion: '产能和检测设备满足要求，仓库标识需整改。', reason: '准入前的现场考察。' },
}
