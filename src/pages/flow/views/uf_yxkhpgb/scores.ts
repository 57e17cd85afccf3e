import { field, type Field } from '@/flow'

const raters = {
  fbzgpf: '(城市经理)',
  sqjlpf: '(省区经理评分)',
  dqjlpf: '(大区经理评分)',
  zsljpf: '(招商经理评分)',
  sybpf: '(事业部评分)',
  qdbpf: '(渠道部评分)',
}
type Rater = keyof typeof raters
const numbers = [1, 2, 3, 4, 5] as const
type Score = `${Rater}${(typeof numbers)[number]}`

const usualCriteria = ['行业TOP3大客户', '更聚焦恒澜达生意', '公司化运营狼性团队', '年轻化互联网思维', '强零售基因']
const decoratorCriteria = ['客户综合年营业收入', '更聚焦恒澜达生意', '恒澜达客户合作装企数量', '公司化运营狼性团队', '客户配套服务']
const criteriaByProductLine: Record<string, string[]> = {
  '8a8acee27138b72f017139f917380980': usualCriteria,
  '8a8acee27138b72f017139f917380982': ['行业TOP5大客户', '更聚焦恒澜达生意', '公司化运营狼性团队', '年轻化互联网思维', '强零售基因'],
  '8a8acee27138b72f017139f917380988': ['行业客户', '更聚焦恒澜达生意', '团队运营', '年轻化互联网思维', '强零售基因'],
  '8a8acee27138b72f017139f917380987': decoratorCriteria,
  '8a8acee27c177fb4017c1c7d98b31ad1': decoratorCriteria,
}

/** Each score column, `fbzgpf1` to `qdbpf5`, with its label. */
export function scoreLabels(productLine = '') {
  const criteria = criteriaByProductLine[productLine] ?? usualCriteria
  return Object.entries(raters).flatMap(([rater, suffix]) => numbers.map(n => [rater + n, criteria[n - 1] + suffix] as [Score, string]))
}

export const scoreColumns = Object.fromEntries(scoreLabels().map(([key, label]) => [key, field.number(label)])) as Record<Score, Field>

export const scoresOf = (rater: Rater) => numbers.map(n => `uf_levelassess.${rater}${n}` as const)
