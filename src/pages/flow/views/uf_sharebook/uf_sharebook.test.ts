import { expect, it } from 'vitest'
import { openLayout } from '@/flow/testing'
import form from '.'

const sharing = '8a8ad0944db3d3e3014dbc74640c05a4'
it.each([
  ['8a8ad0944db3d3e3014dbcb049b90c2b', sharing, ['sharenote', 'content']],
  ['8a8ad0944db3d3e3014dbcb049b90c2b', '', ['sharereason?']],
  ['8a8ad0944db3d3e3014dbcb1e0190c52', sharing, ['content']],
  ['8a8ad0944db3d3e3014dbcb1e0190c52', 'library', ['sharereason']],
])('%s shows the content or the reason for the category %j', async (layout, category, expected) => {
  const { shown } = await openLayout(form, layout, { main: { category } })
  expect(shown().filter(key => /sharenote|content|sharereason/.test(key))).toEqual(expected)
})
