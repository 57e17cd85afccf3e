import { expect, it } from 'vitest'
import { openLayout, valuesOf } from '@/flow/testing'
import form from '.'

const time = '2024-05-06 14:03:07'

it('wants ten characters on the next stage, and stamps the attempt that has them', async () => {
  const script = { main: { samplename: '面漆', khyq1: '字'.repeat(9) }, lookups: { serverTime: () => time } }
  const { submit, edit, said, saved } = await openLayout(form, '8a8ad09445abdf3b0145b0a4af1e0d86', script)
  expect([await submit(), said]).toEqual([false, ['下一阶段工作填写字数不可低于10字!']])
  await edit({ khyq1: '字'.repeat(10) })
  await submit()
  expect(saved.flat().map(valuesOf)).toEqual([{ id: 'main', khyq1: '字'.repeat(10), regionsubmittime: time }])
})

it.each([
  ['tells', () => time, [{ id: 'main', hzsj: time }]],
  ['refuses to tell', () => Promise.reject(new Error('refused')), []],
])('goes on when the server %s the time', async (_, serverTime, changes) => {
  const main = { samplename: '面漆', hzsj: '2020-01-01 08:00:00' }
  const { submit, saved } = await openLayout(form, '8a8acee270a62f820170a869a0a70a65', { main, lookups: { serverTime } })
  expect([await submit(), saved.flat().map(valuesOf)]).toEqual([true, changes])
})
