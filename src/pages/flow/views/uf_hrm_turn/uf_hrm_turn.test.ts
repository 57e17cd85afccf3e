import { expect, it } from 'vitest'
import { openLayout } from '@/flow/testing'
import form from '.'

const fails = () => Promise.reject(new Error('refused'))
const main = { turnman: 'li', result1: 'stored', result2: 'stored', pxcj: 'stored', higherlevel2: 'stored' }

it.each([
  [
    '8a8ad0a03970f18f0139710347590050',
    { probationResult: fails, assessment: (person: string) => [{ result2: 88, hrexplain: person }, { result2: 1 }] },
    { result1: 'stored', result2: '88', hrexplain: 'li' },
  ],
  ['8a8ad0a03970f18f0139710347590050', { probationResult: () => [{ result1: '合格' }] }, { result1: '合格', result2: 'stored' }],
  ['8a8ad0a03970f18f013971158d240292', { feedbackScore: () => [{ pxcj: 92 }] }, { pxcj: '92' }],
  ['8a8ad0a03970f18f01397112235d0208', { higherLevelM2: (person: string) => `above ${person}` }, { higherlevel2: 'above me' }],
  ['8a8ad0a03970f18f01397112235d0208', { higherLevelM2: fails }, { higherlevel2: 'stored' }],
])('brings in what was found, and keeps the rest: %#', async (layout, lookups, values) => {
  const { formData, submit } = await openLayout(form, layout, { main, lookups })
  expect(formData).toMatchObject(values)
  expect(await submit()).toBe(true)
})
