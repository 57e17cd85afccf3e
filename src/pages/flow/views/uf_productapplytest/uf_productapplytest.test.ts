import { expect, it } from 'vitest'
import { openLayout } from '@/flow/testing'
import form from '.'

it.each([
  ['8a8ad094471da04201471dd99eca0338', ['uf_labnotebooksub']],
  ['8a8ad09445abdf3b0145ac47613600c9', ['testprograme1']],
  ['8a8ad094473d732b0147584299f12bbc', ['testprograme4']],
  ['', ['testprograme1', 'testprograme2', 'testprograme3', 'testprograme4', 'uf_labnotebooksub']],
])('shows the programme of the product type "%s"', async (producttype, keys) => {
  const { shown } = await openLayout(form, '8a8ad094471da04201471f7be66125b2', { main: { producttype } })
  expect(shown()).toEqual(['producttype', ...keys])
})
