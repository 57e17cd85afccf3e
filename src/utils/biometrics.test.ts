import { createPinia, setActivePinia } from 'pinia'
import { beforeEach, expect, test, vi } from 'vitest'
import type { BiometricMode } from '@/device'
import { scriptPhone } from '@/device/scripted'
import * as dialogs from '@/runtime/dialogs'
import { startAuthentication } from './biometrics'

vi.mock('@/runtime/dialogs', () => ({ dialog: vi.fn(), toast: vi.fn() }))
beforeEach(() => {
  setActivePinia(createPinia())
  vi.clearAllMocks()
})

const both: BiometricMode[] = ['fingerPrint', 'facial']
const phone = (modes: BiometricMode[], enrolled: boolean, code?: number) => {
  const authenticate = vi.fn(() => (code ? Promise.reject(Object.assign(new Error(), { code })) : Promise.resolve()))
  scriptPhone({ biometricModes: async () => modes, biometricEnrolled: async () => enrolled, authenticate })
  return authenticate
}

test.each([
  { name: 'a finger', of: phone.bind(0, ['fingerPrint'], true), prompt: '请触摸指纹识别传感器', toast: '指纹识别成功' },
  { name: 'a face', of: phone.bind(0, ['facial'], true), prompt: '开始识别面部ID', toast: '面容识别成功' },
  { name: 'a phone with both', of: phone.bind(0, both, true), prompt: '请触摸指纹识别传感器', toast: '指纹识别成功' },
  { name: 'a phone without', of: phone.bind(0, [], true) },
  { name: 'nothing enrolled', of: phone.bind(0, ['facial'], false), told: '此设备未录入面容，请到设置中开启' },
  { name: 'too many tries', of: phone.bind(0, ['facial'], true, 90010), prompt: '开始识别面部ID', told: '重试次数过多，请稍后再试' },
  { name: 'a cancelled prompt', of: phone.bind(0, ['facial'], true, 90008), prompt: '开始识别面部ID' },
])('recognition by $name', async ({ of, prompt, toast, told }) => {
  const authenticate = of()
  expect(await startAuthentication()).toBe(!!toast)
  if (prompt) expect(authenticate).toHaveBeenCalledWith(expect.anything(), prompt)
  else expect(authenticate).not.toHaveBeenCalled()
  expect(vi.mocked(dialogs.toast).mock.calls).toEqual(toast ? [[toast]] : [])
  expect(vi.mocked(dialogs.dialog).mock.calls.map(([{ message }]) => message)).toEqual(told ? [told] : [])
})
