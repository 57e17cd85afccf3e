import { AndroidBiometryStrength, BiometricAuth, BiometryErrorType, BiometryType } from '@aparajita/capacitor-biometric-auth'
import type { BiometricMode } from '../types'

const modes: Partial<Record<BiometryType, BiometricMode>> = {
  [BiometryType.touchId]: 'fingerPrint',
  [BiometryType.fingerprintAuthentication]: 'fingerPrint',
  [BiometryType.faceId]: 'facial',
  [BiometryType.faceAuthentication]: 'facial',
}

/** The app's own numbers for what went wrong. A user who cancels has none of those that it has words for. */
const cancelled = 90008
const codes: Partial<Record<BiometryErrorType, number>> = {
  biometryNotAvailable: 90001,
  userCancel: cancelled,
  userFallback: cancelled,
  appCancel: cancelled,
  systemCancel: cancelled,
  authenticationFailed: 90009,
  biometryLockout: 90010,
  biometryNotEnrolled: 90011,
  passcodeNotSet: 90011,
  noDeviceCredential: 90011,
}
const unsupportedMode = 90003
const internal = 90007

const fault = (code: number) => Object.assign(new Error(`biometrics: ${code}`), { code })

export async function biometricModes(): Promise<BiometricMode[]> {
  const { biometryTypes } = await BiometricAuth.checkBiometry()
  return [...new Set(biometryTypes.flatMap(type => modes[type] ?? []))]
}

/** A face that a photo could stand for is known to many phones, and signs nobody in. */
export const biometricEnrolled = async () => (await BiometricAuth.checkBiometry()).strongBiometryIsAvailable

export async function authenticate(mode: BiometricMode, prompt: string): Promise<void> {
  if (!(await biometricModes()).includes(mode)) throw fault(unsupportedMode)
  try {
    await BiometricAuth.authenticate({
      reason: prompt,
      cancelTitle: '取消',
      androidTitle: '身份验证',
      iosFallbackTitle: '',
      androidBiometryStrength: AndroidBiometryStrength.strong,
    })
  } catch (error) {
    throw fault(codes[(error as { code: BiometryErrorType }).code] ?? internal)
  }
}
