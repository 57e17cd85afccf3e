import { expect, it } from 'vitest'
import { openLayout } from '@/flow/testing'
import form from '.'

const pending = '本单有使用电子签章，但目前尚未完成签署，请确认完成后再提交！'
const unsigned = '您还未完成电子签章，请按短信链接完成签署后再提交!'
const generating = '正在为您生成签章短信，请稍后按短信链接完成签署后再提交!'
const main = { processno: 'SC1', carnumber: '沪A·12345', dzqzqk: '旧' }

it.each([
  ['signed', 'SC1', () => [{ isfinish: 1 }], '本单有使用电子签章，并且已完成签署。', true, []],
  ['not signed, by the first record', 'SC1', () => [{ isfinish: 0 }, { isfinish: 1 }], pending, false, [unsigned]],
  ['an unknown state', 'SC1', () => [{ isfinish: null }], pending, false, [unsigned]],
  ['no record', 'SC1', () => [], '', false, [generating]],
  ['no number', '', () => [{ isfinish: 1 }], '', false, [generating]],
  ['a failed look-up', 'SC1', () => Promise.reject(new Error('refused')), '', false, []],
])('passes only what is signed, and never saves the notice: %s', async (_, processno, signature, notice, passes, told) => {
  const { formData, submit, said, saved } = await openLayout(form, 'signing-check', {
    main: { ...main, processno },
    lookups: { signature },
  })
  expect([formData.dzqzqk, await submit(), said, saved]).toEqual([notice, passes, told, []])
})

it('passes once the agreement is signed, without being opened again', async () => {
  let isfinish = 0
  const { submit } = await openLayout(form, 'signing-check', { main, lookups: { signature: () => [{ isfinish }] } })
  expect(await submit()).toBe(false)
  isfinish = 1
  expect(await submit()).toBe(true)
})

it.each<[Record<string, string>, 'decide' | 'read', string[]]>([
  [{}, 'decide', ['carnumber']],
  [{ FLAG: '' }, 'read', ['isagree']],
  [{ flag: '1' }, 'decide', ['carnumber', 'isagree']],
])('the address %o shows those who %s %j', async (query, turn, keys) => {
  const reads = { endpoints: { getApprovalTodoList: () => [] } }
  const { shown } = await openLayout(form, 'any', { main, query, ...(turn === 'read' && reads) })
  expect(shown().filter(key => ['carnumber', 'isagree'].includes(key))).toEqual(keys)
})
