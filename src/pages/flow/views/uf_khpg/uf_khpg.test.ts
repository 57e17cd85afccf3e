import { expect, it } from 'vitest'
import { each } from '@/flow'
import { openLayout } from '@/flow/testing'
import form from '.'
import { typeScores } from './customerTypes'

it.each([
  ['8a8acee27e042e21017e052c05591ed1', 'custyoung', 10],
  ['8a8acee27e042e21017e052c05591ed2', 'asseyoung', 10],
  ['8a8acee280274bb801806ecddac21305', 'nqhpf', 10],
  ['8a8acee280f9f8640180fe03393e31ce', 'young1p1', 11],
  ['8a8acee280f9f8640180fe03393e31cf', 'youngltpf', 11],
  ['', 'int013', 10],
])('shows the scores of customer type %s alone', async (customertype, first, count) => {
  const { shown } = await openLayout(form, 'any', { main: { ...each(typeScores, '9'), customertype } })
  const scores = shown().slice(shown().indexOf('customertype') + 1)
  expect([scores[0], scores.length]).toEqual([first, count])
})

it.each([
  [49, ['省区经理评估意见不能少于50个字!']],
  [50, []],
])('weighs an opinion of %i characters', async (length, refusals) => {
  const { submit, said } = await openLayout(form, 'provincial-opinion', {
    main: { custname: 'dealer', provinceadvice: '评'.repeat(length) },
  })
  expect([await submit(), said]).toEqual([!refusals.length, refusals])
})
