import { expect, it } from 'vitest'
import { openLayout } from '@/flow/testing'
import form from '.'

it.each([
  ['score-sheet', '8a8ad0256c16e629016c4d45d5e37453', ['timelinessscore3!', 'initiativescore3!', 'otherscore3!']],
  ['score-sheet-with-total', '8a8adb1d394d08f801394dce04212960', ['achievementrate3!']],
  ['score-sheet', 'c3f1d0db0d144fceba3062d37fa05f1d', ['completionrate3!']],
  ['score-sheet-with-total', 'c3f1d0db0d144fceba3062d37fa05f1d', []],
  ['score-sheet', 'me', []],
])('opens on %s only the scores of %s', async (layout, id, fields) => {
  const { shown } = await openLayout(form, layout, { userInfo: { id } })
  expect(shown().filter(key => /[!?]$/.test(key))).toEqual(fields)
})

it.each([
  [{ timelinessscore3: 8.5, initiativescore3: 9, achievementrate3: 10, completionrate3: 7, culactachrate3: 3 }, '37'],
  [{ otherscore3: 0 }, ''],
  [{ otherscore3: 'x', initiativescore3: 9 }, ''],
])('totals the whole parts of a score sheet: %j', async (main, total) => {
  expect((await openLayout(form, 'score-sheet-with-total', { main })).formData.totalscore2).toBe(total)
})
