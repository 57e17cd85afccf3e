import { dialog, dialogsAnswered, toast } from './dialogs'
import { fetchWhole } from './fetchWhole'
import { lateLoading } from './loading'
import { within } from './within'

/*
 * What is loaded on demand can get lost, to a bad line or to a release: that takes away what this app has not loaded yet, unless the former
 * files are left on the server.
 */
const longestLook = 5000
const mainScript = /assets\/index-[\w-]+\.js/

/** Whether the server has another app than this one, and no longer this one's files. */
async function isReplaced(): Promise<boolean> {
  const own = [...document.scripts].map(({ src }) => src).find(src => mainScript.test(src))
  if (!own) return false
  const signal = within(longestLook)
  try {
    const page = await fetch(location.href, { cache: 'no-cache', signal })
    const [present] = mainScript.exec(await page.text()) ?? []
    if (!present || own.endsWith(present)) return false
    const { ok, headers, body } = await fetch(own, { cache: 'no-store', signal })
    void body?.cancel()
    // Some servers answer with the page for whatever they lack.
    return !ok || !!headers.get('content-type')?.includes('html')
  } catch {
    return false
  }
}

let startAnew = () => {}
/** Names what has the app start anew when the user wants the new version. */
export const onRelease = (start: () => void) => void (startAnew = start)

let offered: Promise<unknown> | undefined
/** A new start ends what was typed: the user says when. Of several parts that are lost together he hears once. */
function offerRelease() {
  if (offered) return
  const message = '应用有新版本，重新加载后才能继续。未保存的内容将丢失。'
  void dialog({ message, confirmText: '重新加载', cancel: '稍后' }).then(now => now && startAnew())
  offered = dialogsAnswered().then(() => (offered = undefined))
}

/** Tells the user why something didn't come. */
export async function tellLost(): Promise<void> {
  if (await isReplaced()) offerRelease()
  else toast('请检查网络连接及网络权限是否正常')
}

const firstPause = 2000
const longestPause = 60_000
/**
 * Loads what a page lacks. Lost on the way, it is asked for until it comes: without it, the page would stay dead there. Whoever has tapped for
 * it sees that it takes its time.
 */
export async function untilItComes<Part>(load: () => Promise<Part>, byTap = false): Promise<Part> {
  const shown = byTap ? lateLoading() : () => {}
  for (let pause = firstPause; ; pause = Math.min(pause * 2, longestPause)) {
    try {
      return await load()
    } catch (fault) {
      if (pause === firstPause) {
        console.error(fault)
        void tellLost()
      }
    } finally {
      shown()
    }
    await new Promise(resolve => setTimeout(resolve, pause))
  }
}

/** One that got lost is missing in some browsers, in others it can't be read. */
function isLost({ sheet }: HTMLLinkElement) {
  try {
    return !sheet!.cssRules
  } catch {
    return true
  }
}
/** The browser asks once for the style with which the page begins. */
export function findStyles() {
  for (const link of document.querySelectorAll<HTMLLinkElement>('link[rel=stylesheet]'))
    if (isLost(link)) void untilItComes(() => fetchWhole(link.href, 'reload')).then(() => link.replaceWith(link.cloneNode()))
}
