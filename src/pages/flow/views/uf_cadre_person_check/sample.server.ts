import type { Sample } from '@gateway/sample'
import { each } from '@/flow'
import { bandOf, type Band } from '../shared/scoreBands'
import { dimensions, performanceGrades, presenceGrades, reverseChecks, type ScoredItem } from './fields'

const scored = (items: ScoredItem[], grades: Band[], scoreOf: (n: number) => number) =>
  Object.fromEntries(
    items.flatMap(({ higher, cantonal, hr, combined, grade }, n) => [
      ...[higher, cantonal, hr, combined].map(key => [key, scoreOf(n)]),
      [grade, bandOf(grades, String(scoreOf(n)))!.id],
    ]),
  )
const unscored = [...dimensions, ...reverseChecks].flatMap(({ hr, combined, grade }) => [hr, combined, grade])
const results = {
  checkresult: 88,
  checkresultdesc: '优秀',
  reversecheckresult: 99,
  reversecheckresultdesc: '文化认同：不存在，战略定力：不存在，职责担当：不存在，工作能力：不存在，工作自律：一定程度存在',
}

export const sample: Sample = {
  main: {
    reason: '年度干部考评',
    ...scored(dimensions, performanceGrades, n => (n % 2 ? 84 : 92)),
    ...scored(reverseChecks, presenceGrades, n => (n === 12 ? 85 : 100)),
    ...results,
  },
  layouts: {
    '8a8acee27a1906a4017a192f5cf30ee1': { main: each([...unscored, ...Object.keys(results)], '') },
  },
}
