/*
 * Sets up a scripted phone for tests of the map pages and mounts components on it. Each request
 * goes through the local `fetch`, which notes it, takes the answer from `answers` or else from
 * `storeMap`, and waits if the endpoint is held. `bodies` reads the notes back, while `hold` must
 * be called before the request that it is to delay.
 */
import { flushPromises, mount } from '@vue/test-utils'
import { createPinia, setActivePinia } from 'pinia'
import { type Component, defineComponent } from 'vue'
import type { Device } from '@/device'
import { scriptPhone } from '@/device/scripted'
import { type Query, thisPage } from '@/runtime'
import { newPage } from '@/runtime/stack'
import type { Call } from '../../../../../gateway/call'
import { storeMap } from '../../../../../gateway/endpoints/storeMap'

/** A phone in Nanjing before the stand-in's endpoints, whose answers a test may replace or hold back. */
export function mapWorld(script: Partial<Device> = {}) {
  localStorage.clear()
  setActivePinia(createPinia())
  const calls: { name: string; body: any }[] = []
  const held: { name: string; released: Promise<void> }[] = []
  const addressComponent = { province: '江苏省', city: '南京市', adcode: '320102' }
  const answers: Record<string, object> = {
    addRecord: { code: 200 },
    regeo: { status: '1', regeocode: { addressComponent } },
  }

  async function fetch(url: string, init?: RequestInit) {
    const { pathname, searchParams } = new URL(url)
    // The last part of the path names the endpoint: a path ending in `/geo/regeo` is answered by
    // `regeo`. A name that neither table has makes the request reject.
    const name = pathname.split('/').at(-1)!
    const body = init?.body ? JSON.parse(init.body as string) : Object.fromEntries(searchParams)
    calls.push({ name, body })
    // The answer is made before any waiting, so a held one tells how things stood when it was
    // asked for.
    const text = JSON.stringify(answers[name] ?? { code: 200, data: storeMap[name]!(body, {} as Call) })
    const at = held.findIndex(one => one.name === name)
    // The entry is taken out before the wait, so it delays one request; the next to the same
    // endpoint passes.
    if (at >= 0) await held.splice(at, 1)[0]!.released
    return { status: 200, text: async () => text, json: async () => JSON.parse(text) } as Response
  }
  // `script` comes last, so a test can replace the position or even `fetch`.
  scriptPhone({ fetch, position: async () => ({ latitude: 32.06, longitude: 118.8 }), ...script })

  const show = (component: Component, query: Query = {}, data?: object) =>
    mount(component, {
      global: {
        provide: { [thisPage]: newPage({ route: 'map', query }, component, data) },
        stubs: { MapView: { template: '<div><slot /></div>' } },
      },
    })

  return {
    answers,
    show,
    bodies: (name: string) => calls.filter(call => call.name === name).map(({ body }) => body),
    /** The next answers of these endpoints wait for the returned call. */
    hold(...names: string[]) {
      // The promise runs its callback at once, so `release` is set before it is returned.
      let release: () => void
      const released = new Promise<void>(resolve => (release = resolve))
      held.push(...names.map(name => ({ name, released })))
      return () => (release(), flushPromises())
    },
    /** What a page's composable gives, when the answers that it waits for have come. */
    async open<Made>(use: () => Made, query?: Query): Promise<Made> {
      // `setup` runs during the mount, so `made` is set by the time the promises are flushed.
      let made: Made
      show(defineComponent({ setup: () => ((made = use()), () => null) }), query)
      await flushPromises()
      return made!
    },
  }
}
