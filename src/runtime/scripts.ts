import { fetchWhole } from './fetchWhole'

/** What the app has, or is fetching. It comes with a script and a style of its own. */
const files = new Map<string, Promise<void>>()
for (const { src } of document.scripts) files.set(src, Promise.resolve())
for (const { href } of document.querySelectorAll('link')) files.set(href, Promise.resolve())

/** The browser may have kept what came in their place. */
const lost = new Set<string>()

function fetchOnce(address: string): Promise<void> {
  const known = files.get(address)
  if (known) return known
  const file = fetchWhole(address, lost.has(address) ? 'reload' : 'default').then(({ type }) => {
    // A network that first wants a sign-in says so in place of whatever is asked for.
    if (type.includes('html')) throw new Error(`${address} is a page`)
  })
  files.set(address, file)
  file.catch(() => {
    files.delete(address)
    lost.add(address)
  })
  return file
}

/**
 * Fetches scripts and their styles before the browser imports them, which then takes them from its cache. By itself Firefox asks no second
 * time for an import that failed, nor WebKit for one that a link has asked for: what the line loses once would be lost for good.
 */
export async function fetchFirst(addresses: string[]): Promise<void> {
  // The phone app has its files inside.
  if (!('Capacitor' in globalThis)) await Promise.all(addresses.map(fetchOnce))
}
