import { expect, it } from 'vitest'
import { defineForm, field } from '.'
import { openLayout } from './testing'

const fields = { sum: field.money('金额'), paid: field.money('付款金额'), limit: field.money('额度') }

it.each([
  ['付款金额不能超过额度', 'paid'],
  ['金额不能为负', 'sum'],
  ['额度已用完', undefined],
])('a rule that refuses with "%s" leads to the open field %s', async (message, key) => {
  const form = defineForm('uf_test', fields).workflow('w', '付款', {
    node: { edit: ['sum', 'paid'], submitBefore: ({ refuse }) => refuse(message) },
  })
  const { page, submit } = await openLayout(form, 'node')
  expect([await submit(), page.fault?.key]).toEqual([false, key])
})
