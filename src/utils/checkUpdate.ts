import { appName, appVersion } from '@/config/constants'
import { device } from '@/device'
import { navigateTo, storage, toast, topPage } from '@/runtime'
import { useUser } from '@/store/user'
import { readLink } from './webPage'
import { api, request } from './request'

/** In which the gateway announces a new version. */
export interface VersionRecord {
  /** "1": there is one. */
  updateflag: string
  url: string
  /** 1: installed already, a restart is left; 2: the phone's system installs it. */
  updateType: number
  version: string
  /** What is new, as markup. */
  note?: string
  /** "0": the user may go on without it. */
  forceupdate: string
}
const updatePage = 'pages/common/update'
const minutesBetween = 10

async function findUpdate(asked: boolean): Promise<VersionRecord | undefined> {
  const settings = { showLoading: asked, quiet: !asked }
  const { code, data } = await request<VersionRecord | null>(api.getNewVersion, { version: appVersion, name: appName }, settings)
  if (code !== 200) throw new Error('no version record')
  if (data?.updateflag !== '1' || !readLink(data.url)) return
  // The browser loads the new version by itself. What a phone's shell can't install in place is not for this app.
  if (device.systemInfo().platform === 'web') return { ...data, updateType: 1 }
  return data.updateType === 2 ? data : undefined
}

/** Looks for a new version and presents it; "isCheck" when the user asked. */
export async function checkUpdate(how?: 'isCheck') {
  const asked = how === 'isCheck'
  const found = await findUpdate(asked).catch(() => null)
  if (found === null) return
  useUser().needUpdate = !!found
  if (!found) {
    if (asked) toast('当前已是最新版本')
    return
  }
  if (topPage()?.route === updatePage) return
  storage.set('updateData', found)
  await navigateTo(`/${updatePage}`)
}

/** The check that nobody asks for: at most one in ten minutes. */
export function judgeUpdate(delay: number) {
  if (Date.now() - Number(storage.get('updateTime') ?? 0) <= minutesBetween * 60_000) return
  storage.set('updateTime', Date.now())
  setTimeout(() => void checkUpdate(), delay)
}
