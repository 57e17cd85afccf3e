import { columnKeys, field, keysOf } from '@/flow'
import {
  type ComparisonPage,
  followChoice,
  isTicked,
  type Level,
  modes,
  type Offer,
  type Offers,
  onTap,
  type Pair,
  priceChosen,
  priceOffer,
  put,
  settle,
  wayOf,
} from './offerChoice'

/* The fields and the kinds of node that the three price comparisons share. */

export const agreeButtons = {
  agreeBuyerFn: field.button('同意采购员'),
  agreeMinisterFn: field.button('同意采购部长'),
  agreeLeaderFn: field.button('同意领导'),
  agreeAllQyFn: field.button('全部选汽运'),
  agreeAllHyFn: field.button('全部选海运'),
}
type Handle = keyof typeof agreeButtons
const handles = keysOf(agreeButtons)
/** Whose ticks a button adopts, or which way it ticks. */
const sources: Record<Handle, Level | (typeof modes)[number]> = {
  agreeBuyerFn: 'buyer',
  agreeMinisterFn: 'head',
  agreeLeaderFn: 'leader',
  agreeAllQyFn: 0,
  agreeAllHyFn: 1,
}

const levelNames: Record<Level, string> = { buyer: '采购员', head: '部长', leader: '领导', final: '最终' }
const levels = keysOf(levelNames)

/** The columns in which an offer is chosen: two boxes for each level, and the price that follows from them. */
export function choiceColumns<const K extends string>(ticks: Record<Level, Pair<K>>) {
  const boxes = levels.flatMap(level =>
    modes.map(mode => [ticks[level][mode], field.tick(`${levelNames[level]}选${mode ? '海运' : '汽运'}`)]),
  )
  return {
    ...(Object.fromEntries(boxes) as Record<K, ReturnType<typeof field.tick>>),
    enterprice: field.money('选定价'),
    settled: field.memo<string>(),
  }
}

/** The boxes of the comparisons for one material and for several. */
export const ticksByWay = {
  buyer: ['qyselected1', 'hyselected1'],
  head: ['qyselected2', 'hyselected2'],
  leader: ['qyselected3', 'hyselected3'],
  final: ['qyselected', 'hyselected'],
} as const

/** With `asTheyStand`, the agree buttons copy an unticked box with the value and the text that it has. */
export function comparisonNodes<T extends string, K extends string>(offers: Offers<T, K>, gridTitle: string, asTheyStand?: 'asTheyStand') {
  const { table, ticks } = offers
  const boxesOf = (level: Level) => columnKeys(table, ticks[level])

  function adopt(offer: Offer, level: Level, source: (typeof sources)[Handle]) {
    const way = typeof source === 'string' ? wayOf(offer, ticks[source]) : source
    for (const mode of modes) {
      const key = ticks[level][mode]
      const from = typeof source === 'string' && ticks[source][mode]
      const value = from && offer[from]
      if (mode === way) put(offer, key, '1')
      else if (from && !isTicked(value) && (asTheyStand || level === 'final')) put(offer, key, value, offer[`${from}_name`])
      else put(offer, key, '', '')
    }
    settle(offer, ticks[level])
  }

  /** Shows the choices up to a level, and these buttons. */
  const upTo = (level: Level, offered: Handle[] = []) => ({
    hide: [...levels.slice(levels.indexOf(level) + 1).flatMap(boxesOf), ...handles.filter(handle => !offered.includes(handle))],
  })
  const buttons = (offered: Handle[], press: (page: ComparisonPage<T> & { toast: (text: string) => void }, handle: Handle) => void) =>
    Object.fromEntries(offered.map(handle => [handle, (page: Parameters<typeof press>[0]) => press(page, handle)]))

  return {
    boxesOf,
    reading: upTo,

    /** The level ticks its own boxes, or adopts another's. Without a tick, an offer has no price, or that of the column `quote`; `done` is said after a button. */
    choosing: (level: 'head' | 'leader', offered: Handle[], { quote, done }: { quote?: string; done?: string } = {}) => ({
      ...upTo(level, offered),
      edit: boxesOf(level),
      watchers: onTap(offers, level, quote),
      buttonFn: buttons(offered, ({ returned, rows, toast }, handle) => {
        for (const offer of rows(table)) {
          adopt(offer, level, sources[handle])
          followChoice({ returned }, offer, offers, level, quote)
        }
        if (done) toast(done)
      }),
    }),

    /** The buttons set the final choice with its price; an offer without a tick gets that of `unchosen`, or none. */
    deciding: (offered: Handle[], unchosen?: string) => ({
      ...upTo('final', offered),
      label: { [table]: gridTitle } as Record<T, string>,
      doAfterGetData: priceChosen(offers),
      buttonFn: buttons(offered, ({ rows }, handle) => {
        for (const offer of rows(table)) {
          adopt(offer, 'final', sources[handle])
          priceOffer(offer, offers, 'final', unchosen)
        }
      }),
    }),
  }
}
