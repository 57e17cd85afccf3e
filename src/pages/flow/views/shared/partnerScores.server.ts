import { rows } from '@gateway/lookup'
import { advices } from './partnerScores'

/** An option's points; unlike a single value, it tells an option without points from one that does not exist. */
export const optionScore = (option: string) => rows('objdesc')`from selectitem where id = ${option}`

export const adviceNames = { [advices.good]: '建议合作', [advices.fair]: '培育后合作', [advices.poor]: '暂不合作' }

/** The sample options of a table's criteria, the best first, and the points of each rank. */
export const scoredOptions = (table: string, points: number[], criteria: Record<string, string[]>) =>
  Object.entries(criteria).flatMap(([criterion, names]) =>
    names.map((objname, rank) => ({
      id: `${table}-${criterion}-${rank}`,
      typeid: `${table}.${criterion}`,
      objname,
      objdesc: String(points[rank]),
    })),
  )

export const teamOptions = {
  busiteamopt: ['5人以上', '3至5人', '不足3人'],
  consteamopt: ['自有施工队', '长期合作施工队', '临时外聘'],
}
