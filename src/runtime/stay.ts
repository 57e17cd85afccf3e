/*
 * Several people use one phone, one after the other, and what somebody begins during his stay is his: a call, a question, a download.
 * It goes on for him alone. While his session has ended it waits for him; once he has signed out, or somebody else has signed in,
 * it never goes on.
 */
interface Stay {
  /** The session by which its calls go out: another tab of a browser may have stored another one since. Unknown until the app has looked. */
  token?: string
  /** Ends as soon as its user is there. */
  here: Promise<void>
  comeBack(): void
}
const begin = (token?: string): Stay => ({ token, here: Promise.resolve(), comeBack() {} })

/** The present one; while nobody is signed in, nobody's. */
export let stay = begin()
let interrupted: Stay | undefined

function next(present: Stay) {
  const left = stay
  left.here = new Promise(resolve => (left.comeBack = resolve))
  stay = present
}

/** The user has left for good. */
export function endStay() {
  interrupted = undefined
  next(begin(''))
}

/** The user may come back. */
export function interruptStay() {
  interrupted ??= stay
  next(begin(''))
}

/** He is back. */
export function resumeStay() {
  const back = interrupted
  interrupted = undefined
  next(back ?? begin(''))
  back?.comeBack()
}

/** Gives an answer to whoever asks now, and to nobody after him. */
export function forAsker<Answer>(answer: Promise<Answer>): Promise<Answer> {
  const asker = stay
  return answer.finally(() => asker.here)
}
