import { expect, it } from 'vitest'
import { openLayout } from '@/flow/testing'
import form from '.'

it.each([
  ['approver', '8a8ad094473d732b0147584299f12bbc', 'uf_labnotebooksub', { fivepers: 'me', fivelev: 'above me' }],
  ['any', '', 'uf_labnotebooksub2', { fivepers: 'other', fivelev: 'old' }],
])('%s shows the one table of the item "%s"', async (layout, testitemsel, table, recorded) => {
  const main = { testitemsel, fivepers: 'other', fivelev: 'old' }
  const { shown, formData } = await openLayout(form, layout, { main, lookups: { higherLevel: id => `above ${id}` } })
  expect(shown().filter(key => key.startsWith('uf_'))).toEqual([table])
  expect(formData).toMatchObject(recorded)
})
