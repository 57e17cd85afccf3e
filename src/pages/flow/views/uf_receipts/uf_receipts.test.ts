import { expect, it } from 'vitest'
import { yesNoLists } from '@/flow'
import { openLayout } from '@/flow/testing'
import form from '.'
import { billOfExchange } from '../shared/receiptLines'

const choosing = '8a8acee2746c7e0901746cd71b701a5e'
const records = [
  { serial: '12', amt: '5', acc_name: '丙', bank_name: '城西', opp_acc_name: '锦绣' },
  { serial: '3124', amt: '0.1', acc_name: '甲', bank_name: '城东', opp_acc_name: '安居' },
  { serial: '77', amt: '0.2', acc_name: '甲', bank_name: '滨江', opp_acc_name: '金陵' },
]
const main = { serialids: '3124,77', btskje: '1', btsfkxx: '旧' }
const empty = { btskje: '', btsfkxx: '' }

it('adds up the collections of whole serial numbers, and names their parties', async () => {
  const collections = (serials: string[]) => records.filter(({ serial }) => serials.includes(serial))
  const { formData, edit } = await openLayout(form, choosing, { main, lookups: { collections } })
  expect(formData).toMatchObject({ btskje: '0.3', btsfkxx: '收款单位：甲,甲,收款银行：城东,滨江,付款单位：安居,金陵,' })
  await edit({ serialids: '12；77;' })
  expect(formData.btskje).toBe('5.2')
  await edit({ serialids: '' })
  expect(formData).toMatchObject(empty)
})

it('keeps the stored total when the bank records cannot be read, but not for other collections', async () => {
  const { formData, edit } = await openLayout(form, choosing, {
    main,
    lookups: { collections: () => Promise.reject(new Error('refused')) },
  })
  expect(formData).toMatchObject(main)
  await edit({ serialids: '12' })
  expect(formData).toMatchObject(empty)
})

it('after a return, registers no total that may be of other collections', async () => {
  let collections: () => unknown = () => Promise.reject(new Error('refused'))
  const { formData, submit } = await openLayout(form, choosing, {
    main,
    lookups: { collections: () => collections() },
    endpoints: { getFlowApproveRecords: () => ({ records: [{ foperateid: 'other', logtypename: '退回' }] }) },
  })
  expect(await submit()).toBe(false)
  collections = () => records
  await submit()
  expect([await submit(), formData.btskje]).toEqual([true, '5.3'])
})

it.each([
  [billOfExchange, ['relathp', 'uf_receipts_hp']],
  ['', []],
])('shows bills only for a payment by bill: "%s"', async (paytype, keys) => {
  const { shown } = await openLayout(form, choosing, { main: { paytype } })
  expect(shown().filter(key => key.endsWith('hp'))).toEqual(keys)
})

it('asks for the project only while the answer is yes, and keeps what was entered', async () => {
  const { edit, submit, formData } = await openLayout(form, 'project-entry')
  await edit({ sfqtxm: yesNoLists.staff.yes, glzsht: '供货合同' })
  expect(await submit()).toBe(false)
  await edit({ sfqtxm: yesNoLists.staff.no })
  expect([await submit(), formData.glzsht]).toEqual([true, '供货合同'])
})
