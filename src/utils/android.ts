import { device, type PermissionAnswer } from '@/device'

/** Opens the phone's app store at the page of this app. */
export const openAndroidStore = (packageName: string) => device.openAddress(`market://details?id=${encodeURIComponent(packageName)}`)

/** Asks for a permission, such as "android.permission.CAMERA". It never fails: anything but 1 is a refusal. */
export async function requestAndroidPermission(name: string): Promise<PermissionAnswer | { code?: string; message: string }> {
  try {
    return await device.requestPermission(name)
  } catch (fault) {
    const { code, message } = fault as Error & { code?: string }
    console.log('申请权限错误：', code, message)
    return { code, message }
  }
}
