import { notOnPhone, openPage } from '@/components/toolLink'
import { device } from '@/device'
import { toast, wishPage } from '@/runtime'
import { readAddress } from '@/runtime/stack'
import { api, request } from '@/utils/request'
import { openWebPage, readLink } from '@/utils/webPage'

/** Opens one of the company's systems with the user signed on to it. */
export async function openSystem(keyname: string, name: string) {
  const wanted = wishPage()
  const { code, data } = await request<string>(api.getExtendsSysSignInfo, { keyname })
  if (code === 200 && wanted()) await openWebPage(data ?? '', { name })
}

/** Opens a page of the app that a message names: any but those around signing in. */
export async function openRoute(address: string) {
  const signingIn = readAddress(address).route.startsWith('pages/login/')
  if (signingIn || !(await openPage(address))) notOnPhone()
}

/** A message of another system, as far as it leads somewhere. */
export interface MessageLink {
  appName: string
  pushType?: number
  url?: string
  linkAddress?: string
  appKey?: string
}

const ways: Record<number, (message: MessageLink) => unknown> = {
  1({ url }) {
    if (!url) return
    const address = readLink(url)
    if (address) device.openAddress(address.href)
    else toast('链接地址有误，无法打开')
  },
  2: message => (message.appKey ? openSystem(message.appKey, message.appName) : openWeb(message)),
  3: message => openWeb(message, '1'),
  4: ({ linkAddress }) => linkAddress && openRoute(linkAddress),
}
const openWeb = ({ linkAddress, url, appName }: MessageLink, hideTitle?: '1') => {
  const address = linkAddress || url
  return address && openWebPage(address, { name: appName, ...(hideTitle && { hideTitle }) })
}

export const openMessage = (message: MessageLink) => ways[Number(message.pushType)]?.(message)
/** Whether a message says that there is more behind it. */
export const hasMore = ({ linkAddress, url, pushType }: MessageLink) => !!(linkAddress || url) || Number(pushType) === 2
