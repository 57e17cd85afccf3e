import type { Page } from '@/flow'

/* The rules of the price comparisons. Each offer has a price by road and one by sea, and level after level ticks one of the two. */

export type Level = 'buyer' | 'head' | 'leader' | 'final'
export type Pair<K> = readonly [road: K, sea: K]

/** How a comparison names its offers and their columns. */
export interface Offers<T extends string = string, K extends string = string> {
  table: T
  ticks: Record<Level, Pair<K>>
  prices: Pair<K>
}
export type Offer = Record<string, any>
export type ComparisonPage<T> = { rows: (table: T) => Offer[] } & Pick<Page, 'refuseIf' | 'confirm' | 'keep' | 'opinion' | 'opening'>

export const modes = [0, 1] as const
export const isTicked = (value: string) => value === '1'

export function put(offer: Offer, key: string, value: string, name = isTicked(value) ? '是' : '否') {
  offer[key] = value
  offer[`${key}_name`] = name
}

const choiceOf = (offer: Offer, pair: Pair<string>) => pair.map(key => isTicked(offer[key])).join()
/** Notes the ticks as a rule has left them, so that the watchers don't take them for a tap. */
export function settle(offer: Offer, pair: Pair<string>) {
  offer.settled = choiceOf(offer, pair)
}

/** The price of the ticked way, by sea when both are; without a tick that of the column `unchosen`, or none. */
export function priceOffer(offer: Offer, { ticks, prices }: Offers, level: Level, unchosen?: string) {
  const key = prices[ticks[level].findLastIndex(key => isTicked(offer[key]))] ?? unchosen
  offer.enterprice = key ? offer[key] : ''
}

/** The watchers of a level's two boxes: a ticked one clears the other, unticking a final one empties both, and the price follows. */
export function onTap<T extends string, K extends string>(offers: Offers<T, K>, level: Level, unchosen?: K) {
  const pair = offers.ticks[level]
  const watcher =
    (tapped: K, other: K) =>
    ({ opening }: Pick<Page, 'opening'>, offer: Offer) => {
      if (!opening && offer.settled !== choiceOf(offer, pair)) {
        if (pair.every(key => isTicked(offer[key]))) put(offer, other, '')
        if (level === 'final' && !isTicked(offer[tapped])) for (const key of pair) put(offer, key, '')
        priceOffer(offer, offers, level, unchosen)
      }
      settle(offer, pair)
    }
  const [road, sea] = pair
  const watchers = { [`${offers.table}.${road}`]: watcher(road, sea), [`${offers.table}.${sea}`]: watcher(sea, road) }
  return watchers as Partial<Record<`${T}.${K}`, ReturnType<typeof watcher>>>
}

/** Refuses while the level has ticked nothing at all. */
export const atLeastOne =
  <T extends string>({ table, ticks }: Offers<T>, level: Level, message: string) =>
  ({ rows, refuseIf }: ComparisonPage<T>) =>
    refuseIf(!rows(table).some(offer => ticks[level].some(key => isTicked(offer[key]))), message, 'alert')

const before = {
  head: { level: 'buyer', question: '与采购员选择不一致，是否提交？' },
  leader: { level: 'head', question: '与采购部长选择不一致，是否提交？' },
} as const

/** Asks when the choice is not that of the level before. By `value`, a box that was unticked differs from one never touched. */
export const consistent =
  <T extends string>({ table, ticks }: Offers<T>, level: keyof typeof before, by: 'value' | 'tick' = 'value') =>
  async ({ rows, confirm }: ComparisonPage<T>) => {
    const { level: earlier, question } = before[level]
    const read = by === 'tick' ? isTicked : String
    const differs = (offer: Offer) => modes.some(mode => read(offer[ticks[level][mode]]) !== read(offer[ticks[earlier][mode]]))
    if (rows(table).some(differs)) await confirm(question)
  }

function takeHeadsChoice(offer: Offer, { head, final }: Offers['ticks']) {
  for (const mode of modes) put(offer, final[mode], isTicked(offer[head[mode]]) ? '1' : '0')
  settle(offer, final)
}

/** The head's choice is the final one, unless a later node makes another. */
export const finalFromHead =
  <T extends string>({ table, ticks }: Offers<T>) =>
  ({ rows, keep }: ComparisonPage<T>) =>
    keep(() => rows(table).forEach(offer => takeHeadsChoice(offer, ticks)))

export const isChosen = (offer: Offer, { ticks }: Offers) => ticks.final.some(key => isTicked(offer[key]))

/** The chosen price replaces the quote. Not every node that ticks also prices: an offer without a price gets that of its way first. */
export const priceInForce =
  <T extends string>(offers: Offers<T>) =>
  ({ rows }: ComparisonPage<T>) => {
    for (const offer of rows(offers.table).filter(offer => isChosen(offer, offers))) {
      if (!offer.enterprice) priceOffer(offer, offers, 'final')
      offer.price = offer.enterprice
    }
  }

/** Who just agrees, agrees with the head, whatever the grid says. */
export const agreeMeansHead =
  <T extends string>(offers: Offers<T>) =>
  ({ rows, opinion }: ComparisonPage<T>) => {
    if (opinion !== '同意') return
    const { head, final } = offers.ticks
    for (const offer of rows(offers.table)) {
      // The grid has left this offer without a price, or with that of the other way.
      const repriced = head.some(key => isTicked(offer[key])) && choiceOf(offer, final) !== choiceOf(offer, head)
      takeHeadsChoice(offer, offers.ticks)
      if (repriced) priceOffer(offer, offers, 'final')
    }
  }
export const agreeMeansHeadHint = '审批意见为“同意”时，以采购部长的选择为准'
