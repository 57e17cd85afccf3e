import type { Sample } from '@gateway/sample'
import { copyTexts, technicalVerdicts } from '../shared/packagingCopy'
import { departments, notFeasible } from '../shared/packagingReview'
import { departmentNames, qualityChoices, remarkWords, verdictChoices, wallPaintCopy } from '../shared/packagingReview.server'
import { changedTexts } from './changes'

const { trade, securities, legal, research, technical, secondTechnical, quality } = departments
const kinds = Object.keys(changedTexts)

export const sample: Sample = {
  main: {
    ...wallPaintCopy,
    title: '净味全效内墙乳胶漆技术资料变更',
    reason: '配方升级后产品参数有调整，包装及说明书同步更新。',
    sebzwa: [kinds.slice(1, 3).join(), kinds.slice(6, 9).join()],
    hqbm: [trade, securities, legal, research].join(),
  },
  layouts: {
    '8a8ad0944b573a24014be8aa223446c6': { main: { hqbm: quality } },
    '8a8ad0944b573a24014be8aa25024725': { main: { hqbm: [technical, secondTechnical].join() } },
  },
  refused: { '8a8ad0944b573a24014be8aa27f04784': { main: { legalrisk: notFeasible, flqt: '性能宣称缺少检测报告' } } },
  choices: {
    ...verdictChoices(['tracontrol', 'qtzqb', 'legalrisk', 'yfbyj', 'cpqhpupose', 'chairman', ...Object.keys(technicalVerdicts)]),
    ...qualityChoices,
    hqbm: departmentNames,
    sebzwa: Object.fromEntries(Object.entries(changedTexts).map(([kind, [chinese]]) => [kind, copyTexts[chinese].label])),
  },
  words: remarkWords,
}
