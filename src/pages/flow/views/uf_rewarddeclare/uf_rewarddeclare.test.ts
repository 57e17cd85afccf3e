import { expect, it } from 'vitest'
import { openLayout } from '@/flow/testing'
import form from '.'

it.each([
  ['8a8acee272502fbb017250578d31193f', ['relateflow']],
  ['8a8acee2725f1d620172630dfd8c54d4', ['factory']],
  ['', []],
])('shows what the reward type %j refers to', async (rewardtype, expected) => {
  const { shown } = await openLayout(form, 'reward-type', { main: { rewardtype } })
  expect(shown().filter(key => key === 'relateflow' || key === 'factory')).toEqual(expected)
})
