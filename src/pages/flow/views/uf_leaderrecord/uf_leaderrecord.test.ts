import { expect, it } from 'vitest'
import { openLayout } from '@/flow/testing'
import form from '.'

const entry = '8a8ad0944fd5406a014ffec684e02c16'

it.each([
  ['九个字不能够提交的', ['安全生产情况填写不可少于10个字!']],
  ['十个字就能够提交的了', []],
])('%s', async (situation, told) => {
  const { submit, said, saved } = await openLayout(form, entry, { main: { datetime: '2024-01-01', situation } })
  expect([await submit(), said]).toEqual([!told.length, told])
  if (!told.length) expect(saved[0]![0]!.columns).toMatchObject([{ id: 'main' }, { ondutypeo: 'me' }])
})
