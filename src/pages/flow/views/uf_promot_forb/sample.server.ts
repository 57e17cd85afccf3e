import type { Sample } from '@gateway/sample'

export const sample: Sample = {
  main: { memo: '该客户跨区域窜货已查实，本期不再享受返利。' },
  choices: { promotion: { 'spring-rebate': '春季内墙漆进货返利方案' } },
}
