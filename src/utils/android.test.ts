/*
 * Checks what `requestAndroidPermission` makes of the location plugin's answers and failures. Only
 * the plugin is mocked; the phone's own `requestPermission` does the translating.
 */
import { expect, test, vi } from 'vitest'
import { requestPermission } from '@/device/phone/permissions'
import { scriptPhone } from '@/device/scripted'
import { requestAndroidPermission } from './android'

const requestPermissions = vi.hoisted(() => vi.fn())
vi.mock('@capacitor/geolocation', () => ({ Geolocation: { requestPermissions } }))
scriptPhone({ requestPermission })
const position = 'android.permission.ACCESS_FINE_LOCATION'

test.each([
  ['granted', 1],
  ['prompt-with-rationale', 0],
  ['denied', -1],
])('a permission that is %s gives %i', async (location, answer) => {
  // Coarse location is granted in every row, so the expected number can only come from the precise
  // one.
  requestPermissions.mockResolvedValue({ location, coarseLocation: 'granted' })
  expect(await requestAndroidPermission(position)).toBe(answer)
})

test('a question that can’t be asked tells why, and does not fail', async () => {
  requestPermissions.mockRejectedValue(Object.assign(new Error('switched off'), { code: '7' }))
  expect(await requestAndroidPermission(position)).toEqual({ code: '7', message: 'switched off' })
  // This name gets a message that it is not supported, again as a value and not as a rejection.
  expect(await requestAndroidPermission('android.permission.NFC')).toMatchObject({ message: expect.stringContaining('不支持') })
})
