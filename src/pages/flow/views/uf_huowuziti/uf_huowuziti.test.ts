import { expect, it } from 'vitest'
import { openLayout } from '@/flow/testing'
import form from '.'

const [strict, lenient] = ['8a8ace5883f3db800183f45078ac044e', '8a8ace5883f3db800183f55520760ec8']
const unsigned = { ifeseal: '8a8acee26cf53f57016cfb1d38f4463f', ssgongc: 'other' }
const exempt = { ssgongc: '8a8acee271f897f80171f8b9f89709bb' }

it.each([
  [strict, {}, false],
  [strict, exempt, false],
  [strict, { signstatus: 'signed' }, true],
  [strict, { ifeseal: 'on paper' }, true],
  [lenient, {}, false],
  [lenient, exempt, true],
])('waits for the signature at %s with %j, and saves no state', async (layout, stored, passes) => {
  const { submit, said, saved } = await openLayout(form, layout, { main: { ...unsigned, ...stored } })
  expect([await submit(), said, saved]).toEqual([passes, passes ? [] : ['请跟进电子签章签约后再提交，谢谢'], []])
})

it.each([
  [{}, ['state', 'startdate', 'enddate'], '未完成'],
  [{ ...exempt, signstatus: 'signed' }, ['auditor'], ''],
])('with %j shows %j', async (stored, keys, state) => {
  const { shown, formData } = await openLayout(form, lenient, { main: { ...unsigned, ...stored } })
  expect([shown().filter(key => /^(state|startdate|enddate|auditor)/.test(key)), formData.state]).toEqual([keys, state])
})
