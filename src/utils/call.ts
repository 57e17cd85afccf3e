import { appConfig } from '@/config'
import { device } from '@/device'
import { searchOf } from '@/runtime/stack'
import { stay } from '@/runtime/stay'
import { within } from '@/runtime/within'
import { api } from './api'
import { aesDecrypt, aesEncrypt } from './cipher'
import { guid } from './random'

/* The gateway's protocol. `request` does the same for pages, and tells the user what went wrong. */

/** What every call that reached the gateway resolves with; 200 means success. */
export interface Reply<Data = any> {
  code: number
  msg?: string
  message?: string
  /** Servers send null for what is empty. */
  data: Data | null
}
export interface CallOptions {
  method?: 'POST' | 'GET'
  pathKey?: 'basePath' | 'userPath' | 'apartmentPath'
  /** Another session than the present one. */
  token?: string
  /** The device's id there. */
  deviceId?: string
}

const longestWait = 30_000
const tokenCalls: string[] = [api.getToken, api.getTokenTest, api.getTokenProd]

/** Whose call it is, unless it names a session itself. */
export const sessionToken = () => stay.token ?? device.credentials.get('token')

const authorization = (token: string, fingerprintDeviceId: string) =>
  aesEncrypt(
    JSON.stringify({
      token,
      timestamp: Date.now(),
      nonce: guid(),
      fingerprintDeviceId,
      appId: appConfig.appId,
    }),
    appConfig.tokenAesKey,
  )

/** Servers fill either, and may leave the other empty. */
export const messageOf = (reply: Partial<Reply> | undefined) => reply?.msg || reply?.message || ''

/**
 * What pages read as a text: flags that they compare, ids, codes and telephones. One that came otherwise would leave a tap dead, or show a masked
 * name. Whether any other flag is set tells `isOn`.
 */
const flags = 'gototype|allowflag|isshield|isreceived|isView|show\\w+BtnFlag|level|icontype|updateflag|forceupdate|value'
const ids = '\\w*[iI]d|currentnode|dpuser|syr|yydx|\\w+Code|objno|phone|tel[12]'
const isFlag = new RegExp(`^(${flags})$`)
const isId = new RegExp(`^(${ids})$`)
const otherwise = new RegExp(`"(${flags}|${ids})"\\s*:\\s*(-?\\d|true|false)`)
/** No id is true or false: what is, such as `valid`, only ends like one. */
const asText = (key: string, value: unknown) =>
  (typeof value === 'number' && (isFlag.test(key) || isId.test(key))) || (typeof value === 'boolean' && isFlag.test(key))
    ? String(Number(value))
    : value

/** A number of so many digits is an id, whose last ones would be rounded away. In a text the quote before it has a backslash. */
const longId = /(\w"\s*:\s*)(\d{16,})(?=\s*[,}])/g

/** Reads a reply, enciphered or not; nothing when it is none. */
function read(text: string): Partial<Reply> | undefined {
  try {
    const body = text.trim()
    const json = (/^[0-9a-f]+$/.test(body) ? aesDecrypt(body, appConfig.dataAesKey) : body).replace(longId, '$1"$2"')
    // Looking at every value is slow on long replies.
    return JSON.parse(json, otherwise.test(json) ? asText : undefined)
  } catch {
    return
  }
}

/** Sends one call; fails without an answer. One that can't be read has a status alone. */
export async function call(
  path: string,
  data: object | FormData,
  options: CallOptions = {},
): Promise<{ status: number; reply?: Partial<Reply> }> {
  const { method = 'POST', pathKey = 'basePath', token = sessionToken(), deviceId = device.credentials.get('deviceId') } = options
  const headers: Record<string, string> = { Authorization: authorization(token, deviceId) }
  let url = appConfig[pathKey] + path
  let body: BodyInit | undefined
  if (data instanceof FormData) body = data
  else {
    const fields = pathKey === 'userPath' ? { ...data, appId: appConfig.appId } : data
    headers['content-type'] = 'application/json'
    if (method === 'GET') url += `?${searchOf(fields)}`
    else body = tokenCalls.includes(path) ? aesEncrypt(JSON.stringify(fields), appConfig.dataAesKey) : JSON.stringify(fields)
  }
  const signal = data instanceof FormData ? undefined : within(longestWait)
  const response = await device.fetch(url, { method, headers, body, signal })
  return { status: response.status, reply: read(await response.text()) }
}
