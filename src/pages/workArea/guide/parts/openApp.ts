/*
 * Starts another app by the platform's own address and, if that fails, asks whether to go to the
 * store. In a browser it does nothing. A failure to open the iOS store ends in a toast, not in a
 * rejection.
 */
import type { OtherApp } from '@/config/office'
import { device } from '@/device'
import { startApp } from '@/device/otherApps'
import { toast } from '@/runtime'
import { openAndroidStore } from '@/utils/android'
import { confirmSync } from '@/utils/common'

/** Opens another app of the phone, or offers its page in the store. */
export async function openApp({ name, pname, url, action, appleId }: OtherApp) {
  const { platform } = device.systemInfo()
  if (platform === 'web') return
  const android = platform === 'android'
  try {
    await startApp(android ? url : action)
  } catch {
    if (!(await confirmSync(`检测到您尚未安装${name}${android ? '，请前往应用商店安装' : '，请前往AppStore安装'}`))) return
    if (android) openAndroidStore(pname)
    else await startApp(`itms-apps://itunes.apple.com/cn/app/${appleId}`).catch((fault: Error) => toast(`唤起app失败：${fault.message}`))
  }
}
