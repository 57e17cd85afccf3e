import { expect, it } from 'vitest'
import { openLayout } from '@/flow/testing'
import form from '.'

it.each([
  ['a,b,c', 'address of a'],
  ['', 'stored'],
])('takes the address from the first of the orders "%s"', async (ids, address) => {
  const { formData, shown } = await openLayout(form, 'order-follow-up', {
    main: { ids, deliveryaddress: 'stored' },
    lookups: { order: id => [{ deliveryaddress: `address of ${id}` }] },
  })
  expect([formData.deliveryaddress, shown().includes('deliveryaddress')]).toEqual([address, true])
})
