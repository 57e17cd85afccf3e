import { device } from '@/device'
import { homeRoute, state, topPage, writeAddress } from './stack'

/*
 * Keeps the browser's history in step with the page stack: one entry a page, above a floor entry that catches the last back key.
 * The stack is the truth, and every change of it asks for `sync`. Steps run one after another, since the browser moves in its own time.
 */
interface Moves {
  /** The user goes back by so many pages, all of them at most; false when the page on top swallows it. */
  back(pages: number): boolean
  /** The user typed an address. */
  open(url: string): Promise<unknown>
  home(): Promise<unknown>
}

const longestMove = 1000
let moves: Moves
/** Where the first page of the stack stands in the browser's history. */
let base = 1
let arrived: (() => void) | undefined
let queue = Promise.resolve()

const position = (): number | undefined => history.state?.position
const inTurn = (step: () => Promise<void>) => (queue = queue.then(step))

const go = (steps: number) =>
  new Promise<void>(resolve => {
    const late = setTimeout(() => arrived?.(), longestMove)
    arrived = () => {
      clearTimeout(late)
      arrived = undefined
      resolve()
    }
    history.go(steps)
  })

async function bringInStep() {
  const { stack } = state
  const last = base + stack.length - 1
  const at = position() ?? 0
  if (!stack.length) return
  if (at > last) await go(last - at)
  for (let next = at + 1; next <= last; next++) history.pushState({ position: next }, '', writeAddress(stack[next - base]!))
  history.replaceState({ position: last }, '', writeAddress(stack.at(-1)!))
}

async function follow() {
  const at = position()
  const last = base + state.stack.length - 1
  if (at === undefined) {
    history.replaceState({ position: last + 1 }, '')
    await moves.open(location.hash).catch(() => {})
  } else if (at < last && !moves.back(Math.min(last - at, state.stack.length - 1))) {
    return go(last - at)
  } else if (at < base) {
    base = Math.max(at, 1)
    if (topPage()?.route === homeRoute) return device.leave()
    await moves.home()
  }
  return bringInStep()
}

/** After a change of the stack. */
export const sync = () => void inTurn(bringInStep)

/** Starts to follow the browser, and gives the address that it shows. */
export function followHistory(handlers: Moves): string {
  moves = handlers
  const address = location.hash
  if (position()) base = position()!
  else history.replaceState({ position: 0 }, '', '#/')
  addEventListener('popstate', () => (arrived ? arrived() : void inTurn(follow)))
  return address
}
