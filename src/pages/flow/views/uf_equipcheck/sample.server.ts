import { inDays, type Sample } from '@gateway/sample'

export const sample: Sample = {
  main: { equipment: '2号高速分散机', checkdate: inDays(-1), result: '防护罩松动，接地线老化，需停机更换。', reason: '月度设备安全检查' },
}
