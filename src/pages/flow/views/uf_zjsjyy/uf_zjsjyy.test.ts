import { expect, it } from 'vitest'
import { yesNoLists } from '@/flow'
import { openLayout } from '@/flow/testing'
import form from '.'

const { yes, no } = yesNoLists.staff

it('wants an opinion of a receiver who declines', async () => {
  const { edit, submit, shown } = await openLayout(form, '8a8acee279406e71017940c4d9f22777')
  await edit({ sfjs: no })
  expect([shown().includes('qzyj!'), await submit()]).toEqual([true, false])
  await edit({ sfjs: yes })
  expect(await submit()).toBe(true)
})
