import type { Sample } from '@gateway/sample'
import { technicalVerdicts } from '../shared/packagingCopy'
import { labelNotFeasible } from '../shared/packagingReview'
import { qualityChoices, verdictChoices, wallPaintCopy } from '../shared/packagingReview.server'

export const sample: Sample = {
  main: { ...wallPaintCopy, title: '净味全效内墙乳胶漆包装文案评审', reason: '新品上市在即，桶身中英文文案请各部门确认。' },
  refused: { '8a8acee281d63fa10181d78e8b433f52': { main: { netcontent: labelNotFeasible } } },
  choices: {
    ...verdictChoices(['tracontrol', 'zqbsh', 'legalrisk', 'yfbyj', 'cpqhpupose', 'centerpo', ...Object.keys(technicalVerdicts)]),
    ...qualityChoices,
  },
}
