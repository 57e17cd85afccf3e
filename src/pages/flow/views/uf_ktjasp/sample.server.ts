import type { Sample } from '@gateway/sample'

export const sample: Sample = {
  main: { projectname: '降低乳胶漆灌装损耗', jadesc: '灌装损耗率由0.8%降至0.3%，已稳定三个月', reason: '课题目标已达成，申请结案' },
}
