import { type Ref, watch } from 'vue'
import { holdTaps } from './taps'

/** What lies over the pages, the last one on top: the back key closes it before it leaves the page. */
const open: (() => void)[] = []

/** Tells of something that opened; gives the call that tells of its end. */
export function coverPages(close: () => void): () => void {
  open.push(close)
  holdTaps()
  return () => {
    const at = open.lastIndexOf(close)
    if (at < 0) return
    open.splice(at, 1)
    holdTaps()
  }
}

/** The back key closes this as long as it is shown. */
export const closedByBack = (shown: Ref<boolean>) =>
  watch(shown, (now, _, onCleanup) => now && onCleanup(coverPages(() => (shown.value = false))), { immediate: true })

/** Counts how often everything was closed: what was still to come over those pages comes no more. */
export let clearings = 0
export function closeOverlays() {
  clearings++
  for (const close of open.toReversed()) close()
}

/** Closes the one on top; false when there is none. */
export function closeOverlay(): boolean {
  const close = open.at(-1)
  close?.()
  return !!close
}
