import { expect, it } from 'vitest'
import { openLayout } from '@/flow/testing'
import { advices } from '../shared/partnerScores'
import form from '.'

const twoRows = [
  { id: 'first', populationopt: '10', brandopt: '50', channelopt: '20' },
  { id: 'second', populationopt: '7.5', brandopt: 'gone', projdesireopt: '3' },
]

it.each([
  ['by the last row in which an option is found', twoRows, '80', advices.good],
  ['without rows', [], '0', advices.poor],
])('scores each criterion: %s', async (_, uf_custmbusi, score, advice) => {
  const { submit, formData } = await openLayout(form, '8a8ad094505f277a01505f419097032f', {
    main: { custname: 'dealer' },
    tables: { uf_custmbusi },
    lookups: { optionScore: option => (option === 'gone' ? [] : [{ objdesc: option }]) },
  })
  expect([await submit(), formData.asesscore, formData.asesadvice]).toEqual([true, score, advice])
})
