import { expect, it } from 'vitest'
import { openLayout } from '@/flow/testing'
import form from '.'

it('needs the attachment and both dates only while the prices go to SAP', async () => {
  const { shown, edit } = await openLayout(form, 'sap-flag', { main: { issap: '8a8ad0944955204c0149556e73e702d3' } })
  const required = () => shown().filter(key => key.endsWith('!'))
  expect(required()).toEqual(['sapattach!', 'begindate!', 'enddate!'])
  await edit({ issap: 'other' })
  expect(required()).toEqual([])
})
