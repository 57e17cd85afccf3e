import { expect, it } from 'vitest'
import { openLayout, silence } from '@/flow/testing'
import form from '.'

const repeated = '合同编号重复，请退回删除流程，重新发起'
const open = (contractsNumbered: () => unknown) =>
  openLayout(form, 'contract-state', { main: { contractid: 'JX1', state: 'valid' }, lookups: { contractsNumbered } })

it.each([
  ['its own', () => 1, []],
  ['repeated', () => '2', [repeated, repeated]],
  ['not to be counted', () => Promise.reject(new Error('refused')), []],
])('a number that is %s', async (_, count, messages) => {
  const { edit, submit, said, saved } = await open(count)
  await edit({ state: 'valid' })
  expect([await submit(), said, saved]).toEqual([!messages.length, messages, []])
})

it('passes no number until a reply has come', async () => {
  let count = (): unknown => Promise.reject(silence)
  const { edit, submit } = await open(() => count())
  await edit({ state: 'valid' })
  expect(await submit()).toBe(false)
  count = () => 1
  expect(await submit()).toBe(true)
})

it('shows the contract and warns of its number, also when the states are not told', async () => {
  const lookups = { contractsNumbered: () => 2, optionsBeside: () => Promise.reject(new Error('refused')) }
  const { shown, said } = await openLayout(form, 'contract-state', { main: { contractid: 'JX1', dept: 'd', enclosure: '' }, lookups })
  expect([shown().filter(key => /^(dept|enclosure)/.test(key)), said]).toEqual([['dept', 'enclosure'], [repeated]])
})

it('never saves the emptied state', async () => {
  const { submit, said, saved } = await open(() => 1)
  expect([await submit(), said, saved]).toEqual([false, [expect.stringContaining('合同状态')], []])
})

it.each([
  ['8a8ad0205d9d515d015da0e5be912d29', 'other', ['contractno', 'paymentdays']],
  ['new', '8a8ad09d44971c8801449f314b306c28', ['paymentdays', 'companyname', 'lskhcs']],
  ['new', 'other', ['lskhcs']],
])('a request of kind %s from %s shows %j', async (htyq, dept, keys) => {
  const held = { contractno: '', paymentdays: '', companyname: '', lskhcs: '' }
  const { shown } = await openLayout(form, 'contract-request', { main: { htyq, dept, ...held } })
  expect(shown().filter(key => key in held)).toEqual(keys)
})
