import { expect, it } from 'vitest'
import { openLayout, valuesOf } from '@/flow/testing'
import form from '.'

it.each(['promoted', ''])("saves the director's result %j as the decision to promote", async directorresult => {
  const main = { practicename: '溶剂回收', directorresult, isextended: 'stored' }
  const { submit, saved } = await openLayout(form, '8a8acee27318d042017325383a937637', { main })
  await submit()
  expect(saved.flat().map(valuesOf)).toEqual([{ id: 'main', isextended: directorresult }])
})
