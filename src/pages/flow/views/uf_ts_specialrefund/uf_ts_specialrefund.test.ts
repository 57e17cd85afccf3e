import { expect, it } from 'vitest'
import { openLayout } from '@/flow/testing'
import form from '.'

const entering = '8a8acee273b76ab50173b83b474361d0'
const valid = ['0', '0.', '0.00', '0.05', '7', '12.', '12.34', '12345678901.23', '1234567890123', '1e5', '12.3400']
const invalid = ['', '00', '01', '0.123', '12.345', '-5', '1,000', ' 1', '12345678901234']

it.each<readonly [string, string, string]>([
  ...valid.map(amount => [amount, '0', ''] as const),
  ...invalid.map(amount => [amount, 'x', '收款金额填写有误'] as const),
  ['100', '1.234', '退款金额填写有误'],
  ['100.00', '100', ''],
  ['100', '20', ''],
  ['100', '100.5', '退款金额不能大于收款金额'],
])('judges a collection of "%s" and a refund of "%s"', async (collectionmoney, refundmoney, refusal) => {
  const { submit, said, formData } = await openLayout(form, entering, { main: { collectionmoney, refundmoney } })
  expect([await submit(), said.join(), formData.status]).toEqual([!refusal, refusal, refusal ? '' : '审批中'])
})

it('takes code and name from the customer who is picked, and from no other when he has no master record', async () => {
  const { edit, formData, submit } = await openLayout(form, entering, {
    main: { collectionmoney: '2', refundmoney: '1', custid: 'old', custcode: '1', custname: '旧名' },
    lookups: { customer: id => (id === 'orphan' ? [] : [{ custcode: id, custname: '新名' }]) },
  })
  expect(formData).toMatchObject({ custcode: '1', custname: '旧名' })
  await edit({ custid: 'orphan' })
  expect([formData, await submit()]).toMatchObject([{ custcode: '', custname: '' }, false])
  await edit({ custid: '' })
  expect(await submit()).toBe(false)
  await edit({ custid: 'new' })
  expect([formData, await submit()]).toMatchObject([{ custcode: 'new', custname: '新名' }, true])
})

it('has the customer picked whose code stood without him when the request comes back', async () => {
  const { edit, submit } = await openLayout(form, entering, {
    main: { collectionmoney: '2', refundmoney: '1', custcode: '1', custname: '旧名' },
    lookups: { customer: id => (id ? [{ custcode: '1', custname: '旧名' }] : []) },
    endpoints: { getFlowApproveRecords: () => ({ records: [{ foperateid: 'other', logtypename: '退回' }] }) },
  })
  expect(await submit()).toBe(false)
  await edit({ custid: 'customer' })
  expect(await submit()).toBe(true)
})
