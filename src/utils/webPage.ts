import { navigateTo } from '@/runtime'
import { searchOf } from '@/runtime/stack'

interface WebPage {
  name?: string
  /** The web page has a title of its own. */
  hideTitle?: '1'
  hideMore?: '1'
  /** A page of the BPM system: it stays open when it reports a submission. */
  isBPM?: '1'
}

/** Opens a company web page inside the app. Its address may hold tokens and is handed over in memory, with the request it handles. */
export const openWebPage = (url: string, settings: WebPage = {}, requestid?: string) =>
  navigateTo(`/pages/common/H5?${searchOf(settings)}`, { url, requestid })

const thisMachine = ['localhost', '127.0.0.1']

/** Reads any web address, as the system's own browser takes it; nothing when it is none. */
export function readLink(text: unknown): URL | undefined {
  try {
    const url = new URL(String(text))
    return /^https?:$/.test(url.protocol) ? url : undefined
  } catch {
    return
  }
}

/** Reads a web address that came from outside and is used inside the app; nothing when it is none or not a safe one. */
export function readWebAddress(text: unknown): URL | undefined {
  const url = readLink(text)
  if (url?.protocol === 'https:' || thisMachine.includes(url?.hostname ?? '')) return url
}
