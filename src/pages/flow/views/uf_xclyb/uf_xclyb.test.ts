import { expect, it } from 'vitest'
import { openLayout } from '@/flow/testing'
import form from '.'

const short = ['改善问题描述字数不能少于10个字!']
it.each([
  ['', short],
  ['灌装线换色清洗太慢', short],
  ['灌装线换色清洗太慢。', []],
])('wants ten characters of the description "%s"', async (myyj, refusals) => {
  const { submit, said } = await openLayout(form, '8a8acee27b37e003017b38072b430f70', { main: { reason: '换色', myyj } })
  expect([await submit(), said]).toEqual([!refusals.length, refusals])
})
