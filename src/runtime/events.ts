import { onScopeDispose } from 'vue'
import { navigateTo } from './pages'
import { state } from './stack'

/** What a page hands back to the one that opened it. */
export interface Results {
  /** People or organisations that were picked. */
  backCheckedList: { id: string; name: string; type?: string }[]
  /** Records of the common picker. */
  getBrowserData: { key: string; value: string; num?: number | string }[]
  /** A changed selection, from a page that reviews it. */
  updataCheckedList: any[]
  searchPageWord: string
  /** A province, a city or a district for the customer map, with its names. */
  selectArea: { provinceCode?: string; cityCode?: string; areaCode?: string; areaTxtArr: string[] }
  tableSubmit: { formData: Record<string, any>; requestid: string }
  filterAppNews: { appId: string; name: string }
}

/** What every living page that listens is told. */
interface Notices {
  /** A request was handled. */
  flowSubSuccess: { requestid: string }
  refreshFlowCount: void
  /** A request was forwarded. */
  transmitSuccess: { requestid: string }
  /** A request was put into the user's collection, or taken out of it. */
  requestCollected: { requestid: string; collected: boolean }
  /** A contract was approved or returned. */
  contractSub: { requestid: string }
  scheduleLiked: { requestid: string; liked: boolean }
  scheduleCommented: { requestid: string; dpAll: number }
  scheduleSaved: void
  changeFavor: void
  refreshForwardGroup: void
}

/** Opens a page and waits for its result; nothing when it closes without one. */
export async function openFor<E extends keyof Results>(event: E, url: string, data?: object): Promise<Results[E] | undefined> {
  const page = await navigateTo(url, data)
  if (!page || !state.stack.includes(page)) return
  return new Promise(resolve => {
    page.asked = {
      event,
      answer(payload) {
        page.asked = undefined
        resolve(payload)
      },
    }
  })
}

/** Gives a result to whoever asked for it: for the page on top, or for the nearest one below whose result it is. */
export function answer<E extends keyof Results>(event: E, payload: Results[E]) {
  state.stack.findLast(page => page.asked?.event === event)?.asked!.answer(payload)
}

const listeners = new Map<keyof Notices, Set<(payload: any) => unknown>>()

/** Listens as long as the component lives, also while its page is hidden. */
export function onNotice<E extends keyof Notices>(event: E, listener: (payload: Notices[E]) => unknown) {
  const all = listeners.get(event) ?? new Set()
  listeners.set(event, all.add(listener))
  onScopeDispose(() => all.delete(listener))
}

export function notify<E extends keyof Notices>(event: E, ...payload: Notices[E] extends void ? [] : [Notices[E]]) {
  for (const listener of listeners.get(event) ?? []) listener(payload[0])
}
