import type { Level, Offers } from './offerChoice'

/** An offer for samples: its own columns, its prices by road and by sea, and what the levels have chosen. */
export type SampleOffer = [columns: Record<string, string | number>, road: number, sea: number, Partial<Record<Level, 'road' | 'sea'>>]

/** The sub-table of a comparison as it stands when only these levels have chosen. */
export function chosenBy({ table, ticks, prices }: Offers, offers: SampleOffer[], ...levels: Level[]) {
  const rows = offers.map(([columns, road, sea, choices]) => {
    const boxes = Object.entries(ticks).flatMap(([level, [byRoad, bySea]]) => {
      const choice = levels.includes(level as Level) && choices[level as Level]
      return [
        [byRoad, choice === 'road' ? '1' : ''],
        [bySea, choice === 'sea' ? '1' : ''],
      ]
    })
    const latest = choices[levels.at(-1)!]
    return {
      ...columns,
      [prices[0]]: road,
      [prices[1]]: sea,
      ...Object.fromEntries(boxes),
      enterprice: latest ? { road, sea }[latest] : '',
    }
  })
  return { tables: { [table]: rows } }
}

/** Five offers for three materials. */
export const severalMaterials = (quote: string): SampleOffer[] => [
  [
    { rawname: '钛白粉', suppname: '攀西钛业有限公司', [quote]: 16.8 },
    16.5,
    16.2,
    { buyer: 'sea', head: 'sea', leader: 'sea', final: 'sea' },
  ],
  [{ rawname: '钛白粉', suppname: '鲁北颜料有限公司', [quote]: 17.1 }, 16.9, 16.6, {}],
  [{ rawname: '苯丙乳液', suppname: '江海树脂有限公司', [quote]: 7.6 }, 7.45, 7.3, { buyer: 'road' }],
  [{ rawname: '苯丙乳液', suppname: '岭南新材料有限公司', [quote]: 7.5 }, 7.35, 7.4, { head: 'road', leader: 'road', final: 'road' }],
  [
    { rawname: '成膜助剂', suppname: '润丰助剂有限公司', [quote]: 13.2 },
    12.9,
    12.75,
    { buyer: 'road', head: 'road', leader: 'sea', final: 'sea' },
  ],
]
