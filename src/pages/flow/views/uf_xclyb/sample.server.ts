import type { Sample } from '@gateway/sample'

export const sample: Sample = {
  main: { myyj: '灌装线换色时清洗管路要四十分钟，建议增加一套备用管路。', reason: '缩短换色时间' },
  refused: { '8a8acee27b37e003017b38072b430f70': { main: { myyj: '换色太慢' } } },
}
