import { expect, test } from 'vitest'
import { countdownText, quarterOf } from './quarter'

test.each([
  ['2026-12-31T12:00:00', '第四', 43_200, '12:00:00'],
  ['2026-01-01T00:00:00', '第一', 90 * 86_400, '90:00:00:00'],
  ['2026-06-29T23:59:58.500', '第二', 86_401, '1:00:00:01'],
  ['2026-09-30T23:59:59.500', '第三', 0, '00:00:00'],
])('%s', (now, jdText, timestamp, text) => {
  expect(quarterOf(new Date(now))).toEqual({ jdText, timestamp })
  expect(countdownText(timestamp)).toBe(text)
})
