import { expect, it } from 'vitest'
import { openLayout } from '@/flow/testing'
import form from '.'

it.each([
  ['', '150'],
  ['160', '160'],
])('fills an empty adjusted amount, and lets any follow the increase: %s', async (applycontractsum, opened) => {
  const { formData, edit } = await openLayout(form, '8a8ace58847f4c3101847f7cb105087e', {
    main: { nowcontractsum: '120', newamount: '30', applycontractsum },
  })
  expect(formData.applycontractsum).toBe(opened)
  await edit({ newamount: '45.5' })
  expect(formData.applycontractsum).toBe('165.5')
})
