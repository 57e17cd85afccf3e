import { ref } from 'vue'
import type { Booking, Platform } from '@/config/travel'
import { dialog, toast, wishPage } from '@/runtime'
import { useUser } from '@/store/user'
import { isOn } from '@/utils/replies'
import { request, unsuccessful } from '@/utils/request'
import { selfServiceApi } from '@/utils/selfServiceApi'
import { openWebPage, readWebAddress } from '@/utils/webPage'

export const quietGet = { method: 'GET', showLoading: false } as const
/** What a platform says of a refusal is read from the message, which is not fit to be shown. */
const unshown = { ...quietGet, showToast: false }

/** The platforms' own answers come as JSON inside a text; nothing when it is none. */
function inner(text: unknown, prefix = ''): any {
  try {
    return JSON.parse(String(text).replace(prefix, ''))
  } catch {
    return
  }
}
const didiFault = (msg?: string): string | undefined => inner(msg, '出错信息:')?.errmsg
const tell = (message?: string) => void (message && toast(message))
const open = (url: unknown) => (readWebAddress(url) ? openWebPage(String(url)) : toast('该页面暂时无法打开'))

/** Opens the booking page of a platform. */
export async function navigateSosPage({ url }: Platform) {
  const ride = url === 'didiCarUrl'
  const wanted = wishPage()
  const { code, data, msg } = await request(selfServiceApi[url], {}, { method: 'GET', showToast: !ride })
  if (!wanted()) return
  if (code === 200) await open(data)
  else if (ride) toast(didiFault(msg) || msg || unsuccessful)
}

const mustConfirm = '50202'
export async function checkDidiRegister() {
  // Whoever has gone on elsewhere is asked the next time.
  const wanted = wishPage()
  const { code, data, msg } = await request(selfServiceApi.checkDidiRegister, {}, unshown)
  if (!wanted()) return
  if (code !== 200) return tell(didiFault(msg))
  // Whoever is registered gets the plain words "滴滴注册".
  const answer = inner(data?.msg)
  if (String(answer?.errno) !== mustConfirm || !(await dialog({ title: '温馨提示', message: answer.errmsg }))) return
  const url = inner(answer.data)?.url
  if (url) await open(url)
}

export async function checkXcRegister() {
  const { code, msg } = await request(selfServiceApi.checkXcRegister, {}, unshown)
  if (code !== 200) tell(inner(msg, '出错信息:出错信息:')?.[0]?.Message)
}

/** Which platforms the user may book on. */
export function platforms() {
  const tmcPlatformStat = ref<Record<string, unknown>>()
  async function getTmcPlatformStat() {
    const { code, data } = await request(selfServiceApi.getTmcPlatformStat, { userid: useUser().userInfo.id }, quietGet)
    if (code === 200) tmcPlatformStat.value = data ?? {}
  }
  /** The choices of an entry; nothing when the gateway does not tell, also when asked again. */
  async function choicesOf({ list }: Booking): Promise<Platform[] | undefined> {
    if (!tmcPlatformStat.value) await getTmcPlatformStat()
    const stat = tmcPlatformStat.value
    return stat && list.filter(({ platform }) => isOn(stat[platform]))
  }
  return { getTmcPlatformStat, choicesOf }
}
