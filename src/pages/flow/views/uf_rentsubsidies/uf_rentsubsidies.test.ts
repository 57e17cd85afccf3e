import { expect, it } from 'vitest'
import { useComputer } from '@/flow'
import { openLayout } from '@/flow/testing'
import form from '.'

it.each([
  [{ amount: '1200' }, []],
  [{ btje: '1200' }, [useComputer]],
])('is approved only with its amount on the screen: %j', async (amount, told) => {
  const { submit, said } = await openLayout(form, 'any', { main: { reason: '当地无宿舍', ...amount } })
  expect([await submit(), said]).toEqual([!told.length, told])
})
