import { ref } from 'vue'

/** Longer than the two taps of a double tap lie apart. */
const moment = 400
const lateness = 100
let timer: ReturnType<typeof setTimeout> | undefined

type Place = Record<'left' | 'top', string>
let lastTap: Place | undefined
/** It began where the screen took none. */
let isHeld = false
function noteTap({ target, clientX, clientY }: PointerEvent) {
  const { left, top } = document.body.getBoundingClientRect()
  lastTap = { left: `${clientX - left}px`, top: `${clientY - top}px` }
  isHeld = (target as Element).classList?.contains('tap-shield')
}
addEventListener('pointerdown', noteTap, { capture: true, passive: true })

/** Rows of lists that have moved, and since when that shows; until it is known which have, their list. */
const moved = new WeakMap<Element, number>()
const topOf = (row: Element) => row.getBoundingClientRect().top
/**
 * The rows of a list are about to change. A finger that aims at one that moves would hit another: it takes no tap until its user can have seen
 * where it lies now. Those that move while another page lies over them he finds where they are.
 */
export function rowsMove(list: Element) {
  if (list.closest('.page-under')) return
  const tops = new Map(Array.from(list.children, row => [row, topOf(row)]))
  moved.set(list, Infinity)
  requestAnimationFrame(() =>
    setTimeout(() => {
      moved.delete(list)
      for (const row of list.children) if (topOf(row) !== tops.get(row)) moved.set(row, performance.now())
    }),
  )
}

/** What a tap means as a whole: each one on a wheel turns it, whatever value it meets. On a map much may change that was not tapped. */
const control = 'button, a, label, input, textarea, .van-picker-column, [role]:not([role=application]):not(.van-picker-column__item)'
const nearby = 24
/** The last tap, with what it has met, and the words that stood there; nothing where it did not count. */
let met: { what?: Element; words?: string | null; x: number; y: number; at: number } | undefined

/** Whether something else than was meant lies under the finger: the second tap of a double tap means what the first one has met. */
function misses({ target, clientX: x, clientY: y, timeStamp: at, detail }: MouseEvent): boolean {
  // Keys, and the app itself, hit what they mean.
  if (!detail) return false
  const element = target as Element
  const row = element.closest('.paged-row')
  const isMoving = [row, row?.parentElement].some(one => one && at < (moved.get(one) ?? -Infinity) + moment)
  if (met && at - met.at < moment && Math.hypot(x - met.x, y - met.y) < nearby)
    return isMoving || !met.what?.contains(element) || met.what.textContent !== met.words
  const what = isMoving || isHeld ? undefined : (element.closest(control) ?? element)
  met = { what, words: what?.textContent, x, y, at }
  return isMoving
}
/** By its end the shield may have gone, and the tap would count for what lies there. */
function endTap(event: MouseEvent) {
  if (misses(event) || isHeld) {
    event.stopPropagation()
    event.preventDefault()
  }
  isHeld = false
}
addEventListener('click', endTap, { capture: true })

/** Around here the screen takes no tap. */
export const shielded = ref<Place>()

/**
 * Something came up or closed under the finger. The second tap of a double tap, which falls on the place of the first, is not meant for what
 * shows there now, such as a button that submits. Whoever knows where to tap next need not wait.
 */
export function holdTaps() {
  shield(lastTap)
}
function shield(place: Place | undefined) {
  shielded.value = place
  clearTimeout(timer)
  const end = Date.now() + moment
  // A phone that was too busy to end it in time has not heard of the taps meanwhile either: they are still to come.
  timer = setTimeout(() => (Date.now() > end + lateness ? shield(place) : (shielded.value = undefined)), moment)
}
