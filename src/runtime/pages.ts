import { toast } from './dialogs'
import { followHistory, leaveOnlyPage, sync } from './history'
import { closeOverlay, closeOverlays } from './overlays'
import { findPage } from './routes'
import { homeRoute, isTab, newPage, type Page, readAddress, state, tell, topPage } from './stack'

/** The app has no page of this route. Any other failure to open one is told to the user. */
export class NoPage extends Error {}

/*
 * Page navigation. Opening completes when the page stands on the stack, and fails when no such page exists.
 * Pages below the top one stay alive with their state; the tabs live on once opened.
 */
async function create(url: string, data?: object): Promise<Page> {
  const address = readAddress(url)
  const component = await findPage(address.route).catch((failure: unknown) => {
    toast('请检查网络连接及网络权限是否正常')
    throw failure
  })
  if (!component) throw new NoPage(address.route)
  return newPage(address, component, data)
}

/** Puts this stack in place of the present one; pages that are on neither the stack nor the tabs end. */
function change(stack: Page[], tabs = state.tabs) {
  const before = topPage()
  const ended = [...state.stack, ...state.tabs].filter(page => !stack.includes(page) && !tabs.includes(page))
  if (before && before !== stack.at(-1)) tell(before, 'hide')
  Object.assign(state, { stack, tabs })
  for (const page of new Set(ended)) {
    tell(page, 'unload')
    page.asked?.answer()
  }
  const top = topPage()
  if (top && top !== before) tell(top, 'show')
  sync()
}

const opening = new Map<string, Promise<Page>>()

/** Opens a page on top; a second tap while it loads opens no second one. */
export async function navigateTo(url: string, data?: object): Promise<Page> {
  const tab = isTab(readAddress(url))
  const loading = opening.get(url) ?? (tab ? switchTab(url) : push(url, data)).finally(() => opening.delete(url))
  opening.set(url, loading)
  return loading
}

async function push(url: string, data?: object) {
  const from = topPage()
  const page = await create(url, data)
  // Whoever went back meanwhile no longer waits for it.
  if (!from || state.stack.includes(from)) change([...state.stack, page])
  return page
}

/** Puts a page in the place of the one on top. */
export async function redirectTo(url: string, data?: object): Promise<Page> {
  if (isTab(readAddress(url))) return switchTab(url)
  const page = await create(url, data)
  change([...state.stack.slice(0, -1), page])
  return page
}

/** Closes everything, tabs included, and what lies over the pages. */
export async function reLaunch(url: string, data?: object): Promise<void> {
  const page = await create(url, data)
  closeOverlays()
  change([page], isTab(page) ? [page] : [])
}

/** Shows a tab, with its state when it was open before; everything above the tabs closes. */
export async function switchTab(url: string): Promise<Page> {
  const { route } = readAddress(url)
  const open = state.tabs.find(tab => tab.route === route)
  const page = open ?? (await create(url))
  change([page], open ? state.tabs : [...state.tabs, page])
  return page
}

/** Closes pages, never the first one; the only one gives way to the start of the app. */
export function navigateBack(pages = 1) {
  const left = Math.max(state.stack.length - pages, 1)
  if (left < state.stack.length) change(state.stack.slice(0, left))
  else if (topPage()?.route !== homeRoute) leaveOnlyPage()
}

/** Closes a page wherever it stands: what was opened above it meanwhile stays. */
export function closePage(page: Page) {
  if (topPage() === page) navigateBack()
  else if (state.stack.includes(page)) change(state.stack.filter(other => other !== page))
}

const swallowed = () => closeOverlay() || tell(topPage()!, 'backPress').some(answer => answer === true)

/** The back key or the arrow of the title bar: the page on top may swallow it. */
export function pressBack() {
  if (!swallowed()) navigateBack()
}

/** Opens the page that the browser's address names. `first` says which page an address opens, and for none where the app starts. */
export async function start(first: (address: string) => string, leave = () => history.back()): Promise<void> {
  const address = await followHistory({
    back(pages) {
      if (swallowed()) return false
      if (pages) change(state.stack.slice(0, -pages))
      return true
    },
    open: url => navigateTo(url),
    leave,
    async below(address) {
      if (topPage()?.route === readAddress(first('')).route) return false
      await redirectTo(first(address)).catch(() => redirectTo(first('')))
      return true
    },
  })
  const url = first(address)
  await reLaunch(url).catch(() => reLaunch(homeRoute))
}
