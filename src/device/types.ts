export interface SystemInfo {
  platform: 'android' | 'ios' | 'web'
  brand: string
  model: string
}
/**
 * What signs in: the session's token, and the device's id, with which its last user gets a new session.
 * Each user of a phone has an id of his own, and `fingerId` is that of the one who signs in by finger or face.
 */
export type Credential = 'token' | 'deviceId' | 'fingerId'
export type BiometricMode = 'fingerPrint' | 'facial'
/** 1: granted; 0: refused this time; -1: refused for good. */
export type PermissionAnswer = 1 | 0 | -1
export interface Position {
  latitude: number
  longitude: number
}
/** The phone's location service is off, the app is refused it, or nothing is known to stand in the way. */
export type LocationAccess = 'off' | 'denied' | 'open'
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

export interface WebViewSettings {
  title: string
  /** The user may load the page anew. */
  reload: boolean
  /** Whose pages are heard. */
  origins: string[]
  received(message: unknown): void
  /** The user closed it. */
  closed(): void
}
export interface WebView {
  /** Where the user stands by now. */
  address: string
  /** Calls a global function of the page. */
  call(name: string, value: object): void
  close(): void
}

/** Everything that the app asks of the phone. */
export interface Device {
  systemInfo(): SystemInfo
  /**
   * Calls another server, whose reply is text. A page's own `fetch` reaches only servers that admit pages of other origins.
   * A form may take minutes, and fails when nothing moves any more.
   */
  fetch(url: string, init?: RequestInit): Promise<Response>
  /** Empty when there is none. A phone keeps them as secrets; a browser in its storage, where all its tabs find them. */
  credentials: { get(name: Credential): string; set(name: Credential, value: string): void }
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

  /** Asks for a permission by its name on Android. */
  requestPermission(name: string): Promise<PermissionAnswer>
  blockScreenshots(): Promise<void>
  chooseImage(from?: 'camera' | 'album'): Promise<File | undefined>
  chooseFiles(): Promise<File[]>
  /** As satellites give it (WGS 84). */
  position(): Promise<Position>
  /** A browser tells only when it is asked for the position, and has no settings to open. */
  locationAccess?(): Promise<LocationAccess>
  openLocationSettings?(): Promise<void>
  /** Reads a code with the camera, or in a picture. */
  scanCode(picture?: Blob): Promise<string>
  speechToText(): Promise<string>

  /** Fetches a file and shows it; fails when the address gives none. */
  openFile(url: string, name?: string): Promise<void>
  /** Outside the app, in the system's browser. */
  openAddress(url: string): void
  /** Shows a web page over the whole app. A browser can't: its pages stand in a frame. */
  openWebView?(url: string, settings: WebViewSettings): WebView
  /** Signs the user out of the pages that `openWebView` has shown. */
  forgetWebPages?(): Promise<void>
  dial(number: string): void
  /** Hands an address such as `sms:…` to another program of the phone; the app stays as it is. */
  openProgram(address: string): void
  /** The first page stands: the splash screen may go. */
  started(): void
  /** The user goes back from the last page. */
  leave(): void
  restart(): void
}
