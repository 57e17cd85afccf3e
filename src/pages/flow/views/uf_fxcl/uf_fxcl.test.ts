import { afterAll, expect, it } from 'vitest'
import { makeBackend } from '@gateway/direct'
import { openLayout } from '@/flow/testing'
import form, { withoutRegion } from '.'
import { layouts, openSample } from '../standIn.server'

const summing = '8a8acee2723694b2017239f63c0a4644'
const backend = makeBackend(form)
afterAll(() => backend.close())

it('counts only the plans that have ended', async () => {
  const { page } = await openSample(
    backend,
    layouts.find(({ layoutid }) => layoutid === summing)!,
    (_, call) => call(),
  )
  expect(page.sheet.formData).toMatchObject({ sjbtje: '5600', sjmds: '2' })
})

it.each([
  [withoutRegion, false],
  ['', true],
])('keeps the stored sum when the server refuses to tell, for type "%s"', async (clzclx, explained) => {
  const lookups = { finishedPlans: () => Promise.reject(new Error('refused')) }
  const { shown, submit, saved } = await openLayout(form, summing, { main: { clzclx, amount: '9', sjbtje: '5' }, lookups })
  expect([shown().includes('qykjsm'), await submit(), saved]).toEqual([explained, true, []])
})
