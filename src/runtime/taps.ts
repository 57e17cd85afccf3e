import { ref } from 'vue'

/** Longer than the two taps of a double tap lie apart. */
const moment = 400
const lateness = 100
let timer: ReturnType<typeof setTimeout> | undefined

export const tapsHeld = ref(false)

/** Something came up or closed under the finger. The second tap of a double tap is not meant for what shows now, such as a button that submits. */
export function holdTaps() {
  tapsHeld.value = true
  clearTimeout(timer)
  const end = Date.now() + moment
  // A phone that was too busy to end it in time has not heard of the taps meanwhile either: they are still to come.
  timer = setTimeout(() => (Date.now() > end + lateness ? holdTaps() : (tapsHeld.value = false)), moment)
}
