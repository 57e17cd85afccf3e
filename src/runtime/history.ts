import { isTab, type Page, state, writeAddress } from './stack'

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
  /** The user goes back from the start. */
  leave(): void
}

/** What newer browsers tell of their history. */
interface Navigation {
  currentEntry: { index: number }
  entries(): { key: string }[]
  traverseTo(key: string): Partial<Record<'committed' | 'finished', Promise<unknown>>>
}

const longestMove = 1000
let moves: Moves
/** Where the first page of the stack stands in the browser's history. */
let base = 1
let arrived: (() => void) | undefined
let queue = Promise.resolve()

const position = (): number | undefined => history.state?.position
/** A step that failed, such as a page that could not be loaded, holds up no other. */
const inTurn = (step: () => Promise<void>) => (queue = queue.catch(() => {}).then(step))

/** Moves by entries of the app. Where a framed page has been stands between them, and only newer browsers can step over it. */
function move(steps: number) {
  const { navigation } = window as { navigation?: Navigation }
  const target = navigation?.entries()[navigation.currentEntry.index + steps]
  if (!target) return history.go(steps)
  const { committed, finished } = navigation!.traverseTo(target.key)
  for (const end of [committed, finished]) end?.catch(() => {})
}

const go = (steps: number) =>
  new Promise<void>(resolve => {
    const late = setTimeout(() => arrived?.(), longestMove)
    arrived = () => {
      clearTimeout(late)
      arrived = undefined
      resolve()
    }
    move(steps)
  })

/** The arguments that write a page's entry. */
const entry = (page: Page, position: number) => [{ position, handed: Object.keys(page.data).length > 0 }, '', writeAddress(page)] as const

/** What a page was handed in memory is gone once the app was loaded anew: such a page is passed over. */
async function passHanded() {
  while (history.state?.handed && position()! > 1) await go(-1)
}

async function bringInStep() {
  const { stack } = state
  if (stack[0] && isTab(stack[0])) base = 1
  const last = base + stack.length - 1
  const at = position() ?? 0
  if (!stack.length) return
  if (at > last) await go(last - at)
  // Another address was typed meanwhile. It is opened next.
  if (position() === undefined) return
  for (let next = at + 1; next <= last; next++) history.pushState(...entry(stack[next - base]!, next))
  history.replaceState(...entry(stack.at(-1)!, last))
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
  await passHanded()
  base = Math.max(position() ?? 0, 1)
  if (!(await moves.below(location.hash))) return moves.leave()
  return bringInStep()
}

/** Back from the only page, without asking it. */
export const leaveOnlyPage = () =>
  void inTurn(async () => {
    await go(-1)
    await goBelow()
  })

/** The app starts anew at its home page: whoever it starts for has nothing to do with the one that is open. */
export const forgetAddress = () => history.replaceState({ position: 0 }, '', '#/')

/** After a change of the stack. */
export const sync = () => void inTurn(bringInStep)

/** Starts to follow the browser, and gives the address that it shows. */
export async function followHistory(handlers: Moves): Promise<string> {
  moves = handlers
  addEventListener('popstate', () => (arrived && position() !== undefined ? arrived() : void inTurn(follow)))
  await passHanded()
  const address = location.hash
  if (position()) base = position()!
  else history.replaceState({ position: 0 }, '', '#/')
  return address
}
