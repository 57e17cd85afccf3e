import { createHash } from 'node:crypto'
import { expect, test } from 'vitest'
import { qrCode } from './qrcode'

test('a code stays as readers were seen to take it', () => {
  const picture = qrCode('http://localhost:8080/#/pages/login/scanCodeLogin?deviceId=1&tempToken=2&code=crm')
  expect(createHash('md5').update(picture).digest('hex')).toMatchInlineSnapshot(`"6d18f705bd08567bf8a3252a6ceda734"`)
  expect(() => qrCode('a'.repeat(193))).toThrow('too long')
})
