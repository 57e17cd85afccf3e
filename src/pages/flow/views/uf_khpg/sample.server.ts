import type { Sample } from '@gateway/sample'
import { fullOpinion } from '../shared/dealerAssessments.server'
import { typeScoreFields } from './customerTypes'

export const sample: Sample = {
  main: {
    custname: 'scored-dealer',
    reason: '客户申请成为当地经销商，请评分',
    provinceadvice: fullOpinion,
    ...Object.fromEntries(Object.entries(typeScoreFields).map(([key, { label }]) => [key, label === '总分' ? 81 : 9])),
  },
  choices: {
    custname: { 'scored-dealer': '嘉兴宏泰建材有限公司' },
    customertype: { '8a8acee27e042e21017e052c05591ed2': '家装客户', '8a8acee27e042e21017e052c05591ed1': '零售客户' },
  },
}
