const longestSilence = 30_000

/** Fetches a file, however long it takes: only a server that says nothing any more is given up, of which no browser tells. */
export async function fetchWhole(address: string, cache?: RequestCache): Promise<Blob> {
  const silence = new AbortController()
  let late: ReturnType<typeof setTimeout>
  const heard = () => {
    clearTimeout(late)
    late = setTimeout(() => silence.abort(), longestSilence)
  }
  heard()
  try {
    const { ok, status, headers, body } = await fetch(address, { cache, signal: silence.signal })
    if (!ok) throw new Error(`${address} answered ${status}`)
    const parts: BlobPart[] = []
    const reader = body?.getReader()
    for (let part = await reader?.read(); part && !part.done; part = await reader!.read()) {
      heard()
      parts.push(part.value)
    }
    return new Blob(parts, { type: headers.get('content-type') ?? '' })
  } finally {
    clearTimeout(late!)
  }
}
