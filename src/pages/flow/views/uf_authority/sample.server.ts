import type { Sample } from '@gateway/sample'

export const sample: Sample = {
  main: { oaname: '样漆领用流程', content: '<p>单次5000元以内的样漆领用改由大区经理终审，超过的仍报营销中心总监审批。</p>' },
  choices: { relateoa: { 'oa-workflow': '是', 'no-oa-workflow': '否' } },
}
