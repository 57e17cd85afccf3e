import { createPinia, setActivePinia } from 'pinia'
import { expect, test, vi } from 'vitest'
import type { ToolEntry } from '@/config/tools'
import { useUser } from '@/store/user'
import { request } from '@/utils/request'
import { changeCommonTools, loadCommonTools } from './commonTools'

vi.mock('@/utils/request', async original => ({ ...(await original<object>()), request: vi.fn() }))

test('a list that was asked for earlier does not undo what the user has added and removed since', async () => {
  setActivePinia(createPinia())
  const [kept, removed, added] = ['kept', 'removed', 'added'].map(keyname => ({ keyname }) as ToolEntry)
  let answer!: (reply: object) => void
  vi.mocked(request).mockReturnValueOnce(new Promise<any>(resolve => (answer = resolve)))
  const loading = loadCommonTools()
  changeCommonTools(tools => [...tools, added!])
  changeCommonTools(tools => tools.filter(({ keyname }) => keyname !== 'removed'))
  answer({ code: 200, data: [kept, removed] })
  expect(await loading).toEqual([kept, added])
  expect(useUser().commonUseAppList).toEqual([kept, added])
})
