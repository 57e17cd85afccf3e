import { flushPromises } from '@vue/test-utils'
import { afterEach, expect, test, vi } from 'vitest'
import { notify } from '@/runtime'
import { request } from '@/utils/request'
import { makeBackend } from '@gateway/direct'
import { inDays } from '@gateway/sample'
import { onPage } from '../../../parts/testing'
import { useDiscussion } from './discussion'
import { scheduleEntry } from './entry'
import { useScheduleTabs } from './tabs'

vi.mock('@/utils/request', async original => ({ ...(await original<object>()), request: vi.fn() }))
const backend = makeBackend()
afterEach(() => (backend.trouble = undefined))
const ask = async (endpoint: string, body: object) => (await backend.as('demo').call(endpoint, body)).data

async function openFirst(slow?: string[]) {
  const [{ id }] = await ask('getScheduleinfoList', { type: 'department' })
  const page = await onPage(backend, () => ({ ...useScheduleTabs(), ...useDiscussion(id) }), slow)
  await page.tabs[0]!.list.next()
  return { ...page, id, row: page.tabs[0]!.list.rows[0]! }
}

test('page and list show the like that the server holds, after a second tap and after a refusal', async () => {
  const { id, row, like, liked, likeNames, late } = await openFirst(['thumbsUpSet'])
  for (const [refused, expected] of [
    [false, true],
    [true, true],
    [false, false],
  ]) {
    backend.trouble = name => (refused && name === 'thumbsUpSet' ? 'refuse' : undefined)
    void like()
    void like()
    await flushPromises()
    for (const arrive of late.splice(0)) await arrive()
    const { isDp, usernames } = await ask('getScheduleinfoDetail', { requestid: id })
    expect([!!isDp, liked.value, !!row.thumbsMe]).toEqual([expected, expected, expected])
    expect([likeNames.value.join(), row.thumbsAll]).toEqual([usernames, likeNames.value.length])
  }
})

test('a comment whose answer was lost stays in the field and is stored once; a reply stands under it', async () => {
  const { row, schedule, draft, say } = await openFirst()
  const before = row.dpAll
  draft.comment = '请附上明细'
  backend.trouble = () => 'dropAfter'
  await say()
  expect(draft.comment).toBe('请附上明细')
  backend.trouble = undefined
  await say()
  expect([draft.comment, row.dpAll, row.dpMe]).toEqual(['', before + 1, 1])

  draft.answered = schedule.value!.scheduleDpList!.at(-1)
  await say()
  expect(draft.answered).toBeDefined()
  draft.reply = '已附上'
  await say()
  expect(schedule.value!.scheduleDpList!.at(-1)).toMatchObject({ dpcontent: '请附上明细', replyList: [{ dpremark: '已附上' }] })
  expect(draft).toEqual({ comment: '', reply: '', answered: undefined })
})

test("another day's schedule is not written over before it has shown, and what was typed stays", async () => {
  const begdate = inDays(-1)
  const before = await ask('getMyScheduleByDate', { begdate })
  const { formData, timeChange, save } = await onPage(backend, scheduleEntry)
  Object.assign(formData, { summary: '盘点完成', begdate })
  backend.trouble = () => 'dropBefore'
  await timeChange()
  backend.trouble = undefined
  expect(await save()).toBe(false)
  await ask('saveScheduleinfo', { begdate, ework: '与客户电话会议' })
  expect(await save()).toBe(true)
  expect(await ask('getMyScheduleByDate', { begdate })).toEqual({ ...before, summary: '盘点完成', ework: '与客户电话会议' })
})

test('words that are taken back after a lost answer do not stand', async () => {
  const { formData, save } = await onPage(backend, scheduleEntry)
  const before = formData.mwork
  formData.mwork = '拜访客户'
  backend.trouble = name => (name === 'saveScheduleinfo' ? 'dropAfter' : undefined)
  expect(await save()).toBe(false)
  backend.trouble = undefined
  Object.assign(formData, { mwork: before, awork: '盘点' })
  expect(await save()).toBe(true)
  expect(await ask('getMyScheduleByDate', { begdate: formData.begdate })).toMatchObject({ mwork: before, awork: '盘点' })
})

test('a day of which the server has nothing can be written', async () => {
  const { formData, timeChange, save } = await onPage(backend, scheduleEntry)
  Object.assign(formData, { mwork: '整理凭证', begdate: inDays(2) })
  vi.mocked(request).mockResolvedValueOnce({ code: 200, data: null })
  await timeChange()
  expect(await save()).toBe(true)
})

test('a like adds one, also to a number that came as a text', async () => {
  const { list } = (await onPage(backend, useScheduleTabs)).tabs[0]!
  vi.mocked(request).mockResolvedValueOnce({ code: 200, data: [{ id: 'a', thumbsMe: '0', thumbsAll: '1' }] })
  await list.next()
  notify('scheduleLiked', { requestid: 'a', liked: true })
  expect(list.rows).toMatchObject([{ thumbsMe: 1, thumbsAll: 2 }])
})
