import { createPinia, setActivePinia } from 'pinia'
import { beforeEach, expect, test, vi } from 'vitest'
import { BOSS_HUMRES_ID } from '@/config/constants'
import { useUser } from '@/store/user'
import { checkboxChange, getAllHumres } from './people'
import type { Contact } from './replies'
import * as requests from './request'

const wang: Contact = { id: '1', name: '王芳', type: 'personal' }
const li: Contact = { id: '2', name: '李明' }
const sales: Contact = { id: '3', name: '营销中心', type: 'organization' }
const boss: Contact = { id: BOSS_HUMRES_ID, name: '陶远山' }

beforeEach(() => setActivePinia(createPinia()))

test.each<[string, Contact[], Contact, string, Contact[]]>([
  ['a tap ticks', [wang], sales, '', [wang, sales]],
  ['a second one takes the tick away, also of a newer record', [wang, li], { ...wang, num: 3 }, 'transmit', [li]],
  ['one person replaces the other', [wang], li, 'radio', [li]],
  ['no organisation where one person is asked for', [wang], sales, 'radio', [wang]],
])('%s', (_, before, entry, type, after) => {
  expect(checkboxChange(before, entry, type)).toEqual(after)
})

test.each([
  [undefined, false],
  [40, false],
  ['50', true],
])('level %s may pick the top manager: %s', (seclevel, allowed) => {
  useUser().SET_USERINFO({ seclevel: seclevel as number })
  for (const type of ['', 'radio']) expect(checkboxChange([wang], boss, type).includes(boss)).toBe(allowed)
  expect(checkboxChange([wang, boss], boss)).toEqual([wang])
})

test('an organisation turns into its people; a picked person whom the server no longer lists stays, and nobody comes without an id', async () => {
  const dataList = [{ ...li, mainstationDesc: '会计' }, boss]
  const answer = vi
    .spyOn(requests, 'request')
    .mockResolvedValue({ code: 200, data: { dataList: [...dataList, { name: 'L', list: [li] }] } })
  expect(await getAllHumres([wang, sales, li])).toEqual([wang, ...dataList])
  answer.mockRestore()
})
