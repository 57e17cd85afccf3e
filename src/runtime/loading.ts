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

/** The same for what mostly comes at once: the box shows only when that takes its time. */
export function lateLoading(): () => void {
  let done = () => {}
  const late = setTimeout(() => {
    // However short ago another call has shown it.
    asked = -gateTime
    done = loading()
  }, patience)
  return () => {
    clearTimeout(late)
    done()
    done = () => {}
  }
}
