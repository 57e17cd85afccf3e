import { choose, type PageWith, whole } from '@/flow'

export const advices = {
  good: '8a8ad0945054f25e01505b2f640502af',
  fair: '8a8ad0945054f25e01505b2f640502b0',
  poor: '8a8ad0945054f25e01505b2f640502b1',
}

interface Scores {
  find: { optionScore: (option: string) => Promise<{ objdesc: string }[]> }
}

/** Adds up the points of the chosen options. Of several rows, the last in which a criterion is answered counts. */
export async function totalPoints<C extends string>({ find }: Scores, rows: Record<NoInfer<C>, string>[], criteria: readonly C[]) {
  const points = new Map<C, number>()
  for (const row of rows)
    for (const criterion of criteria) {
      const [option] = row[criterion] ? await find.optionScore(row[criterion]) : []
      if (option) points.set(criterion, whole(option.objdesc))
    }
  return [...points.values()].reduce((total, one) => total + one, 0)
}

/** Chooses the advice that a total earns. */
export const advise = <K extends string>(page: PageWith<NoInfer<K>, `${NoInfer<K>}_name`>, key: K, total: number) =>
  choose(page, key, total >= 80 ? advices.good : total >= 70 ? advices.fair : advices.poor)
