import { afterEach, expect, it, vi } from 'vitest'
import { storage } from './storage'

const { said } = vi.hoisted(() => ({ said: [] as string[] }))
vi.mock('./dialogs', () => ({ toast: (message: string) => void said.push(message) }))

const own = Object.getOwnPropertyDescriptor(globalThis, 'localStorage')!
afterEach(() => void Object.defineProperty(globalThis, 'localStorage', own))

it.each([
  [
    'fails at every touch, as with all cookies blocked',
    () => {
      throw new DOMException('denied', 'SecurityError')
    },
  ],
  ['is missing', () => null],
])('where the browser’s storage %s, values last as long as the app runs', (_, get) => {
  said.length = 0
  Object.defineProperty(globalThis, 'localStorage', { configurable: true, get })
  expect(storage.get('token')).toBeUndefined()
  for (const value of ['session', 'next']) storage.set('token', value)
  expect(storage.get('token')).toBe('next')
  storage.remove('token')
  expect(storage.get('token')).toBeUndefined()
  expect(said).toEqual(['浏览器禁止保存数据，关闭应用后需要重新登录，部分设置不会保留'])
})
