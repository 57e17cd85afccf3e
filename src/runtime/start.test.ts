import { beforeEach, expect, it, vi } from 'vitest'

const home = 'pages/index/index'
vi.mock('./lost', () => ({ tellLost: vi.fn() }))
/** The app anew, whose pages come as `load` says. */
async function fresh(load: (route: string) => Promise<void>) {
  const [{ setRoutes }, pages, { state }] = [await import('./routes'), await import('./pages'), await import('./stack')]
  setRoutes(async route => {
    await load(route)
    return {}
  })
  return { ...pages, state }
}
beforeEach(() => {
  vi.resetModules()
  vi.useFakeTimers()
})

it('asks for the first page until it comes, since nothing else can be tapped', async () => {
  let isLost = true
  const { start, state } = await fresh(async () => {
    if (isLost) throw new TypeError('Load failed')
  })
  void start(address => address || `/${home}`)
  await vi.advanceTimersByTimeAsync(10_000)
  expect(state.stack).toEqual([])
  isLost = false
  await vi.advanceTimersByTimeAsync(3000)
  expect(state.stack.map(({ route }) => route)).toEqual([home])
})

it('asks for the page of a link a second time before it starts at home', async () => {
  const answers = [new TypeError('Load failed')]
  const { start, state } = await fresh(async () => {
    if (answers.length) throw answers.pop()
  })
  location.hash = '#/pages/my/my'
  await start(address => address || `/${home}`)
  expect(state.stack.map(({ route }) => route)).toEqual(['pages/my/my'])
})

it('opens a tab once that is asked for while the app starts on it', async () => {
  const { start, switchTab, state } = await fresh(() => new Promise(resolve => setTimeout(resolve, 500)))
  void start(() => `/${home}`)
  await vi.advanceTimersByTimeAsync(100)
  void switchTab(`/${home}`)
  await vi.advanceTimersByTimeAsync(1000)
  expect(state.tabs.map(({ route }) => route)).toEqual([home])
})
