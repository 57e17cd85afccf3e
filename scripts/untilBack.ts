import { setTimeout as wait } from 'node:timers/promises'

/**
 * The stand-in starts anew with each change of a form. A call that comes meanwhile, as from the reloaded page, waits as long as the app
 * waits for an answer. `false` drops it: its caller has gone.
 */
export async function untilBack(standIn: string, call: { destroyed: boolean }): Promise<false | undefined> {
  // It has its port before its data: only an answer, whatever it says, tells that it is there.
  const isBack = () => fetch(standIn, { method: 'HEAD' }).catch(() => false)
  const until = Date.now() + 30_000
  while (!call.destroyed && Date.now() < until && !(await isBack())) await wait(100)
  return call.destroyed ? false : undefined
}
