import { appName, appVersion } from '@/config/constants'
import { device } from '@/device'
import { navigateTo, storage, toast, topPage } from '@/runtime'
import { useUser } from '@/store/user'
import { call } from './call'
import { api, type Reply, request } from './request'
import { readLink } from './webPage'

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
  /** Set by the app: the package is none that it installs, and the user has to get the complete one. */
  byHand?: boolean
}
const updatePage = 'pages/common/update'
const minutesBetween = 10
let opening: Promise<unknown> | undefined

async function findUpdate(asked: boolean): Promise<VersionRecord | undefined> {
  const installed = { version: appVersion, name: appName }
  // Nobody's question has its answer also when somebody signs in meanwhile.
  const { code, data }: Partial<Reply<VersionRecord>> = asked
    ? await request(api.getNewVersion, installed)
    : ((await call(api.getNewVersion, installed)).reply ?? {})
  if (Number(code) !== 200) throw new Error('no version record')
  if (data?.updateflag !== '1' || !readLink(data.url)) return
  // The browser loads the new version by itself. On a phone no downloaded code is run.
  if (device.systemInfo().platform === 'web') return { ...data, updateType: 1 }
  return Number(data.updateType) === 2 ? { ...data, updateType: 2 } : { ...data, byHand: true }
}

/** Tells of a version, whatever the user taps meanwhile. */
export async function presentUpdate(record: VersionRecord) {
  while (topPage()?.route !== updatePage) {
    storage.set('updateData', record)
    // Two that wait for the same page would call each other off for ever.
    await (opening ??= navigateTo(`/${updatePage}`).finally(() => (opening = undefined)))
  }
}

/** Looks for a new version and presents it; "isCheck" when the user asked. */
export async function checkUpdate(how?: 'isCheck') {
  const asked = how === 'isCheck'
  const found = await findUpdate(asked).catch(() => null)
  if (found === null) return
  useUser().needUpdate = !!found
  if (found) await presentUpdate(found)
  else if (asked) toast('当前已是最新版本')
}

/** The check that nobody asks for: at most one in ten minutes, also when the phone has set its clock back since the last. */
export function judgeUpdate(delay: number) {
  if (Math.abs(Date.now() - Number(storage.get('updateTime') ?? 0)) <= minutesBetween * 60_000) return
  storage.set('updateTime', Date.now())
  setTimeout(() => void checkUpdate(), delay)
}
