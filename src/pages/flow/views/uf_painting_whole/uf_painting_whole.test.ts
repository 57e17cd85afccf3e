import { expect, it } from 'vitest'
import { openLayout } from '@/flow/testing'
import { advices } from '../shared/partnerScores'
import form from '.'

const scoring = '8a8ad09456ef80050157ada637e22c90'
/** Each option is worth its id. */
const lookups = { optionScore: (option: string) => (option ? [{ objdesc: option === 'blank' ? null : option }] : []) }

it.each([
  ['40', '80', advices.good],
  ['39.9', '79', advices.fair],
  ['30', '70', advices.fair],
  ['29', '69', advices.poor],
  ['blank', '40', advices.poor],
])('scores the first row: 40 and %s', async (desireopt, score, advice) => {
  const rows = [
    { id: 'first', monthnum: '40', desireopt },
    { id: 'second', completenum: '20' },
  ]
  const { submit, formData } = await openLayout(form, scoring, { tables: { uf_painting_analyze: rows }, lookups })
  expect([await submit(), formData.score, formData.advice]).toEqual([true, score, advice])
})

it('saves no score when the points of an option are refused', async () => {
  const { submit, saved, formData } = await openLayout(form, scoring, {
    main: { score: '85' },
    tables: { uf_painting_analyze: [{ id: 'first', monthnum: '40' }] },
    lookups: { optionScore: () => Promise.reject(new Error('refused')) },
  })
  expect([await submit(), saved, formData.score]).toEqual([false, [], '85'])
})

it('shows the points of each option, and saves none', async () => {
  const { formData, submit, saved } = await openLayout(form, '8a8ad09456ef80050157b64f9db13382', {
    tables: { uf_painting_analyze: [{ id: 'first', monthnum: '8', consteamopt: 'blank', desireopt: '5' }] },
    lookups,
  })
  expect(formData.uf_painting_analyze).toMatchObject([
    { monthnumscore: '8分', completenumscore: '', consteamoptscore: '分', desireoptscore: '5分' },
  ])
  expect([await submit(), saved.flat()]).toEqual([true, []])
})
