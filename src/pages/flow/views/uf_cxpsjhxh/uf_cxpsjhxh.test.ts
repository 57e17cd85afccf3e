import { expect, it } from 'vitest'
import { openLayout } from '@/flow/testing'
import form from '.'

it.each([{}, { inccharge: '每吨加20元' }])('takes the expected charge in words, stored or entered: %o', async entry => {
  const { edit, submit, formData } = await openLayout(form, '8a8acee26cb54817016cccaa564c44cd', { main: { inccharge: '约200元' } })
  await edit(entry)
  expect([await submit(), formData.inccharge]).toEqual([true, entry.inccharge ?? '约200元'])
})
