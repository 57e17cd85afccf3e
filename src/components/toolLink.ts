import type { ToolEntry } from '@/config/tools'
import { navigateTo, toast } from '@/runtime'
import { findPage } from '@/runtime/routes'
import { readAddress } from '@/runtime/stack'
import { useUser } from '@/store/user'
import { api, request } from '@/utils/request'
import { openWebPage, readWebAddress } from '@/utils/webPage'

const webPage = 'pages/common/H5'

/** Opens a web page that the tool names, or the one that the gateway signs the user on to. */
async function openSystem(tool: ToolEntry, query: Record<string, string>) {
  const { url = (await request<string>(api.getExtendsSysSignInfo, { keyname: tool.keyname })).data, ...settings } = query
  if (!readWebAddress(url)) return false
  await openWebPage(url, { name: tool.name, ...settings })
  return true
}

async function openPage(path: string) {
  if (!(await findPage(readAddress(path).route))) return false
  await navigateTo(path)
  return true
}

let opening = false
/** Opens a tool, and remembers it as the one used last. */
export async function toolLink(tool: ToolEntry) {
  if (tool.keyname === 'add') return navigateTo('/pages/index/addTool/addTool')
  if (opening) return
  opening = true
  try {
    const { route, query } = readAddress(tool.path ?? '')
    const opened = await (route && route !== webPage ? openPage(tool.path!) : openSystem(tool, query))
    if (opened) useUser().usedTool(tool)
    else toast('本功能暂不支持手机使用，请登录电脑端办理!')
  } finally {
    opening = false
  }
}
