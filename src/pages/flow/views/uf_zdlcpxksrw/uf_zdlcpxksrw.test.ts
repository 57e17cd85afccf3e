import { expect, it } from 'vitest'
import { openLayout } from '@/flow/testing'
import form from '.'

it.each([
  ['', ['请输入培训/考试参与人数']],
  ['3.5', ['培训/考试参与人数不正确']],
  ['0', []],
])('wants a whole number of participants: "%s"', async (pxrs, refusals) => {
  const main = { sjwcsj: '2024-05-10', pxrs, wqqk: '已完成', fujian1: 'a', fujian2: 'b' }
  const { submit, said } = await openLayout(form, '8a8acee27dc7ce6d017dd5eba22634c0', { main })
  expect([await submit(), said]).toEqual([!refusals.length, refusals])
})
