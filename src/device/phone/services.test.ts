import { expect, it, vi } from 'vitest'
import { authenticate, biometricEnrolled, biometricModes } from './biometrics'
import { readPush } from './push'

const plugin = vi.hoisted(() => ({ checkBiometry: vi.fn(), authenticate: vi.fn() }))
vi.mock('@aparajita/capacitor-biometric-auth', () => ({
  AndroidBiometryStrength: { weak: 0, strong: 1 },
  BiometryType: { touchId: 1, faceId: 2, fingerprintAuthentication: 3, faceAuthentication: 4 },
  BiometricAuth: plugin,
}))

const readers = (...biometryTypes: number[]) => plugin.checkBiometry.mockResolvedValue({ biometryTypes })

it('knows fingers and faces', async () => {
  const [iris, face, finger] = [5, 4, 3]
  readers(iris, face, finger)
  expect(await biometricModes()).toEqual(['facial', 'fingerPrint'])
})

it.each([
  ['biometryNotAvailable', 90001],
  ['userCancel', 90008],
  ['authenticationFailed', 90009],
  ['biometryLockout', 90010],
  ['biometryNotEnrolled', 90011],
  ['invalidContext', 90007],
])('%s is fault %i', async (code, number) => {
  readers(1)
  plugin.authenticate.mockRejectedValue(Object.assign(new Error(), { code }))
  await expect(authenticate('fingerPrint', '')).rejects.toMatchObject({ code: number })
  await expect(authenticate('facial', '')).rejects.toMatchObject({ code: 90003 })
})

it('takes no face for a key that a photo could stand for', async () => {
  plugin.checkBiometry.mockResolvedValue({ biometryTypes: [4], isAvailable: true, strongBiometryIsAvailable: false })
  expect(await biometricEnrolled()).toBe(false)
  plugin.authenticate.mockResolvedValue(undefined)
  await authenticate('facial', '')
  expect(plugin.authenticate.mock.lastCall).toMatchObject([{ androidBiometryStrength: 1 }])
})

const message = { title: '待办', body: '您有一条待办' }
it.each([
  ['fields of its own', { messageType: '1' }, { messageType: '1', title: '待办', content: '您有一条待办' }],
  ['a payload', { payload: { messageType: '2', content: 'c' } }, { messageType: '2', title: '待办', content: 'c' }],
  ['a payload made text', { payload: '{"messageType":"3"}' }, { messageType: '3', title: '待办', content: '您有一条待办' }],
  ['plain text', { payload: '123' }, '123'],
  ['nothing', undefined, undefined],
])('a push message with %s', (_, data, payload) => {
  expect(readPush({ ...message, data })).toEqual({ payload, content: '您有一条待办' })
})
