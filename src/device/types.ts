export interface SystemInfo {
  platform: 'android' | 'ios' | 'web'
  brand: string
  model: string
  statusBarHeight: number
  safeBottom: number
}
export type BiometricMode = 'fingerPrint' | 'facial'
export interface Position {
  latitude: number
  longitude: number
}
export interface PushMessage {
  type?: string
  payload?: { messageType?: string; title?: string; content?: string } | string
  content?: string
}

/** A service that this device lacks; pages tell the user in these words. */
export class NotSupported extends Error {
  constructor(service: string) {
    super(`当前设备不支持${service}`)
  }
}

/** Everything that the app asks of the phone. */
export interface Device {
  systemInfo(): SystemInfo
  /** Random and lasting, made at the first call. */
  deviceId(): Promise<string>
  networkType(): Promise<string>
  /** Secrets that outlive the app; a browser keeps none. */
  secret: { get(key: string): Promise<string | undefined>; set(key: string, value: string): Promise<void> }

  biometricModes(): Promise<BiometricMode[]>
  biometricEnrolled(mode: BiometricMode): Promise<boolean>
  /** Fails with an error that has a `code` from 90001 on. */
  authenticate(mode: BiometricMode, prompt: string): Promise<void>

  notificationsAllowed(): Promise<boolean>
  openNotificationSettings(): Promise<void>
  pushClientId(): Promise<string>
  onPush(received: (message: PushMessage) => void, tapped: (message: PushMessage) => void): void
  notify(text: string, title: string | undefined, payload: unknown): Promise<void>

  blockScreenshots(): Promise<void>
  chooseImage(from?: 'camera' | 'album'): Promise<File | undefined>
  chooseFiles(): Promise<File[]>
  position(): Promise<Position>
  /** Reads a code with the camera, or in a picture. */
  scanCode(picture?: Blob): Promise<string>
  speechToText(): Promise<string>

  /** Fetches a file and shows it; fails when the address gives none. */
  openFile(url: string, name?: string): Promise<void>
  /** Outside the app, in the system's browser. */
  openAddress(url: string): void
  dial(number: string): void
  restart(): void
}
