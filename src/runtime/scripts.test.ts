import { afterEach, expect, it, vi } from 'vitest'

afterEach(() => void vi.useRealTimers())

it('fetches the files of an import once each, again what stood still, got lost or was none, and nothing that the page began with', async () => {
  vi.useFakeTimers()
  document.head.innerHTML = '<script type="none" src="https://a.example/index.js"></script>'
  const { fetchFirst } = await import('./scripts')
  const asked: string[] = []
  let line: 'dead' | 'lost' | 'closed' | 'whole' = 'dead'
  vi.stubGlobal('fetch', async (url: string, { signal, cache }: RequestInit) => {
    // What came in its place may lie in the cache.
    asked.push(url.at(-4)! + (cache === 'reload' ? '!' : ''))
    if (line === 'lost') throw new TypeError('Load failed')
    if (line === 'closed') return new Response('<form>', { headers: { 'content-type': 'text/html' } })
    const start = (stream: ReadableStreamDefaultController) => {
      stream.enqueue(new Uint8Array(10))
      if (line === 'whole') stream.close()
      signal!.addEventListener('abort', () => stream.error(new Error('aborted')))
    }
    return new Response(new ReadableStream({ start }))
  })
  const files = ['index', 'a', 'b'].map(name => `https://a.example/${name}.js`)
  const ends = () =>
    fetchFirst(files).then(
      () => true,
      () => false,
    )
  const first = ends()
  await vi.advanceTimersByTimeAsync(31_000)
  line = 'lost'
  const second = await ends()
  line = 'closed'
  const third = await ends()
  line = 'whole'
  expect([await first, second, third, await ends(), await ends()]).toEqual([false, false, false, true, true])
  expect(asked.join('')).toBe('ab' + 'a!b!'.repeat(3))
})
