import { expect, it, onTestFinished } from 'vitest'
import { makeBackend } from '@gateway/direct'
import { openLayout } from '@/flow/testing'
import form from '.'
import { openSample } from '../standIn.server'

it('shows the discounts of their ticket type, and the column of the chosen passengers', async () => {
  const { shown, edit } = await openLayout(form, 'passenger-type', { tables: { uf_airchangezib: [{ id: 'row', place: '上海' }] } })
  expect([shown().includes('discount'), shown('uf_airchangezib')]).toEqual([false, ['partors']])
  await edit({ passengertype: '8a8acee27b90d6ee017b94826a6c76fc' })
  expect(shown('uf_airchangezib')).toEqual(['airman'])
  expect(shown().filter(key => /^(air|outside|relation)/.test(key))).toEqual(['airman', 'airdate', 'relationflow'])
  const discounted = await openLayout(form, 'booking-tasks', { main: { tickettype: '8a8acee27b90d6ee017b948137e076f7' } })
  expect(discounted.shown()).toEqual(expect.arrayContaining(['discount', 'applydiscount']))
})

it('submits nothing without its booking tasks, and writes each once however often it is tried', async () => {
  const backend = makeBackend(form)
  onTestFinished(backend.close)
  let refused = ''
  const { page } = await openSample(backend, { table: 'uf_airchange', layoutid: 'booking-tasks' }, async (endpoint, call) =>
    endpoint === refused ? { code: 500, msg: '', data: null } : call(),
  )
  for (refused of ['updateTableRecordListBySqls', 'submitWorkflow', '']) expect(await page.submission.submit('同意')).toBe(!refused)
  const task = { flowno: page.sheet.formData.flowno, pushtype: 'flight', flowtype: 'jpbg', pushstatus: '0', flowstatus: '1' }
  const tasks = backend.db.all('select * from uf_tmc_push_task order by rowid')
  expect(tasks).toMatchObject(['fj', 'xc'].map(source => ({ ...task, source })))
  expect(tasks[0]!.id).not.toBe(tasks[1]!.id)
})

it('records no task for a number that has any, also one of another form and platform', async () => {
  const tasks: unknown[] = []
  const earlierTask = (flowno: string) => (flowno === 'JP1' ? 'train' : '')
  const lookups = { earlierTask, addBookingTask: (...task: string[]) => tasks.push(task.slice(0, 2).join()) }
  for (const flowno of ['JP1', 'JP2'])
    expect(await (await openLayout(form, 'booking-tasks', { main: { flowno, reason: '会议延期' }, lookups })).submit()).toBe(true)
  expect(tasks).toEqual(['JP2,fj', 'JP2,xc'])
})
