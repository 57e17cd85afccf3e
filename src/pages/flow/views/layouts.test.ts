import { existsSync } from 'node:fs'
import { afterAll, expect, it } from 'vitest'
import { makeBackend } from '@gateway/direct'
import { forms } from '@gateway/forms'
import { isServerId } from '@/flow/definition/form'
import { opensCellsOnly } from '@/flow/definition/items'
import { fillRequired, layouts, openSample, storeAsComputersDo, undone } from './standIn.server'

/* Opens, fills and submits every layout of every form against the stand-in. */
const backend = makeBackend()
storeAsComputersDo(backend)
afterAll(() => backend.close())

it('has a waiting request of every workflow', () => {
  const waiting = new Set(backend.db.all("select maintable || ' ' || workflowid as of from requestbase").map(({ of }) => of))
  const workflows = [...forms.values()].flatMap(({ table, workflows }) => [...workflows.keys()].map(id => `${table} ${id}`))
  expect(workflows.filter(workflow => !waiting.has(workflow))).toEqual([])
})

it('opens every form at some node of the server, unless an approval there would pass by what it books elsewhere', () => {
  const closed = [...forms.values()].filter(
    form => !form.isProvisional && !form.open('unknown') && !form.layoutids.some(id => isServerId(id) || form.open(id)!.writes.length),
  )
  expect(closed.map(({ table }) => table)).toEqual([])
})

it.each(layouts)('$table $layoutid shows what is stored to somebody who only reads it', async layout => {
  const { page, faults } = await openSample(
    backend,
    layout,
    (_, call) => call(),
    page => page.close(),
  )
  expect([page.status, page.changes(), faults]).toEqual(['ready', [], []])
})

/** Where cells are open, but not their table, an approver fills the line that a computer has stored blank. */
const tablesToFill = layouts.flatMap(layout => {
  const { items, mainJson } = forms.get(layout.table)!.open(layout.layoutid)!
  return items.filter(item => opensCellsOnly(item) && mainJson.subtable.includes(item.key)).map(({ key }) => ({ ...layout, key }))
})
it.each(tablesToFill)('$table $layoutid offers a blank line of $key, and is not held up by it', async layout => {
  const { requestid } = backend.sample(layout.table, layout.layoutid)
  const decide = (stored: 'blank' | 'none') =>
    undone(backend, async () => {
      backend.db.run(`delete from "${layout.key}" where requestid = ? and id not like ?`, requestid, stored === 'blank' ? 'blank %' : '')
      const { page, told, faults } = await openSample(backend, layout, (_, call) => call())
      const { isHidden } = page.sheet.item(layout.key)
      return { isHidden, lines: page.sheet.lines(layout.key).length, end: [await page.submission.submit('同意'), told, faults] }
    })
  const none = await decide('none')
  expect(await decide('blank')).toEqual({ ...none, lines: 1 })
})

it.each(layouts)('$table $layoutid', async layout => {
  const { table } = layout
  const { page, told, faults } = await openSample(backend, layout, (_, call) => call())
  const { requestid, currentnode } = page
  expect([page.status, page.scheduler.unfinished]).toEqual(['ready', []])
  expect(page.sheet.items.some(({ isHidden }) => !isHidden)).toBe(true)
  const optionless = page.sheet.choices().filter(({ beside, list }) => beside && !list?.length)
  expect(
    optionless.map(({ key }) => key),
    "the known option is missing from the sample's `choices`",
  ).toEqual([])
  if (page.opened.view) expect(existsSync(`${import.meta.dirname}/${table}/parts/View.vue`), 'its view').toBe(true)
  await fillRequired(page)
  const submitted = await page.submission.submit('同意')
  expect(submitted, [...told, ...faults].join('\n')).toBe(true)
  expect(
    backend.db.get('select id from requeststep where requestid = ? and nodeid = ? and submitdate = ?', requestid, currentnode, ''),
  ).toBeUndefined()
})
