import type { ToolEntry } from '@/config/tools'
import { useUser } from '@/store/user'
import { api, request } from '@/utils/request'

/** The id of a tool, from the catalogue or from the user's own list. */
export const toolId = ({ appdetailid, id }: ToolEntry) => appdetailid ?? id

type Change = (tools: ToolEntry[]) => ToolEntry[]
/** What the user has added and removed: a list that was asked for before may not have it. */
const changes: Change[] = []
export function changeCommonTools(change: Change) {
  const user = useUser()
  changes.push(change)
  user.commonUseAppList = change(user.commonUseAppList)
}

/** Asks for the user's tools; nothing when the gateway does not tell them. */
export async function loadCommonTools(): Promise<ToolEntry[] | undefined> {
  const known = changes.length
  const { code, data } = await request<ToolEntry[]>(api.getUserOftenAppList, {}, { showLoading: false })
  if (code !== 200) return
  const tools = changes.slice(known).reduce((all, change) => change(all), data ?? [])
  if (tools.length) useUser().commonUseAppList = tools
  return tools
}
