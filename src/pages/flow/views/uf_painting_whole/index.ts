import { assumed, columnKeys, defineForm, field, onAnyFailure, onRefusalOnly, type PageOf } from '@/flow'
import { advise, totalPoints } from '../shared/partnerScores'
import type * as lookups from './lookups.server'

const points = (criterion: string) => field.text(`${criterion}得分`, { saved: false })

const assessment = defineForm('uf_painting_whole', {
  ...assumed({ custname: field.customer('客户名称') }),
  score: field.integer('评估总分'),
  advice: field.select('评估建议'),
  uf_painting_analyze: field.table('客户分析', {
    monthnum: field.select('月均单量'),
    monthnumscore: points('月均单量'),
    completenum: field.select('完工数量'),
    completenumscore: points('完工数量'),
    exhibitioncon: field.select('展厅情况'),
    exhibitionconscore: points('展厅情况'),
    busiteamopt: field.select('业务团队'),
    busiteamoptscore: points('业务团队'),
    consteamopt: field.select('施工团队'),
    consteamoptscore: points('施工团队'),
    desireopt: field.select('合作意愿'),
    desireoptscore: points('合作意愿'),
  }),
})
  .outline()
  .asks<typeof lookups>()
type Page = PageOf<typeof assessment>

const criteria = ['monthnum', 'completenum', 'exhibitioncon', 'busiteamopt', 'consteamopt', 'desireopt'] as const

async function scoreAndAdvise(page: Page) {
  const total = await totalPoints(page, page.rows('uf_painting_analyze').slice(0, 1), criteria)
  await advise(page, 'advice', total)
  page.formData.score = String(total)
}

async function lookUpPoints({ rows, find }: Page) {
  const [row] = rows('uf_painting_analyze')
  if (!row) return
  for (const criterion of criteria) {
    const [option] = await onRefusalOnly(find.optionScore(row[criterion]), [])
    if (option) row[`${criterion}score`] = `${option.objdesc}分`
  }
}
/** The points are only shown, so the request can go on without them. */
const withPoints = { doAfterGetData: (page: Page) => onAnyFailure(lookUpPoints(page), undefined) }

/** Scores a partner for whole-house painting on six criteria. */
export default assessment.workflow('8a8ad09456ef80050157ade68bf62e1d', '整体涂装合作伙伴评估', {
  '8a8ad09456ef80050157ada637e22c90': {
    hide: criteria.map(criterion => `uf_painting_analyze.${criterion}score` as const),
    edit: columnKeys('uf_painting_analyze', criteria),
    submitBefore: scoreAndAdvise,
  },
  '8a8ad09456ef80050157b335e83d32d1': withPoints,
  '8a8ad09456ef80050157b63b8a7832fa': withPoints,
  '8a8ad09456ef80050157b64f9db13382': withPoints,
  '8a8ad09456ef80050157b6530b9f33a3': withPoints,
})
