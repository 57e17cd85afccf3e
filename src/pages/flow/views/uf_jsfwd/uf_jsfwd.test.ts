import { expect, it } from 'vitest'
import { openLayout } from '@/flow/testing'
import form, { services } from '.'

it.each([
  [services.complaint, 'fwlx cplx tsbb bibing mingc cpph clfs'],
  [services.briefing, 'fwlx cplx jdsc dmmj ysqk'],
  [services.guidance, 'fwlx zdcp zddx zdxc zdys'],
  ['', 'fwlx'],
])('shows the details of the service "%s", the product type for two of them', async (fwlx, keys) => {
  const { shown } = await openLayout(form, '8a8acee271a13f3e0171a1fdcd34233e', { main: { fwlx } })
  expect(shown().join(' ')).toBe(keys)
})
