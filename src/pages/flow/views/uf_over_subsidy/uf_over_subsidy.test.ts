import { expect, it } from 'vitest'
import { openLayout } from '@/flow/testing'
import form from '.'

it('asks for the places of the chosen category alone', async () => {
  const { shown, edit } = await openLayout(form, 'place-by-category')
  for (const [category, ...places] of [
    ['8a8ad0c367a0b4aa0167b60d71f35b6e', 'newworkplace1!', 'newpsot!'],
    ['8a8ad0c367a0b4aa0167b60d71f35b6f', 'pxd1!'],
    ['8a8ad0c367a0b4aa0167b60d71f35b70', 'zcgzd1!'],
    [''],
  ]) {
    await edit({ category })
    expect(shown()).toEqual(['category?', ...places])
  }
})
