/**
 * How long nothing may move once so many bytes were handed over: phones take some megabytes at once, and send them unseen,
 * perhaps at 25 kB a second.
 */
export const longestStandstill = (bytes: number) => 30_000 + Math.min(bytes, 4_000_000) / 25

/**
 * Sends a form, which may hold a photo that takes minutes. It fails when nothing moves any more:
 * how far it has come a browser tells of this kind of call alone.
 */
export const sendForm = (url: string, { method = 'POST', headers, body }: RequestInit): Promise<Response> =>
  new Promise((resolve, reject) => {
    const call = new XMLHttpRequest()
    let late: ReturnType<typeof setTimeout>
    function moves({ loaded = 0 }: Partial<ProgressEvent> = {}) {
      clearTimeout(late)
      late = setTimeout(() => call.abort(), longestStandstill(loaded))
    }
    call.open(method, url)
    new Headers(headers).forEach((value, name) => call.setRequestHeader(name, value))
    for (const end of [call.upload, call]) end.addEventListener('progress', moves)
    call.addEventListener('loadend', () => {
      clearTimeout(late)
      if (call.status) resolve(new Response(call.responseText || null, { status: call.status }))
      else reject(new Error('no reply'))
    })
    moves()
    call.send(body as FormData)
  })
