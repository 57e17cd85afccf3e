// @vitest-environment node
import { existsSync } from 'node:fs'
import { afterAll, expect, it } from 'vitest'
import { makeBackend } from '@gateway/direct'
import { forms } from '@gateway/forms'
import { FormPage } from '@/flow/form-page'
import { type Item, isChoice, offeredBy } from '@/flow/items'
import type { Values } from '@/flow/sheet'
import { faultOf } from '@/flow/validate'
import { today } from '@/flow/values'

/* Opens, fills and submits every layout of every form against the stand-in. A new form takes part by itself. */
const backend = makeBackend()
afterAll(() => backend.close())
const demo = backend.as('demo')
const { id, objname, orgid } = demo.user

/** What an approver would enter into a required field that is empty. */
function entered(item: Item): Values {
  const { key, type } = item
  const list = offeredBy(item)
  const named = (value = '', name = '') => ({ [key]: value, [`${key}_name`]: name })
  if (isChoice(item)) return named(list[0]?.id, list[0]?.objname)
  if (type.includes('Personnel')) return named(id, objname)
  if (item.htmltype === '6') return named(orgid, '部门')
  if (type === 'uploadFile') return { [key]: 'attachment' }
  if (type === 'time') return { [key]: item.fieldtype === 'Time' ? '09:00' : today() + (item.fieldtype === 'DateTime' ? ' 09:00' : '') }
  return { [key]: ['number', 'Integer'].includes(type) ? '1' : '已核对，情况属实，同意办理。' }
}

async function fillRequired(page: FormPage) {
  const { sheet } = page
  const missing = (item: Item, record: Values) => !item.isHidden && item.required && !item.disabled && faultOf(item, record[item.key])
  for (let turn = 0; turn < 5; turn++) {
    const before = JSON.stringify(sheet.formData)
    await page.change(data => {
      for (const item of sheet.items) {
        if (missing(item, data)) Object.assign(data, entered(item))
        if (item.type !== 'table' || item.isHidden) continue
        for (const row of data[item.key])
          for (const cell of sheet.cells(item.key, row)) if (missing(cell, row)) Object.assign(row, entered(cell))
      }
    })
    if (JSON.stringify(sheet.formData) === before) return
  }
}

const withColumns = (items: Item[]) => items.flatMap(item => [item, ...(item.subItemsList ?? [])])
/** A required field that names no list or browse type of the server, and has no options of its own. */
const isUnfillable = ({ required, fieldtype, list }: Item) => required && fieldtype?.includes('.') && !list?.length

it('has a waiting request of every workflow', () => {
  const waiting = new Set(backend.db.all("select maintable || ' ' || workflowid as of from requestbase").map(({ of }) => of))
  const workflows = [...forms.values()].flatMap(({ table, workflows }) => [...workflows.keys()].map(id => `${table} ${id}`))
  expect(workflows.filter(workflow => !waiting.has(workflow))).toEqual([])
})

const layouts = [...forms.values()].flatMap(form => form.layoutids.map(layoutid => ({ table: form.table, layoutid, form })))
it.each(layouts)('$table $layoutid', async ({ table, layoutid, form }) => {
  const { requestid, currentnode, workflowid } = backend.sample(table, layoutid)
  const unknown = withColumns(form.open(layoutid)!.items)
    .filter(isUnfillable)
    .map(({ fieldtype }) => fieldtype!)
  const told: string[] = []
  const page = FormPage.open(
    form,
    layoutid,
    requestid,
    currentnode,
    {
      async request(endpoint, body) {
        const reply = await demo.call(endpoint, body)
        if (reply.code !== 200) told.push(`${endpoint} ${body.queryName ?? ''}: ${reply.msg}`)
        // A company's server knows no list by the name of a field.
        if (endpoint === 'getBusinessSelectCodeInfo') for (const type of unknown) delete reply.data?.[type]
        return reply
      },
      toast: message => void told.push(message),
      alert: message => told.push(message),
      confirm: async () => true,
      report: text => void told.push(String(text)),
      userInfo: { ...demo.user, orgidDesc: '部门' },
    },
    workflowid,
  )!
  await page.load()
  expect([page.status, page.scheduler.unfinished]).toEqual(['ready', []])
  expect(page.sheet.items.some(({ isHidden }) => !isHidden)).toBe(true)
  const unfillable = withColumns(page.sheet.items).filter(item => unknown.includes(item.fieldtype!) && isUnfillable(item))
  expect(
    unfillable.map(({ key }) => key),
    'required, and nothing to choose from',
  ).toEqual([])
  if (page.opened.view) expect(existsSync(`${import.meta.dirname}/${table}/parts/View.vue`), 'its view').toBe(true)
  await fillRequired(page)
  const submitted = await page.submission.submit('同意')
  expect(submitted, told.join('\n')).toBe(true)
  expect(
    backend.db.get('select id from requeststep where requestid = ? and nodeid = ? and submitdate = ?', requestid, currentnode, ''),
  ).toBeUndefined()
})
