import { expect, it } from 'vitest'
import { openLayout, valuesOf } from '@/flow/testing'
import form, { needsSignature } from '.'

it('asks for the signature of its own node while the opinion needs one', async () => {
  const main = { productname: '底漆', supervisoropinion: needsSignature, designeropinion: needsSignature }
  const { edit, submit, said } = await openLayout(form, '8a8acee273856a3901738e58ce912726', { main })
  expect([await submit(), said]).toEqual([false, ['请输入质检主管签名']])
  await edit({ supervisoropinion: 'other' })
  expect(await submit()).toBe(true)
})

it.each([
  ['a status', (id: string) => [{ confirmstatus: id, confirmstatus_name: '已确认' }], [{ id: 'main', confirmstatus: 'done' }]],
  ['no status of the confirmation', () => [], []],
  ['not to be had', () => Promise.reject(new Error('refused')), []],
])('takes over the approval status: %s', async (_, confirmationStatus, changes) => {
  const main = { productname: '底漆', approvalstatus: 'done', confirmstatus: 'open' }
  const { submit, saved } = await openLayout(form, '8a8acee273856a3901738ee3b0b33f15', { main, lookups: { confirmationStatus } })
  expect([await submit(), saved.flat().map(valuesOf)]).toEqual([true, changes])
})
