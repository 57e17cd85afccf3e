import { expect, it } from 'vitest'
import { openLayout } from '@/flow/testing'
import form from '.'

const yes = '8a8ad0f8682c7f36016835cb3ad51892'

it.each([
  ['', '', ['sfzskh', 'fcosumer', 'xnyz', 'xnyzf']],
  [yes, 'no', ['sfzskh', 'scosumer', 'xnyz', 'xnyzf']],
  ['no', yes, ['sfzskh', 'fcosumer', 'xnyz']],
])('shows what the answers "%s" and "%s" ask for', async (sfzskh, xnyz, keys) => {
  const { shown } = await openLayout(form, '8a8ad0f86913ed71016922393ba315e6', { main: { sfzskh, xnyz } })
  expect(shown()).toEqual(keys)
})

it('requires the customer of the chosen kind, and clears neither', async () => {
  const main = { scosumer: 'dealer', fcosumer: '木语' }
  const { shown, edit, formData } = await openLayout(form, '8a8ad0f8685f1ae1016879799f5b6c42', { main })
  const customers = () => shown().filter(key => key.includes('cosumer'))
  expect(customers()).toEqual(['fcosumer!'])
  await edit({ sfzskh: yes })
  expect(customers()).toEqual(['scosumer!'])
  await edit({ sfzskh: '' })
  expect(customers()).toEqual(['fcosumer!'])
  expect(formData).toMatchObject(main)
})
