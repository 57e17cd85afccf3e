import { ref } from 'vue'

/** Longer than the two taps of a double tap lie apart. */
const moment = 400
let timer: ReturnType<typeof setTimeout> | undefined

export const tapsHeld = ref(false)

/** Something came up or closed under the finger. The second tap of a double tap is not meant for what shows now, such as a button that submits. */
export function holdTaps() {
  tapsHeld.value = true
  clearTimeout(timer)
  timer = setTimeout(() => (tapsHeld.value = false), moment)
}
