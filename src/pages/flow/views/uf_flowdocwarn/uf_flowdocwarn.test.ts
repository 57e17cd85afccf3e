import { expect, it } from 'vitest'
import { openLayout } from '@/flow/testing'
import form from '.'

it.each(form.layoutids)('leaves only deleting and collecting, also without its record: %s', async layoutid => {
  const { page } = await openLayout(form, layoutid, { endpoints: { getBusinessInfo: () => ({}) } })
  expect(page.buttons).toEqual({ back: false, submit: false, forward: false })
})
