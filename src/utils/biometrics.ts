import { type BiometricMode, device } from '@/device'
import { dialog, toast } from '@/runtime/dialogs'
import { useApp } from '@/store/app'

export const AuthenticationMap: Record<BiometricMode, string> = { fingerPrint: '指纹', facial: '面容' }

const faults: Record<number, string> = {
  90001: '本设备不支持生物认证',
  90002: '用户未授权使用该生物认证接口',
  90003: '请求使用的生物认证方式不支持',
  90007: '内部错误',
  90009: '识别失败，请重试',
  90010: '重试次数过多，请稍后再试',
  90011: '您暂未录入该识别方式',
}

/** The one to use of the ways that a phone supports: the fingerprint first. */
export const modeOf = (supportMode = '') =>
  (Object.keys(AuthenticationMap) as BiometricMode[]).find(mode => supportMode.split(',').includes(mode))

/** Whether the phone knows its user's finger or face; tells him when not. */
async function checkIsSoterEnrolledInDevice(mode: BiometricMode): Promise<boolean> {
  const enrolled = await device.biometricEnrolled(mode).catch(() => false)
  if (!enrolled) void dialog({ title: '温馨提示', message: `此设备未录入${AuthenticationMap[mode]}，请到设置中开启` })
  return enrolled
}

/** Has the phone recognise its user; false when it did not, of which he has been told where there is something to tell. */
export async function startAuthentication(): Promise<boolean> {
  const mode = modeOf(await useApp().checkIsSupportSoterAuthentication())
  if (!mode || !(await checkIsSoterEnrolledInDevice(mode))) return false
  try {
    await device.authenticate(mode, mode === 'fingerPrint' ? '请触摸指纹识别传感器' : '开始识别面部ID')
  } catch (fault) {
    const message = faults[(fault as { code?: number }).code ?? 0]
    if (message) void dialog({ message })
    return false
  }
  toast(`${AuthenticationMap[mode]}识别成功`)
  return true
}
