import { waitingBox } from './dialogs'
import { followHistory, leaveOnlyPage, sync } from './history'
import { endWaiting, lateLoading } from './loading'
import { tellLost } from './lost'
import { closeOverlay, closeOverlays } from './overlays'
import { findPage } from './routes'
import { allPages, homeRoute, isTab, newPage, none, type Page, readAddress, state, tell, topPage } from './stack'
import { holdTaps } from './taps'

/** The app has no page of this route. Any other failure to open one is told to the user. */
export class NoPage extends Error {}

/*
 * Page navigation. Opening completes when the page stands on the stack, and fails when no such page exists.
 * Pages below the top one stay alive with their state; the tabs live on once opened.
 * The last tap wins: an opening ends without a page when another one is asked for, or another page comes on top, while it loads.
 */
let lastWish = 0

/** Says that a page is about to be opened, which ends all earlier wishes; gives the call that tells whether this one still holds. */
export function wishPage(): () => boolean {
  endWaiting()
  const mine = ++lastWish
  return () => mine === lastWish
}

/** No tap seems dead: a page that takes its time shows that it is on its way. Files that stand still are given up where they are fetched. */
async function load(route: string) {
  const end = lateLoading()
  try {
    return await findPage(route)
  } finally {
    end()
  }
}

/** Loads a page and gives it its place, if it is still wanted by then. */
async function open(url: string, data: object | undefined, place: (page: Page) => void, wanted = wishPage()) {
  const address = readAddress(url)
  const component = await load(address.route).catch((failure: unknown) => {
    if (!wanted()) return
    void tellLost()
    throw failure
  })
  if (!wanted()) return
  if (!component) throw new NoPage(address.route)
  const page = newPage(address, component, data)
  place(page)
  return page
}

/** Puts this stack in place of the present one; pages that then stand nowhere end. */
function change(stack: Page[], tabs = state.tabs, aside = state.aside) {
  const before = topPage()
  const open = allPages()
  const next = stack.at(-1)!
  if (before && before !== next) {
    wishPage()
    // Between tabs the finger stays on their bar.
    if (!isTab(before) || !isTab(next)) holdTaps()
    tell(before, 'hide')
  }
  Object.assign(state, { stack, tabs, aside })
  const left = allPages()
  for (const page of open.filter(page => !left.includes(page))) {
    tell(page, 'unload')
    page.asked?.answer()
  }
  const top = topPage()
  if (top && top !== before) tell(top, 'show')
  sync()
}

/** Opens a page on top. */
export const navigateTo = (url: string, data?: object): Promise<Page | undefined> =>
  isTab(readAddress(url)) ? switchTab(url) : open(url, data, page => change([...state.stack, page]))

/** Puts a page in the place of the one on top. */
export const redirectTo = (url: string, data?: object): Promise<Page | undefined> =>
  isTab(readAddress(url)) ? switchTab(url) : open(url, data, page => change([...state.stack.slice(0, -1), page]))

let lastLaunch = 0

/** Nothing of what lies over the pages is meant for those that come now. */
function uncover() {
  closeOverlays()
  waitingBox.hide()
}

/** Opens a page with nothing beneath it. No tap calls it off, since a session may have ended. */
async function openAlone(url: string, data?: object, aside = () => state.aside) {
  const mine = ++lastLaunch
  const place = (page: Page) => {
    const waiting = aside()
    uncover()
    change([page], isTab(page) ? [page] : [], waiting)
  }
  await open(url, data, place, () => mine === lastLaunch)
}

/** Closes everything, tabs included, and what lies over the pages. */
export const reLaunch = (url: string, data?: object): Promise<void> => openAlone(url, data)

/** Opens a page in whose time nothing else can be seen or reached: all that is open waits aside. `begins` is told when it does. */
export const putAside = (url: string, begins: () => void): Promise<void> =>
  openAlone(url, undefined, () => {
    begins()
    return state.aside.stack.length ? state.aside : { stack: state.stack, tabs: state.tabs }
  })

/** Closes everything for what was put aside, or is about to be; false when nothing was. */
export function bringBack(): boolean {
  lastLaunch++
  const { stack, tabs } = state.aside
  if (!stack.length) return false
  uncover()
  change(stack, tabs, none)
  return true
}

/** Nobody will come back to what was put aside. */
export function dropAside() {
  lastLaunch++
  change(state.stack, state.tabs, none)
}

/** Shows a tab, with its state when it was open before; everything above the tabs closes. */
export async function switchTab(url: string): Promise<Page | undefined> {
  const { route } = readAddress(url)
  const find = () => state.tabs.find(tab => tab.route === route)
  const tab = find()
  // The start of the app may open it meanwhile.
  if (!tab) return open(url, undefined, page => (find() ? change([find()!]) : change([page], [...state.tabs, page])))
  wishPage()
  change([tab])
  return tab
}

/** Closes pages, never the first one; the only one gives way to the start of the app. */
export function navigateBack(pages = 1) {
  const left = Math.max(state.stack.length - pages, 1)
  if (left < state.stack.length) change(state.stack.slice(0, left))
  else if (topPage()?.route !== homeRoute) leaveOnlyPage()
}

/** Closes a page wherever it stands, or the last so many up to it: what was opened above it meanwhile stays. */
export function closePage(page: Page, pages = 1) {
  function without(stack: Page[]) {
    const at = stack.indexOf(page)
    const left = stack.filter((_, n) => n > at || n <= at - pages)
    return left.length ? left : stack.slice(0, 1)
  }
  const { stack, tabs } = state.aside
  if (topPage() === page) navigateBack(pages)
  else if (state.stack.includes(page)) change(without(state.stack))
  else if (stack.includes(page)) change(state.stack, state.tabs, { stack: without(stack), tabs })
}

/** Leaving the app could end what waits aside. */
const isLastAbove = () => state.stack.length === 1 && state.aside.stack.length > 0
const swallowed = () => closeOverlay() || tell(topPage()!, 'backPress').some(answer => answer === true) || isLastAbove()

/** The back key or the arrow of the title bar: the page on top may swallow it. */
export function pressBack() {
  if (!swallowed()) navigateBack()
}

const nextTry = 3000
/** Where nothing is open yet, nothing can be tapped: the first page is asked for until one stands there. */
async function insist(url: string) {
  for (;;) {
    await reLaunch(url).catch((failure: unknown) => {
      if (failure instanceof NoPage) throw failure
    })
    if (topPage()) return
    await new Promise(resolve => setTimeout(resolve, nextTry))
  }
}

/** Opens the page that the browser's address names. `first` says which page an address opens now, and for none where the app starts. */
export async function start(first: (address: string) => string, leave = () => history.back()): Promise<void> {
  const address = await followHistory({
    back(pages) {
      if (swallowed()) return false
      if (pages) change(state.stack.slice(0, -pages))
      return true
    },
    async open(url) {
      const wanted = first(url)
      if (wanted === url || topPage()?.route !== readAddress(wanted).route) {
        // Over another page, a question would be answered for that one.
        closeOverlay()
        await navigateTo(wanted)
      }
    },
    leave,
    async below(address) {
      if (topPage()?.route === readAddress(first('')).route) return false
      await redirectTo(first(address)).catch(() => redirectTo(first('')))
      return true
    },
  })
  const url = first(address)
  // Whoever follows a link over a bad line means that page, not the home page.
  await reLaunch(url)
    .catch(() => reLaunch(url))
    .catch(() => insist(first('')))
}
