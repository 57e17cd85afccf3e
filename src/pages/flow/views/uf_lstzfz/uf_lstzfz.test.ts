import { expect, it } from 'vitest'
import { openLayout } from '@/flow/testing'
import form from '.'

it.each([true, false])('has the account closed only when the approver confirms: %s', async confirms => {
  const { submit, said } = await openLayout(form, '8a8ad094436d1fda0143747672ed0abe', { confirms })
  expect([await submit(), said.length]).toEqual([confirms, 1])
})
