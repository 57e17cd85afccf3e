import { expect, it } from 'vitest'
import { openLayout } from '@/flow/testing'
import form from '.'
import { unverified } from '../shared/paymentLines'

const checking = '8a8ad0944a9e9c72014adc2e09450ac4'
const main = { bankno: '1', cardholder: '捷运', amount: '1200', invoiceamount: '1,200.00' }
const signed = { signer: 'me', signtime: '2024-05-01 10:00' }
const open = (values: object, lookups: Record<string, () => unknown>) =>
  openLayout(form, checking, { main: { ...main, ...values }, lookups })

it.each([
  ['the same', {}, { bankno: '1', cardholder: '捷运' }, '未'],
  ['a new number', {}, { bankno: '2', cardholder: '捷运' }, '已'],
  ['a new holder', {}, { bankno: '1', cardholder: '安达' }, '已'],
  ['no holder in the master', {}, { bankno: '1', cardholder: null }, '已'],
  ['no holder in either', { cardholder: '' }, { bankno: '1', cardholder: null }, '未'],
])('takes over the account of the supplier: %s', async (_, stored, account, done) => {
  const { formData, said } = await open(stored, { supplierAccount: () => [account] })
  expect(said).toEqual([`请注意，卡号、开户银行名称${done}更新!`])
  expect(formData).toMatchObject({ bankno: account.bankno, cardholder: account.cardholder ?? '' })
})

it('keeps the account when the master lacks the supplier, or the server refuses to tell', async () => {
  for (const supplierAccount of [() => [], () => Promise.reject(new Error('refused'))]) {
    const { formData, said, submit } = await open({}, { supplierAccount })
    expect([said, formData.bankno, await submit()]).toEqual([[], '1', true])
  }
})

const refused = () => Promise.reject(new Error('refused'))
it.each<[string, object, () => unknown, boolean]>([
  ["is the supplier's", {}, () => [{ bankno: '1', cardholder: '捷运' }], true],
  ['cannot be looked up', {}, refused, false],
  ['is not found', {}, () => [], false],
  ['was given without a supplier', { supplierno: '' }, () => [], true],
])('after a return, pays no account that may be of a former supplier: one that %s', async (_, values, supplierAccount, passes) => {
  const { submit, said } = await openLayout(form, checking, {
    main: { ...main, supplierno: 's', ...values },
    lookups: { supplierAccount },
    endpoints: { getFlowApproveRecords: () => ({ records: [{ foperateid: 'li', logtypename: '退回' }] }) },
  })
  expect([await submit(), said.includes(unverified)]).toEqual([passes, !passes])
})

const unsigned = '请先签收后，再提交流程'
it.each([
  ['signed and equal', {}, () => [signed], []],
  ['not signed yet, whatever the form says', signed, () => [{ ...signed, signtime: '' }], [unsigned]],
  ['no stored row', {}, () => [], []],
  ['equal, written with separators', { amount: '1,200.0' }, () => [signed], []],
  ['a cent apart', { amount: '1200.01' }, () => [signed], ['SAP校验金额与发票金额不一致，请查核!']],
])('settles only what is signed for and equal: %s', async (_, stored, signing, refusals) => {
  const { submit, said } = await open(stored, { signing })
  expect([await submit(), said]).toEqual([!refusals.length, refusals])
})
