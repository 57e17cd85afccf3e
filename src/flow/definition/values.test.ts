// @vitest-environment node
import { afterEach, expect, it, vi } from 'vitest'
import { daysBetween, fixed, minus, plus, times } from './values'

afterEach(() => vi.unstubAllEnvs())

it('keeps every digit, and reads the number at the start of a text', () => {
  expect([plus('1234567890123456.78', '0.01'), minus('9007199254740993', 1), times('+.5', '8.6E7'), plus(' 12.元', '无', '', '-')]).toEqual(
    ['1234567890123456.79', '9007199254740992', '43000000', '12'],
  )
})

it('rounds half away from zero, and to no negative zero', () => {
  expect(['1.005', '-1.005', '-0.004'].map(amount => fixed(amount, 2))).toEqual(['1.01', '-1.01', '0.00'])
})

it('counts whole days, also over a change of the clocks', () => {
  vi.stubEnv('TZ', 'Europe/Berlin')
  expect([
    daysBetween('2026-03-28', '2026-03-30'),
    daysBetween('2026-03-01 12:00', '2026-03-03 11:00'),
    daysBetween('', '2026-03-30'),
  ]).toEqual([2, 1, NaN])
})
