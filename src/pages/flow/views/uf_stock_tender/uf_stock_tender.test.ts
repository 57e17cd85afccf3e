import { expect, it } from 'vitest'
import { openLayout } from '@/flow/testing'
import form from '.'

it.each([
  ['8a8ad0944f5e85a9014f71b6fe5a272f', 9],
  ['services', 1],
  ['', 1],
])('shows the material only in a tender for one, and keeps its values: %s', async (biddingtype, fields) => {
  const { shown, page } = await openLayout(form, 'bidding-type', { main: { biddingtype, amount: '5' } })
  expect([shown().length, page.changes()]).toEqual([fields, []])
})

it.each([
  ['8a8ad0944f5e85a9014f71b5e578272a', '8a8ad0a03d8fd765013d9018abbd0091', 1],
  ['invited', 'routine', 0],
])('one way of tendering sets the kind of purchase: %s', async (tenderway, kind, saves) => {
  const main = { projectname: '铁桶', tenderway, purchasekind: 'routine' }
  const { submit, formData, saved } = await openLayout(form, 'bidding-type', { main })
  expect([await submit(), formData.purchasekind, saved.length]).toEqual([true, kind, saves])
})
