import { expect, it } from 'vitest'
import { openLayout, valuesOf } from '@/flow/testing'
import form from '.'

it.each([
  [['是'], ['是']],
  [['是', '是', ''], ['']],
  [[], []],
])('saves the value of the last product: %j', async (values, written) => {
  const { submit, saved } = await openLayout(form, 'last-product', {
    main: { jtcgtext: '否' },
    tables: { uf_productmm_cild: values.map((jtcg, n) => ({ id: `product-${n}`, productname: '乳胶漆', jtcg })) },
  })
  expect([await submit(), saved.flat().map(changes => valuesOf(changes).jtcgtext)]).toEqual([true, written])
})
