import { expect, it } from 'vitest'
import { openLayout } from '@/flow/testing'
import form from '.'

const reminder = ['dqqtxsj', 'isflag']

it.each([
  ['外管证到期延期', '8a8acee26be3f462016bf31b35bd2a34', []],
  ['上海防水外管证到期延期列表', '8a8acee272bc8d810172bca3561304d3', reminder],
])('%s shows its own fields and saves nothing', async (title, layoutid, own) => {
  const { page, shown, submit, saved } = await openLayout(form, layoutid)
  expect([page.title, shown().filter(key => reminder.includes(key))]).toEqual([title, own])
  expect([await submit(), saved]).toEqual([true, []])
})
