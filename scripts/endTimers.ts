import { afterAll } from 'vitest'

/* A message on the screen closes by itself after two seconds. By then a finished test has no window any more, so its timers end with it. */
const start = globalThis.setTimeout
const started = new Set<ReturnType<typeof start>>()
const noting = (...timer: Parameters<typeof start>) => {
  const id = start(...timer)
  started.add(id)
  return id
}
globalThis.setTimeout = Object.assign(noting, start)
afterAll(() => started.forEach(clearTimeout))
