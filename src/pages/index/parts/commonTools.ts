import type { ToolEntry } from '@/config/tools'
import { useUser } from '@/store/user'
import { api, request } from '@/utils/request'

/** The id of a tool, from the catalogue or from the user's own list. */
export const toolId = ({ appdetailid, id }: ToolEntry) => appdetailid ?? id

/** Asks for the user's tools; nothing when the gateway does not tell them. */
export async function loadCommonTools(): Promise<ToolEntry[] | undefined> {
  const { code, data } = await request<ToolEntry[]>(api.getUserOftenAppList, {}, { showLoading: false })
  if (code !== 200) return
  if (data?.length) useUser().commonUseAppList = data
  return data ?? []
}
