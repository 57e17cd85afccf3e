import { expect, it } from 'vitest'
import { openLayout } from '@/flow/testing'
import form from '.'
import { uses } from '../shared/receiptLines'

const offset = '8a8acee27edc3252017edc705acb01f5'
const vouchers = ['uf_bankdraft', 'uf_receive_toucher2', 'uf_receive_toucher3', 'uf_receive_toucher4']
const refused = () => Promise.reject(new Error('refused'))
const always = ['paytype?', 'relateflow', 'uf_receivecash1']

it.each([
  ['cash', [], () => '', vouchers],
  ['8a8ad0f85dfe31f2015e037a62e54ea4', [uses.goods], () => '', ['isresearch', 'issj', ...vouchers]],
  [offset, ['other', uses.goods], () => '8a8ad0a03b04431e013b090f837029df', ['uf_receive_voucher1']],
  [offset, [], () => 'other', []],
  [offset, [], refused, []],
])('shows questions and vouchers by payment type, first use and node: %s %s', async (paytype, usedtypes, storedNode, keys) => {
  const { shown } = await openLayout(form, '8a8acee27682ec3301768304eb930610', {
    main: { paytype },
    tables: { uf_receivecash1: usedtypes.map(usedtype => ({ id: usedtype, usedtype })) },
    lookups: { storedNode },
  })
  expect(shown().filter(key => !always.includes(key))).toEqual(keys)
})

it('shows the offset voucher only while an offset is chosen', async () => {
  const lookups = { storedNode: () => '8a8ad0a03b04431e013b090f837029df' }
  const { shown, edit } = await openLayout(form, '8a8acee27682ec3301768304eb930610', { main: { paytype: offset }, lookups })
  expect(shown()).toContain('uf_receive_voucher1')
  await edit({ paytype: 'cash' })
  expect(shown()).not.toContain('uf_receive_voucher1')
})

it('shows the offset or the drafts, as the approver chooses', async () => {
  const { shown, edit } = await openLayout(form, '8a8acee27682ec3301768308117106a0', { main: { paytype: offset } })
  const switched = () => shown().filter(key => !always.includes(key))
  expect(switched()).toEqual(['accoffsetflowno', 'accoffsetamount', 'accoffsetcust', 'accoffsetcustdept'])
  await edit({ paytype: 'cash' })
  expect(switched()).toEqual(['uf_bankdraft'])
})

it.each([
  [() => [{ requestid: 'other' }], ['请勿重复关联相关收款单据']],
  [() => [], []],
  [refused, []],
])('books no registration twice: %#', async (otherReceipts, refusals) => {
  const { submit, said } = await openLayout(form, '8a8ad0a03c621743013c6247bdff194a', {
    main: { relateflow: 'r' },
    lookups: { otherReceipts },
  })
  expect([await submit(), said]).toEqual([!refusals.length, refusals])
})
