import { expect, it } from 'vitest'
import { openLayout, silence } from '@/flow/testing'
import form from '.'

const refused = () => Promise.reject(new Error('refused'))

it.each([
  ['by the customer', 'other', () => '402883253280f3db0132811655c3000a', true],
  ['by the request, although the look-up is refused', '402883253280f3db01328114ab5f0006', refused, true],
  ['by neither', 'other', () => 'another', false],
  ['not by the request, and the look-up is refused', 'other', refused, false],
  ['without a reply', 'other', () => Promise.reject(silence), true],
])('shows the retained customers: %s', async (_, dept, customerDepartment, shows) => {
  const { shown, submit } = await openLayout(form, '8a8acee276dc68b70176ec83d73840a7', {
    main: { dept, reason: '停业' },
    lookups: { customerDepartment },
  })
  expect(['uf_retercustomer_sub', 'gamount', 'expectdate'].map(key => shown().includes(key))).toEqual([shows, shows, shows])
  expect(await submit()).toBe(true)
})

it('wants an opinion of 50 characters', async () => {
  const { edit, submit, said } = await openLayout(form, '8a8acee27a9f784c017aa30b31f6596b', {
    main: { dept: 'other', sq: '评'.repeat(49) },
  })
  expect([await submit(), said]).toEqual([false, [' 省区经理评估意见字数不能少于50个字！']])
  await edit({ sq: '评'.repeat(50) })
  expect(await submit()).toBe(true)
})
