import type { ToolEntry } from '@/config/tools'
import { navigateTo, NoPage, toast, wishPage } from '@/runtime'
import { readAddress } from '@/runtime/stack'
import { useUser } from '@/store/user'
import { api, request } from '@/utils/request'
import { openWebPage, readWebAddress } from '@/utils/webPage'

const webPage = 'pages/common/H5'

/** Opens a web page that the tool names, or the one that the gateway signs the user on to. */
async function openSystem(tool: ToolEntry, query: Record<string, string>) {
  const wanted = wishPage()
  const { url = (await request<string>(api.getExtendsSysSignInfo, { keyname: tool.keyname })).data ?? '', ...settings } = query
  if (!readWebAddress(url)) return false
  if (wanted()) await openWebPage(url, { name: tool.name, ...settings })
  return true
}

/** Opens a page of the app; false when it has none of this name. A web page's address is taken out of the route, and handed over. */
export function openPage(address: string): Promise<boolean> {
  const { route, query } = readAddress(address)
  const { url, ...settings } = query
  return (route === webPage && url ? openWebPage(url, settings) : navigateTo(address)).then(
    () => true,
    fault => {
      if (fault instanceof NoPage) return false
      throw fault
    },
  )
}

export const notOnPhone = () => toast('本功能暂不支持手机使用，请登录电脑端办理!')

async function open(tool: ToolEntry) {
  const { route, query } = readAddress(tool.path ?? '')
  const opened = await (route && route !== webPage ? openPage(tool.path!) : openSystem(tool, query))
  if (opened) useUser().usedTool(tool)
  else notOnPhone()
}

/** Opens a tool, and remembers it as the one used last. */
export const toolLink = (tool: ToolEntry) => (tool.keyname === 'add' ? navigateTo('/pages/index/addTool/addTool') : open(tool))
