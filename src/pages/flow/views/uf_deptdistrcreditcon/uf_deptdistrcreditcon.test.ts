import { expect, it } from 'vitest'
import { openLayout } from '@/flow/testing'
import form, { signingComplete } from '.'

it.each([
  [signingComplete, '签章状态已完成'],
  ['', '签章状态未完成'],
])('tells how far the signing is, and submits all the same: %s', async (signstatus, notice) => {
  const { said, submit, saved } = await openLayout(form, '8a8ad094471518e3014718ef514d08d6', { main: { signstatus } })
  expect([said, await submit(), saved]).toEqual([[notice], true, []])
})
