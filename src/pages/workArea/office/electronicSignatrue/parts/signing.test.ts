import { flushPromises } from '@vue/test-utils'
import { expect, test, vi } from 'vitest'
import { makeBackend } from '@gateway/direct'
import { onPage } from '../../../parts/testing'
import { otherInformation, type Signing, stateInDetail, stateInList } from './signing'
import { signings } from './signings'

vi.mock('@/utils/request', async original => ({ ...(await original<object>()), request: vi.fn() }))
const backend = makeBackend()

test.each([
  ['未完成', '未归档', '未完成', '待签署', true],
  ['已完成', '未归档', '已完成-待归档', '待归档', false],
  ['已完成', '已归档', '已完成-已归档', '已归档', false],
  ['已撤回', '未归档', '已完成-已归档', '待归档', true],
])('a signing that is %s and %s', (isfinish, onfile, inList, inDetail, link) => {
  const signing = { isfinish, onfile, linkurl: 'https://sign.example/1', personurl: '' } as Signing
  expect([stateInList(signing), stateInDetail(signing)]).toEqual([inList, inDetail])
  expect(otherInformation(signing).map(({ key }) => key)).toEqual(link ? ['onfile', 'linkurl'] : ['onfile'])
})

test('answers for an earlier word or tab change neither the rows nor the count, and the word outlasts the tab', async () => {
  const { list, ask, unsigned, late } = await onPage(backend, signings, ['getElectrSignInfo'])
  void list.next()
  void ask({ customername: '苏州' })
  void ask({ signStatus: 'complete' })
  await flushPromises()
  for (const arrive of late.toReversed()) await arrive()
  expect(list.rows.map(({ customername, onfile }) => customername.slice(0, 2) + onfile)).toEqual(['苏州已归档', '苏州已归档'])
  expect(unsigned.value).toBe(2)
})
