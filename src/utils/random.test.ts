import { expect, it, vi } from 'vitest'
import { randomId } from '@/device/random'
import { guid } from './random'

it('makes ids on pages without https, where browsers offer less', () => {
  const getRandomValues = crypto.getRandomValues.bind(crypto)
  vi.stubGlobal('crypto', { getRandomValues })
  expect(guid()).toMatch(/^[\da-f]{8}-[\da-f]{4}-4[\da-f]{3}-a[\da-f]{3}-[\da-f]{12}$/)
  expect(randomId()).toMatch(/^[\da-f]{32}$/)
  expect(randomId()).not.toBe(randomId())
  vi.unstubAllGlobals()
})
