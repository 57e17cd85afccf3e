import { expect, it } from 'vitest'
import { openLayout } from '@/flow/testing'
import form from '.'

it.each([
  [{}, ['oldman', 'toman', 'madept', 'moduleflag']],
  [{ checktype: '8a8acee27a3edba5017a40d12f7c1b5a' }, ['manager', 'managedept', 'moduleflag']],
  [{ checktype: 'other', moduleflag: '8a8acee26d7bc114016d7fac00cd083a' }, ['oldman', 'toman', 'madept', 'moduleflag', 'muduletype']],
])('shows the people of the kind of change: %o', async (main, keys) => {
  expect((await openLayout(form, 'any', { main })).shown()).toEqual(['checktype', ...keys])
})
