import { afterEach, expect, it, vi } from 'vitest'

afterEach(() => void vi.useRealTimers())

it('fetches the files of an import once each, but what got lost or stood still again, and nothing that the page began with', async () => {
  vi.useFakeTimers()
  document.head.innerHTML = '<script type="none" src="https://a.example/index.js"></script>'
  const { fetchFirst } = await import('./scripts')
  const asked: string[] = []
  let line: 'dead' | 'lost' | 'whole' = 'dead'
  vi.stubGlobal('fetch', async (url: string, { signal }: RequestInit) => {
    asked.push(url.at(-4)!)
    if (line === 'lost') throw new TypeError('Load failed')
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
  line = 'whole'
  expect([await first, second, await ends(), await ends()]).toEqual([false, false, true, true])
  expect(asked.join('')).toBe('ababab')
})
