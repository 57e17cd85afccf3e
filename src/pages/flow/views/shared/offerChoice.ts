import { num, type Page } from '@/flow'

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
export type ComparisonPage<T> = { rows: (table: T) => Offer[] } & Pick<
  Page,
  'refuseIf' | 'confirm' | 'keep' | 'opinion' | 'opening' | 'returned'
>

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

/** The way that a pair of boxes has chosen, if any. The computer may have stored both ticks: then sea counts. */
export const wayOf = (offer: Offer, pair: Pair<string>) => modes.findLast(mode => isTicked(offer[pair[mode]]))

/** The price of the ticked way; without a tick that of the column `unchosen`, or none. */
export function priceOffer(offer: Offer, { ticks, prices }: Offers, level: Level, unchosen?: string) {
  const way = wayOf(offer, ticks[level])
  const key = way === undefined ? unchosen : prices[way]
  offer.enterprice = key ? offer[key] : ''
}

type Round = Pick<Page, 'returned'>

/**
 * Taps and buttons only ever take one of the offer's own prices. Any other was entered by hand, on the computer or, when the request has come
 * back, may be one of these before its correction. Once a choice has been in force, `price` is no longer the quote but what was chosen.
 */
export const isByHand = ({ returned }: Round, offer: Offer, { prices }: Offers, inForce?: 'inForce') =>
  !!num(offer.enterprice) &&
  [...prices, ...(inForce || returned ? [] : ['price', 'dutyprice'])].every(key => num(offer[key]) !== num(offer.enterprice))

/** The price follows an earlier level's choice, too, so that none stands beside an offer without a tick. */
export function followChoice(round: Round, offer: Offer, offers: Offers, level: Level, quote?: string) {
  if (quote || !isByHand(round, offer, offers)) priceOffer(offer, offers, level, quote)
}

/** The watchers of a level's two boxes: a ticked one clears the other, and the price follows. */
export function onTap<T extends string, K extends string>(offers: Offers<T, K>, level: Level, unchosen?: string) {
  const pair = offers.ticks[level]
  const watcher =
    (tapped: K, other: K) =>
    ({ opening, returned }: Pick<Page, 'opening' | 'returned'>, offer: Offer) => {
      if (!opening && offer.settled !== choiceOf(offer, pair)) {
        if (pair.every(key => isTicked(offer[key]))) put(offer, other, '')
        if (level === 'final' && !isTicked(offer[tapped])) put(offer, tapped, '')
        if (level === 'final') priceOffer(offer, offers, level, unchosen)
        else followChoice({ returned }, offer, offers, level, unchosen)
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

export const isChosen = (offer: Offer, { ticks }: Offers) => wayOf(offer, ticks.final) !== undefined

/** An offer that arrives chosen gets one final tick, and the price of that way: earlier nodes may have left it another. */
export const priceChosen =
  <T extends string>(offers: Offers<T>) =>
  ({ returned, rows }: ComparisonPage<T>) => {
    const { final } = offers.ticks
    for (const offer of rows(offers.table).filter(offer => isChosen(offer, offers))) {
      if (final.every(key => isTicked(offer[key]))) put(offer, final[0], '')
      settle(offer, final)
      if (num(offer[offers.prices[wayOf(offer, final)!]]) && !isByHand({ returned }, offer, offers)) priceOffer(offer, offers, 'final')
    }
  }

function takeHeadsChoice<T extends string>(offers: Offers<T>, page: ComparisonPage<T>) {
  const { head, final } = offers.ticks
  for (const offer of page.rows(offers.table)) {
    const way = wayOf(offer, head)
    const isNew = way !== undefined && way !== wayOf(offer, final)
    for (const mode of modes) put(offer, final[mode], mode === way ? '1' : '0')
    settle(offer, final)
    if (isNew) priceOffer(offer, offers, 'final')
  }
}

/** Nobody can tell a price that was entered by hand from one that has been corrected after a return, so the approver decides. */
export const confirmByHand =
  <T extends string>(offers: Offers<T>) =>
  async ({ returned, rows, confirm }: ComparisonPage<T>) => {
    if (!returned) return
    const standing = rows(offers.table).flatMap((offer, n) => {
      const way = wayOf(offer, offers.ticks.final)
      if (way === undefined || !isByHand({ returned }, offer, offers)) return []
      return `第${n + 1}条选定价${offer.enterprice}，确认价${offer[offers.prices[way]] || '空'}`
    })
    if (standing.length) await confirm(`流程曾被退回，${standing.join('；')}。仍按选定价提交吗？如需按确认价，请取消后重新选择。`)
  }

/** The head's choice is the final one, unless a later node makes another. */
export const finalFromHead =
  <T extends string>(offers: Offers<T>) =>
  (page: ComparisonPage<T>) =>
    page.keep(() => takeHeadsChoice(offers, page))

/** The chosen price replaces the quote. */
export const priceInForce =
  <T extends string>(offers: Offers<T>) =>
  async (page: ComparisonPage<T>) => {
    for (const [n, offer] of page.rows(offers.table).entries()) {
      if (!isChosen(offer, offers)) continue
      page.refuseIf(!num(offer.enterprice), `第${n + 1}条报价所选的运输方式没有确认价，请改选或退回`, 'alert')
      offer.price = offer.enterprice
    }
    await confirmByHand(offers)(page)
  }

export const agreeMeansHeadHint = '审批意见为“同意”时，以采购部长的选择为准'

/** Who just agrees, agrees with the head. He is asked before that replaces another final choice, also an emptied one. */
export const agreeMeansHead =
  <T extends string>(offers: Offers<T>) =>
  async (page: ComparisonPage<T> & { originalFormData: Offer }) => {
    if (page.opinion !== '同意') return
    const { head, final } = offers.ticks
    const lines = page.rows(offers.table)
    const wasChosen = [...lines, ...page.originalFormData[offers.table]].some(offer => isChosen(offer, offers))
    if (wasChosen && lines.some(offer => wayOf(offer, final) !== wayOf(offer, head)))
      await page.confirm(`${agreeMeansHeadHint}，表中的最终选择将被替换。如需保留，请取消并修改审批意见。是否提交？`)
    for (const offer of lines) if (isChosen(offer, offers) && wayOf(offer, head) === undefined) offer.enterprice = ''
    takeHeadsChoice(offers, page)
  }
