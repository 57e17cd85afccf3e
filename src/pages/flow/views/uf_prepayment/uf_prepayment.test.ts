import { expect, it } from 'vitest'
import { openLayout } from '@/flow/testing'
import form from '.'

it.each([
  ['10.00', '10.00', ''],
  ['9.00', '10.00', ''],
  ['10.004', '10.00', ''],
  ['100.00', '20.00', '实际付款金额100.00不能超过本次支付金额20.00'],
  ['5', '', '实际付款金额5.00不能超过本次支付金额0.00'],
])('pays %s of %s: %s', async (actualamount, payamount, refusal) => {
  const { edit, submit, said } = await openLayout(form, 'actual-amount', { main: { payamount, actualamount: '' } })
  await edit({ actualamount })
  expect([await submit(), said]).toEqual(refusal ? [false, [refusal]] : [true, []])
})

it('takes no balance for the amount to pay', async () => {
  const main = { supplier: '申达化工', balanceamount: '100', prepaid: '980000' }
  expect(await (await openLayout(form, '8a8ad0943fe1ba7f013fe67c4ace0522', { main })).submit()).toBe(false)
})
