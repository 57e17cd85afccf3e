import { waitingBox } from '@/runtime/dialogs'

const gateTime = 500
let running = 0
let asked = 0

/** Shows the waiting box while calls run, asked for at most every half second; gives the call that tells of the end. */
export function loading(): () => void {
  running++
  if (Date.now() - asked >= gateTime) {
    asked = Date.now()
    waitingBox.show()
  }
  return () => {
    if (--running === 0) waitingBox.hide()
  }
}
