import { expect, it } from 'vitest'
import { openLayout } from '@/flow/testing'
import form from '.'

it.each([
  ['8a8acee26dce1328016de1f606614247', ['jzsgt', 'jgsgt']],
  ['8a8acee26dce1328016de1f606614249', ['jzsgt', 'jzmx']],
  ['8a8acee2721afa3601722bc14f0a7a32', ['jzsgt']],
  ['', []],
])('shows the drawings that %s calls for', async (shcl, drawings) => {
  const { shown } = await openLayout(form, 'any', { main: { shcl } })
  expect(shown()).toEqual(['shcl', ...drawings])
})
