import type { Sample } from '@gateway/sample'

export const sample: Sample = {
  words: { '吐槽事项.*': ['样漆领用流程'], '具体内容表述.*': ['小额领用也要经过五级审批，建议由部门负责人终审。'] },
}
