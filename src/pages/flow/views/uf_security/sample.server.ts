import type { Sample } from '@gateway/sample'

export const sample: Sample = {
  main: { place: '上海工厂溶剂罐区', content: '罐区检修期间有外来施工人员进出，申请夜间增设一个值守岗。', reason: '罐区年度检修' },
}
