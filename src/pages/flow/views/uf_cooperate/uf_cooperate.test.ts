import { expect, it } from 'vitest'
import { openLayout } from '@/flow/testing'
import form from '.'

const [newer, older] = ['8a8acee272b57a330172bb17d92005ef', '8a8ad0de67253bec016729cf538f5b9e']
const all = ['cbfs', 'clfklbl', 'clf', 'sfdz', 'dzbl', 'dzje']

it.each([
  [newer, '8a8ad0de67253bec0167295115f8233b', all],
  [newer, '8a8ad0de67253bec0167295115f7233a', ['cbfs']],
  [older, '8a8ad0de67253bec0167295115f7233a', ['cbfs', 'dzbl', 'dzje']],
  [older, '', all],
])('shows material and advance by the way of contracting: %s %s', async (layout, cbfs, keys) => {
  const { shown } = await openLayout(form, layout, { main: { cbfs } })
  expect(shown()).toEqual(keys)
})
