import { expect, it } from 'vitest'
import { openLayout, silence } from '@/flow/testing'
import form from '.'
import { collection, feeTypes } from './fields'

const told = (amount: string) => `该客户该流程核销户外广告,上季度已核销金额:${amount}元!`

it.each([
  [feeTypes.staff, ['timecard!', 'uf_custcheck_tj'], 'flowno?'],
  [feeTypes.outdoor, ['uf_custcheck_market'], 'flowno!'],
  ['', ['uf_custcheck_market', 'uf_custcheck_tj'], 'flowno?'],
])('asks for the proofs of fee type %s', async (feetype, expected, flowno) => {
  const { shown } = await openLayout(form, '8a8ad0b9689a12810168e51325f2077f', { main: { feetype } })
  expect([shown().filter(key => /^(timecard|uf_custcheck)/.test(key)), shown('uf_custcheck_market')[0]]).toEqual([expected, flowno])
})

it.each([
  [feeTypes.outdoor, feeTypes.staff, '市场费用核销明细 第1行中SFA编号必填'],
  [feeTypes.staff, feeTypes.outdoor, '请选择考勤表'],
])('asks for the same again after a detour from %s over %s', async (feetype, detour, refusal) => {
  const { shown, edit, submit, said } = await openLayout(form, '8a8ad0b9689a12810168e51325f2077f', {
    main: { feetype, hxamount: '9' },
    tables: { uf_custcheck_market: [{ id: 'row', flowno: 'GG1', sfa: '' }] },
  })
  const before = shown()
  await edit({ feetype: detour })
  await edit({ feetype })
  expect([shown(), await submit(), said]).toEqual([before, false, [refusal]])
})

it.each([
  [feeTypes.outdoor, [told('1234.5'), told('0')]],
  [feeTypes.staff, []],
])('tells what was written off, and no figure without an answer: %s', async (feetype, messages) => {
  const uf_custcheck_market = ['used', '', 'refused', 'silent', 'new'].map((flowno, n) => ({ id: `row${n}`, flowno }))
  function writtenOff(flowno: string) {
    if (flowno === 'refused' || flowno === 'silent') throw flowno === 'silent' ? silence : new Error('refused')
    return flowno === 'used' ? [{ usedapply: '1234.50' }] : []
  }
  const script = { main: { feetype, hxamount: '9' }, tables: { uf_custcheck_market }, lookups: { writtenOff } }
  const { said, submit } = await openLayout(form, '8a8acee26b1cd1d7016b2141906b0b3d', script)
  expect([await submit(), said]).toEqual([true, messages])
})

it.each([
  ['8a8acee2713f609b01714fd3a62f4bdb', collection.listed, ['uf_fpqd']],
  ['8a8acee2713f609b01714fd3a62f4bdb', '', ['uf_hxfpb']],
  ['invoice-collection', collection.entered, ['uf_hxfpb']],
  ['invoice-collection', '', []],
])('%s shows the invoices collected by "%s"', async (layout, invoicecollection, expected) => {
  const { shown } = await openLayout(form, layout, { main: { invoicecollection } })
  expect(shown().filter(key => key === 'uf_fpqd' || key === 'uf_hxfpb')).toEqual(expected)
})
