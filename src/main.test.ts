import { expect, it, vi } from 'vitest'

const { findStyles } = vi.hoisted(() => ({ findStyles: vi.fn() }))
vi.mock('./runtime/lost', () => ({ findStyles }))
vi.mock('./launch', () => ({ catchFaults() {}, launch: async () => {} }))
vi.mock('./App.vue', () => ({ default: { render: () => 'shown' } }))

it('takes no style for lost that may still be on its way', async () => {
  document.body.innerHTML = '<div id="app"></div>'
  await import('./main')
  await vi.waitFor(() => expect(document.body.textContent).toBe('shown'))
  expect(findStyles).not.toHaveBeenCalled()
  dispatchEvent(new Event('load'))
  expect(findStyles).toHaveBeenCalledTimes(1)
})
