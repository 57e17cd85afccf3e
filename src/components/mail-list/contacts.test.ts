import { flushPromises } from '@vue/test-utils'
import { expect, test } from 'vitest'
import type { Reply } from '@/utils/request'
import { type Book, useContacts } from './contacts'

test('the list shows the organisation that was opened last, and keeps it when the next one fails to come', async () => {
  const waiting = new Map<string, (reply: Partial<Reply<Book>>) => void>()
  const load = (pid: string) => new Promise<Reply<Book>>(resolve => waiting.set(pid, resolve as any))
  const answer = async (id: string, code = 200) => {
    waiting.get(id)!({ code, data: { dataList: [{ name: '', list: [{ id: `in ${id}`, name: '' }] }], size: 1 } })
    await flushPromises()
  }
  const node = (id: string) => ({ id, name: id })
  const contacts = useContacts(load)
  const shown = () => [contacts.nodeList.at(-1)!.id, contacts.book.dataList[0]?.list[0]?.id]

  void contacts.open([node('company')])
  await answer('company')
  void contacts.open([node('company'), node('sales')])
  void contacts.open([node('company'), node('finance')])
  await answer('finance')
  await answer('sales')
  expect(shown()).toEqual(['finance', 'in finance'])

  void contacts.open([node('company')])
  await answer('company', 500)
  expect(shown()).toEqual(['finance', 'in finance'])
})
