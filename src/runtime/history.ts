import { device } from '@/device'
import { isTab, state, writeAddress } from './stack'

/*
 * Keeps the browser's history in step with the page stack: one entry a page, above a floor entry that catches the last back key.
 * The stack is the truth, and every change of it asks for `sync`. Steps run one after another, since the browser moves in its own time.
 */
interface Moves {
  /** The user goes back by so many pages, all of them at most; false when the page on top swallows it. */
  back(pages: number): boolean
  /** The user typed an address. */
  open(url: string): Promise<unknown>
  /** The only page is left for the one that stood below it before the app was loaded anew, or for the start; false when it is the start. */
  below(address: string): Promise<boolean>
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
  if (stack[0] && isTab(stack[0])) base = 1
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
  } else if (at < base) return goBelow()
  return bringInStep()
}

async function goBelow() {
  base = Math.max(position() ?? 0, 1)
  if (!(await moves.below(location.hash))) return device.leave()
  return bringInStep()
}

/** Back from the only page, without asking it. */
export const leaveOnlyPage = () =>
  void inTurn(async () => {
    await go(-1)
    await goBelow()
  })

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
