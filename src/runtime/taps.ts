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

/** Lists whose rows have moved, and since when that shows. */
const moved = new WeakMap<Element, number>()
/** A finger that aims at a row would hit another. The list takes no tap on one until its user can have seen where they lie now. */
export function rowsMoved(list: Element) {
  moved.set(list, Infinity)
  requestAnimationFrame(() => setTimeout(() => moved.set(list, performance.now())))
}

/** What a tap means as a whole. On a map much may change that was not tapped. */
const control = 'button, a, label, input, textarea, [role]:not([role=application])'
const nearby = 24
/** The last tap, with what it has met, and the words that stood there; nothing where it did not count. */
let met: { what?: Element; words?: string | null; x: number; y: number; at: number } | undefined

/** Whether something else than was meant lies under the finger: the second tap of a double tap means what the first one has met. */
function misses({ target, clientX: x, clientY: y, timeStamp: at, detail }: MouseEvent): boolean {
  // Keys, and the app itself, hit what they mean.
  if (!detail) return false
  const element = target as Element
  const isMoving = at < (moved.get(element.closest('.paged-row')?.parentElement ?? element) ?? -Infinity) + moment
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
