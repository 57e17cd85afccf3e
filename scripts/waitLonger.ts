import { vi } from 'vitest'

/*
 * `vi.waitFor` and `vi.waitUntil` give up after a second, which a busy machine takes for a few calls, and no setting changes that.
 * Here stands how long they wait in all tests.
 */
const longest = 30_000
const { waitFor, waitUntil } = vi
vi.waitFor = (callback, options = longest) => waitFor(callback, options)
vi.waitUntil = (callback, options = longest) => waitUntil(callback, options)
