import { waitingBox } from './dialogs'
import { clearings } from './overlays'

const gateTime = 500
const patience = 800
let running = 0
let asked = -gateTime
let cleared = clearings

/** Shows the waiting box while calls run, asked for at most every half second; gives the call that tells of the end. */
export function loading(): () => void {
  // The box closes with all that lies over the pages, whatever still runs: it would cover the next user's.
  if (cleared !== clearings) [running, asked] = [0, -gateTime]
  cleared = clearings
  const mine = cleared
  running++
  if (performance.now() - asked >= gateTime) {
    asked = performance.now()
    waitingBox.show()
  }
  return () => {
    if (mine === clearings && --running === 0) waitingBox.hide()
  }
}

/** The user goes on elsewhere: what he has tapped for may still come, but no longer covers the page. */
export let endWaiting = () => {}

/** The same for what mostly comes at once, after a tap: the box shows only when that takes its time. */
export function lateLoading(): () => void {
  endWaiting()
  let done = () => {}
  const late = setTimeout(() => {
    // However short ago another call has shown it.
    asked = -gateTime
    done = loading()
  }, patience)
  return (endWaiting = () => {
    clearTimeout(late)
    done()
    done = () => {}
  })
}
