import { type Component, shallowReactive } from 'vue'

export type Query = Record<string, string>
interface Address {
  route: string
  query: Query
}
/** A button at the right of a page's title bar. */
export interface BarButton {
  text: string
  tap: () => unknown
}

type Listener = (...values: any[]) => unknown
export type Moment = 'show' | 'ready' | 'hide' | 'unload' | 'backPress' | 'pullDown'

/** One opened page. The same route may be open several times, each time as a page of its own. */
export interface Page extends Address {
  id: number
  component: Component
  /** Handed over in memory: what must not stand in an address, and records. */
  data: any
  title: string
  /** Without a title bar the page lays itself out under the status bar. */
  bar: boolean
  buttons: BarButton[]
  listeners: Record<Moment, Listener[]>
  /** The result that the page below waits for. */
  asked?: { event: string; answer: (payload?: any) => void }
}

export const tabRoutes = ['pages/index/index', 'pages/workArea/workArea', 'pages/mailList/mailList', 'pages/my/my']
export const homeRoute = tabRoutes[0]!
export const isTab = (page: Address) => tabRoutes.includes(page.route)

/** Open pages, the last one on top, and the tabs that live on beside them. */
interface Pages {
  stack: Page[]
  tabs: Page[]
}
export const none: Pages = { stack: [], tabs: [] }
/** What is open; `aside` keeps its state out of sight and reach. */
export const state: Pages & { aside: Pages } = shallowReactive({ ...none, aside: none })
export const allPages = () => [...new Set([state.aside, state].flatMap(({ tabs, stack }) => [...tabs, ...stack]))]

let lastId = 0
export const newPage = (address: Address, component: Component, data: any = {}): Page =>
  shallowReactive({
    ...address,
    id: ++lastId,
    component,
    data,
    title: '',
    bar: true,
    buttons: [],
    listeners: shallowReactive({ show: [], ready: [], hide: [], unload: [], backPress: [], pullDown: [] }),
  })

export const topPage = () => state.stack.at(-1)

/** Runs a page's listeners for a moment in its life; a fault in one stops neither the others nor the navigation. */
export function tell(page: Page, moment: Moment): unknown[] {
  return page.listeners[moment].map(listener => {
    try {
      return listener()
    } catch (fault) {
      queueMicrotask(() => {
        throw fault
      })
    }
  })
}

/** Reads `/pages/a/b?x=1`; a question mark inside a value stays part of it. */
export function readAddress(url: string): Address {
  const [, route = '', search = ''] = /^[#/]*([^?]*)\??(.*)$/s.exec(url) ?? []
  return { route, query: Object.fromEntries(new URLSearchParams(search)) }
}

/** Values as the part of an address behind its question mark. What servers leave empty is no text "null" there. */
export const searchOf = (values: object) => new URLSearchParams(Object.entries(values).map(([name, value]) => [name, String(value ?? '')]))

export function writeAddress({ route, query }: Address): string {
  const search = new URLSearchParams(query).toString()
  return `#/${route}${search && `?${search}`}`
}
