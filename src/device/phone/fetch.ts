import { CapacitorHttp } from '@capacitor/core'
import { randomId } from '@/device/random'
import { longestStandstill } from '../sendForm'

/*
 * Calls through the phone's own client, which no server has to admit as browsers demand it.
 * It knows neither forms nor signals, and parses JSON by itself.
 */
const withoutBody = [204, 205, 304]

const base64 = (data: Blob) =>
  new Promise<string>((resolve, reject) => {
    const reader = new FileReader()
    reader.addEventListener('load', () => resolve(String(reader.result).split(',')[1] ?? ''))
    reader.addEventListener('error', () => reject(reader.error!))
    reader.readAsDataURL(data)
  })

const quoted = (name: string) => `"${name.replace(/["\r\n]/g, encodeURIComponent)}"`

/** Writes a form as browsers do. */
export function multipart(form: FormData): { type: string; body: Blob } {
  const boundary = `form-${randomId()}`
  const parts = [...form].flatMap(([name, value]) => {
    const head = `--${boundary}\r\nContent-Disposition: form-data; name=${quoted(name)}`
    if (typeof value === 'string') return [`${head}\r\n\r\n${value}\r\n`]
    const type = value.type || 'application/octet-stream'
    return [`${head}; filename=${quoted(value.name)}\r\nContent-Type: ${type}\r\n\r\n`, value, '\r\n']
  })
  return { type: `multipart/form-data; boundary=${boundary}`, body: new Blob([...parts, `--${boundary}--\r\n`]) }
}

/** Rejects when the signal says so; the call itself can't be taken back. */
const aborted = (signal?: AbortSignal | null) =>
  new Promise<never>((_, reject) => {
    const end = () => reject(new DOMException('', 'AbortError'))
    if (signal?.aborted) end()
    signal?.addEventListener('abort', end)
  })

/** Without anything moving: a large file on a slow line takes minutes. iOS heeds the first of the two alone. */
const patience = (bytes: number) => ({ connectTimeout: longestStandstill(bytes), readTimeout: longestStandstill(bytes) })

async function send(url: string, { method = 'GET', headers, body }: RequestInit): Promise<Response> {
  const named = Object.fromEntries(new Headers(headers))
  const call = { url, method, headers: named, responseType: 'text' as const, ...patience(0) }
  if (body instanceof FormData) {
    const { type, body: written } = multipart(body)
    Object.assign(call, {
      headers: { ...named, 'content-type': type },
      data: await base64(written),
      dataType: 'file',
      ...patience(written.size),
    })
  } else if (body) Object.assign(call, { data: body })
  const { status, data } = await CapacitorHttp.request(call)
  const text = typeof data === 'string' ? data : JSON.stringify(data)
  return new Response(withoutBody.includes(status) ? null : text, { status })
}

export const phoneFetch = (url: string, init: RequestInit = {}): Promise<Response> => Promise.race([aborted(init.signal), send(url, init)])
