import type { Sample } from '@gateway/sample'

export const sample: Sample = {
  main: { goodsname: '实验室高速分散机', suppname: '恒力五金机电有限公司', amount: 18_600, reason: '原有分散机已到报废年限' },
}
