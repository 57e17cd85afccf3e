import type { Page } from '@/runtime'
import { request } from '@/utils/request'
import { api } from './api'

/**
 * A call of which only the latest counts: `take` never sees the answer to an earlier one.
 * It gets nothing, and `failed`, when the call failed or was refused, of which the request layer has told the user.
 */
export function latestCall<Data>(path: string, take: (data: Data | undefined, failed: boolean) => unknown, showLoading = true) {
  let latest = 0
  async function ask(body: object) {
    const mine = ++latest
    const reply = await request<Data>(path, body, { showLoading }).catch(() => undefined)
    if (mine === latest) await take((reply?.code === 200 && reply.data) || undefined, reply?.code !== 200)
  }
  return Object.assign(ask, { drop: () => void latest++ })
}

/** Records a visit; `remark` says what the value is. */
export function addRecord({ route }: Page, extensionField1: string | undefined, remark: string, showLoading = true) {
  const record = { pageAddress: route, applicationCategory: 'CRMStore', extensionField1, remark }
  request(api.addRecord, record, { showLoading }).catch(() => {})
}
