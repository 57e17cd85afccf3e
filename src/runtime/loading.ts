import { waitingBox } from './dialogs'
import { clearings } from './overlays'

const gateTime = 500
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
