import { expect, it } from 'vitest'
import { openLayout } from '@/flow/testing'
import form from '.'

it.each(form.layoutids)('opens %s', async id => {
  const { page, faults } = await openLayout(form, id)
  expect([page.status, faults]).toEqual(['ready', []])
})
