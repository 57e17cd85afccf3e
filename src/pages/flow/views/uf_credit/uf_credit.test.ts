import { expect, it } from 'vitest'
import { openLayout, silence } from '@/flow/testing'
import form from '.'
import { barred, exemptTypes } from './options'

const checking = '8a8acee26f1c00c2016f1c2299a605c6'

it.each([
  [() => barred, '', ['该客户为黑名单客户']],
  [() => barred, exemptTypes[1], []],
  [() => 'other', '', []],
  [() => Promise.reject(silence), '', []],
])('tells of the blacklist, and blocks nothing: %#', async (latestMeasure, creditorgtype, notices) => {
  const { said, submit } = await openLayout(form, checking, { main: { distrcode: 'dealer', creditorgtype }, lookups: { latestMeasure } })
  expect([await submit(), said]).toEqual([true, notices])
})

it.each([
  ['100', '20', true],
  ['100', '100.00', false],
  ['100', '', false],
])('asks before %s goes on against a cap of "%s"', async (dsfsxed, yjsxed, asks) => {
  const { said, submit } = await openLayout(form, checking, { main: { dsfsxed, yjsxed }, confirms: false })
  expect([await submit(), said]).toEqual([!asks, asks ? ['已超过第三方最高申请额度,请确认是否提交!'] : []])
})
