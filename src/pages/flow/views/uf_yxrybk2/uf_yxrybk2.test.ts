import { expect, it } from 'vitest'
import { openLayout, silence } from '@/flow/testing'
import form from '.'

it.each([
  ['a count', (person: string) => [{ cs: person === 'seller' ? 3 : 9 }], '3'],
  ['no record', () => [], '0'],
  ['a refusal', () => Promise.reject(new Error('refused')), ''],
  ['no reply', () => Promise.reject(silence), ''],
])("shows this month's replacements, and saves nothing: %s", async (_, replacementsThisMonth, shown) => {
  const script = { main: { staffname: 'seller' }, lookups: { replacementsThisMonth } }
  const { formData, submit, saved } = await openLayout(form, '8a8ad0f8640132b10164170b4b782f15', script)
  expect([formData.bkcs, await submit(), saved]).toEqual([shown, true, []])
})
