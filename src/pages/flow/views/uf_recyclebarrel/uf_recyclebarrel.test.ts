import { expect, it } from 'vitest'
import { openLayout } from '@/flow/testing'
import form from '.'

const question = '货物总额与汇款金额不一致,确定要提交吗?'
const notArrived = { isreceive: '8a8ad0a03a4533e4013a45376ee50006' }

it.each([
  [{ amount: '100', payamount: '100.004' }, false, true, []],
  [{ amount: '', payamount: '' }, false, true, []],
  [{ amount: '100', payamount: '100.01' }, true, true, [question]],
  [{ amount: '0', payamount: '' }, false, false, [question]],
  [{ amount: '100', payamount: '90', ...notArrived }, true, false, [question, '如果是未到账,请退回到发起节点,谢谢!']],
])('compares the remittance %j, confirmed: %s', async (stored, confirms, submitted, told) => {
  const { submit, said } = await openLayout(form, '8a8ad0944f491ae2014f4a80fc760b78', { main: { reason: '回收空桶', ...stored }, confirms })
  expect([await submit(), said]).toEqual([submitted, told])
})
