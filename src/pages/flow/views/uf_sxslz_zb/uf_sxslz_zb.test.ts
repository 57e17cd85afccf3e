import { expect, it } from 'vitest'
import { openLayout } from '@/flow/testing'
import form from '.'

it.each([
  ['2023-05-31', '2023-06-01', true],
  ['2023-05-31', '2023-05-31', false],
  ['', '', false],
  ['', '2023-06-01', true],
])('works until %j and leaves on %j: %s', async (lastdate, ckleavedate, passes) => {
  const { submit } = await openLayout(form, '8a8ace5884f74345018504362a751ef1', { main: { lastdate, ckleavedate } })
  expect(await submit()).toBe(passes)
})
