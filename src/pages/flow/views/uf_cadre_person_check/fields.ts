import { type Choice, defineForm, type Field, field, type PageOf } from '@/flow'
import { type Band, from, optionsOf } from '../shared/scoreBands'

const above0 = (score: number) => score > 0
export const performanceGrades: Band[] = [
  { id: '8a8acee27a12cf2c017a12eba4670977', word: '卓越', fits: from(90) },
  { id: '8a8acee27a12cf2c017a12eba4670978', word: '优秀', fits: from(80) },
  { id: '8a8acee27a12cf2c017a12eba4670979', word: '良好', fits: from(70) },
  { id: '8a8acee27a12cf2c017a12eba468097a', word: '合格', fits: from(60) },
  { id: '8a8acee27a12cf2c017a12eba468097b', word: '不合格', fits: above0 },
]
export const presenceGrades: Band[] = [
  { id: '8a8acee27a12cf2c017a12ee1ece09a6', word: '不存在', fits: score => score === 100 },
  { id: '8a8acee27a12cf2c017a12ee1ece09a7', word: '一定程度存在', fits: from(85) },
  { id: '8a8acee27a12cf2c017a12ee1ece09a8', word: '存在', fits: above0 },
]

/** The five columns of a scored item. That of human resources has two spellings, so each item names its own. */
const item = <S extends string, H extends string, C extends string>(stem: S, hr: H, combined: C, label: string) =>
  ({ label, higher: `higher${stem}`, cantonal: `cantonalleaders${stem}`, hr, combined, grade: `${stem}level` }) as const
const dimension = <S extends string, H extends string>(stem: S, hr: H, label: string) => item(stem, hr, `final${stem}` as const, label)

export const dimensions = [
  dimension('moral', 'humanresourcemoral', '品德'),
  dimension('struggle', 'humanresourcestruggle', '奋斗精神'),
  dimension('profession', 'humanresourceprofession', '专业能力'),
  dimension('leadership', 'humanresourcesleadership', '领导力'),
  dimension('fulfilduty', 'humanresourcesfulfilduty', '履职尽责'),
  dimension('responsibility', 'humanresourcesresponsibility', '责任担当'),
  dimension('workresults', 'humanresourcesworkresults', '工作实绩'),
  dimension('teamgroup', 'humanresourcesteamgroup', '团队建设'),
  dimension('disciplined', 'humanresourcesdisciplined', '遵规守纪'),
  dimension('clean', 'humanresourcesclean', '廉洁自律'),
]

const category = <const S extends string, H extends string>(name: string, hr: H, stems: S[]) => ({
  name,
  items: stems.map((stem, n) => item(stem, `${hr}${stem}` as const, stem, `${name}（${'一二三四'[n]}）`)),
})
export const categories = [
  category('文化认同', 'humanresources', ['cultural1', 'cultural2', 'cultural3']),
  category('战略定力', 'humanresources', ['strategic1', 'strategic2']),
  category('职责担当', 'humanresources', ['noduty1', 'noduty2', 'noduty3']),
  category('工作能力', 'humanresources', ['ability1', 'ability2', 'ability3']),
  category('工作自律', 'humanresource', ['autonomy1', 'autonomy2', 'autonomy3', 'autonomy4']),
]
export type ScoredItem = (typeof dimensions)[number] | (typeof categories)[number]['items'][number]
export const reverseChecks = categories.flatMap<ScoredItem>(({ items }) => items)
/** An item's fields, in the order in which its line shows them. */
export const columnsOfItem = ({ higher, cantonal, hr, combined, grade }: ScoredItem) => [higher, cantonal, hr, combined, grade]

const fieldsOf = (items: ScoredItem[], grades: Band[]) =>
  Object.fromEntries(
    items.flatMap(({ label, higher, cantonal, hr, combined, grade }) => [
      [higher, field.number(`${label}·上级评分`)],
      [cantonal, field.number(`${label}·分管领导评分`)],
      [hr, field.number(`${label}·人力资源评分`)],
      [combined, field.number(`${label}·综合得分`)],
      [grade, field.select(`${label}·等级`, optionsOf(grades))],
    ]),
  ) as Record<ScoredItem['higher' | 'cantonal' | 'hr' | 'combined'], Field> & Record<ScoredItem['grade'], Choice>

export const appraisal = defineForm('uf_cadre_person_check', {
  checkresult: field.number('考评得分'),
  checkresultdesc: field.text('考评结果'),
  reversecheckresult: field.number('反向测评得分'),
  reversecheckresultdesc: field.longText('反向测评结果'),
  ...fieldsOf(dimensions, performanceGrades),
  ...fieldsOf(reverseChecks, presenceGrades),
}).outline()
export type Page = PageOf<typeof appraisal>
