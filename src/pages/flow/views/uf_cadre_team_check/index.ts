import { defineForm, field, keysOf, num, onAnyFailure, onRefusalOnly, type PageOf, showWhen } from '@/flow'
import { type Band, bandOf, from, meanOf, optionsOf, roundNums, writeBand } from '../shared/scoreBands'
import type * as lookups from './lookups.server'

const ratings: Band[] = [
  { id: '8a8acee27a0d5a88017a12bf5d2a1599', word: '好', fits: from(95) },
  { id: '8a8acee27a0d5a88017a12bf5d2a1598', word: '较好', fits: from(90) },
  { id: '8a8acee27a0d5a88017a12bf5d2a1597', word: '一般', fits: from(80) },
  { id: '8a8acee27a0d5a88017a12bf5d2a1596', word: '较差', fits: from(70) },
  { id: '8a8acee27a0d5a88017a12bf5d2a1595', word: '差', fits: from(0) },
]
const rating = (label: string) => field.select(label, optionsOf(ratings))

const evaluation = {
  kpjg: field.longText('考评结果'),
  whrtrlzybpf: field.number('文化认同·人力资源部评分'),
  whrtztpj: field.number('文化认同·总体评分'),
  whrtpjyj: rating('文化认同·评价'),
  gzsjqlzybpf: field.number('工作实绩（一）·人力资源部评分'),
  gzsjqztpj: field.number('工作实绩（一）·总体评分'),
  gzsjqpjyj: rating('工作实绩（一）·评价'),
  gzsjhlzybpf: field.number('工作实绩（二）·人力资源部评分'),
  gzsjhztpj: field.number('工作实绩（二）·总体评分'),
  gzsjhpjyj: rating('工作实绩（二）·评价'),
  ldnlqlzybpf: field.number('领导能力（一）·人力资源部评分'),
  ldnlqztpj: field.number('领导能力（一）·总体评分'),
  ldnlqpjyj: rating('领导能力（一）·评价'),
  ldnlhlzybpf: field.number('领导能力（二）·人力资源部评分'),
  ldnlhztpj: field.number('领导能力（二）·总体评分'),
  ldnlhpjyj: rating('领导能力（二）·评价'),
  dtzylzybpf: field.number('带头作用·人力资源部评分'),
  dtzyztpj: field.number('带头作用·总体评分'),
  dtzypjyj: rating('带头作用·评价'),
}
const team = defineForm('uf_cadre_team_check', {
  yjbm: field.department('一级部门'),
  fgld: field.person('分管领导'),
  zjysnums: field.integer('总监及以上人数'),
  fzjnums: field.integer('副总监人数'),
  ...evaluation,
})
  .outline()
  .asks<typeof lookups>()
type Page = PageOf<typeof team>

const dimensions = [
  { name: '文化认同', sets: ['whrt'] },
  { name: '工作实绩', sets: ['gzsjq', 'gzsjh'] },
  { name: '领导能力', sets: ['ldnlq', 'ldnlh'] },
  { name: '带头作用', sets: ['dtzy'] },
] as const
const scoreSets = dimensions.flatMap(({ sets }) => sets)

/** The word for a score. */
const pjjg = (score: string) => bandOf(ratings, score)?.word ?? '差'

/** The result: one word for each dimension that has a score. */
function ztpj({ formData }: Page) {
  const parts = dimensions.flatMap(({ name, sets }) => {
    const scores = sets.map(set => formData[`${set}ztpj`]).filter(score => num(score))
    return scores.length ? `${name}:${pjjg(roundNums(meanOf(scores)))}` : []
  })
  formData.kpjg = parts.join(';') + (parts.length > 1 ? '。' : '')
}

/** Rates a score; one below 0 leaves the rating as it is. */
const pjyj = (set: (typeof scoreSets)[number]) => (page: Page) => {
  const { formData } = page
  const score = formData[`${set}ztpj`]
  const band = bandOf(ratings, roundNums(score))
  if (band) writeBand(formData, `${set}pjyj`, score && num(score) >= 0 ? band : undefined)
  ztpj(page)
}

/**
 * Counts the department's cadres. A count that can't be had stays empty for another department.
 * A server that does not answer is not asked for the next.
 */
async function watchYjbm({ formData, find, clear }: Page) {
  clear(['zjysnums', 'fzjnums'])
  const counts = [
    ['zjysnums', find.directors],
    ['fzjnums', find.deputyDirectors],
  ] as const
  for (const [key, cadresOf] of counts) {
    const count = cadresOf(formData.yjbm).then(cadres => String(cadres.length))
    const answer = await onAnyFailure(onRefusalOnly(count, formData[key]), undefined)
    if (answer === undefined) return
    formData[key] = answer
  }
}

const confidential = keysOf(evaluation)
const trustedLeaders = ['8a8adb1d392960830139297434e80293', '8a8ad0de6b01dbfa016b1afcbe1b6f65']

/** Rates the cadres of a department as a team. */
export default team.workflow('8a8acee27a0d5a88017a12c4ca721861', '干部班子考评', {
  // The team is rated.
  '8a8acee27a1b5dda017a1cce6b11117e': {
    edit: ['yjbm', ...scoreSets.map(set => `${set}ztpj` as const)],
    watchers: { yjbm: watchYjbm, ...Object.fromEntries(scoreSets.map(set => [`${set}ztpj`, pjyj(set)])) },
  },
  // The leader in charge.
  '8a8acee27d3c7b88017d457ab5cb58e5': { hide: confidential, doAfterGetData: showWhen('fgld', trustedLeaders, confidential) },
  '8a8acee27a0d5a88017a12c1637815e4': { hide: confidential },
  '8a8acee27a1b5dda017a1cce08b3115a': { hide: confidential },
  '8a8acee27a1b5dda017a1cceaeca11a2': { hide: confidential },
})
