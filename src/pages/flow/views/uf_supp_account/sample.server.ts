import type { Sample } from '@gateway/sample'

export const sample: Sample = {
  main: { reason: '供应商已通过准入，需开通账号参与在线报价。' },
}
