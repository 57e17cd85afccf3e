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
/** By its end the shield may have gone, and the tap would count for what lies there. */
function endTap(event: MouseEvent) {
  if (isHeld) {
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
