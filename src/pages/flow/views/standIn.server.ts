import type { Backend, Reply } from '@gateway/direct'
import { forms } from '@gateway/forms'
import { FormPage } from '@/flow/opened/form-page'
import { type Item, isChoice, offeredBy } from '@/flow/definition/items'
import type { Values } from '@/flow/records'
import { faultOf } from '@/flow/sending/validate'
import { today } from '@/utils/dates'

/* What the tests over all layouts share. A new form takes part by itself. */
export const layouts = [...forms.values()].flatMap(form => form.layoutids.map(layoutid => ({ table: form.table, layoutid })))

/** Those that have rules. */
export const withRules = layouts.filter(({ table, layoutid }) => {
  const { rules, defaults } = forms.get(table)!.open(layoutid)!
  return [...Object.values(rules), defaults].some(some => Object.keys(some).length)
})

/** Does the work and leaves the stand-in as it was. */
export async function undone<X>({ db }: Backend, work: () => Promise<X>): Promise<X> {
  db.define('savepoint trial')
  try {
    return await work()
  } finally {
    db.define('rollback to trial; release trial')
  }
}

/** No server promises the order in which the rows were entered, so a rule must not go by it: here the last comes first. */
const inOtherOrder = (tables: Record<string, Values[]>) =>
  Object.fromEntries(Object.entries(tables).map(([table, rows]) => [table, rows.toReversed()]))

/** Opens the sample request of a layout for `demo`. Each call goes `through`, which may answer in the stand-in's place. */
export async function openSample(
  backend: Backend,
  { table, layoutid }: (typeof layouts)[number],
  through: (endpoint: string, call: () => Promise<Reply>, body: Values) => Promise<Reply>,
  beforeLoading?: (page: FormPage) => unknown,
) {
  const demo = backend.as('demo')
  const { requestid, currentnode, workflowid } = backend.sample(table, layoutid)
  const told: string[] = []
  const faults: string[] = []
  const around = {
    async request(endpoint: string, body: Values) {
      const reply = await through(endpoint, () => demo.call(endpoint, body), body)
      if (reply.code !== 200) told.push(`${endpoint} ${body.queryName ?? ''}: ${reply.msg}`)
      return endpoint === 'getBusinessInfo' && reply.data ? { ...reply, data: inOtherOrder(reply.data) } : reply
    },
    toast: (message: string) => void told.push(message),
    alert: (message: string) => told.push(message),
    confirm: async () => true,
    report: (text: unknown) => void faults.push(String(text)),
    userInfo: { ...demo.user, orgidDesc: '部门' },
  }
  const page = FormPage.open(forms.get(table)!, layoutid, requestid, currentnode, around, workflowid)!
  beforeLoading?.(page)
  await page.load()
  return { page, told, faults }
}

/** What an approver would enter into a field. */
function entered(item: Item, { userInfo }: FormPage['around'], before: string): Values {
  const { key, type } = item
  const named = (value = '', name = '') => ({ [key]: value, [`${key}_name`]: name })
  if (isChoice(item)) {
    const list = offeredBy(item)
    const option = list.find(({ id }) => id !== before) ?? list[0]
    return option ? named(option.id, option.objname) : {}
  }
  if (type.includes('Personnel')) return named(userInfo.id, userInfo.objname)
  if (item.htmltype === '6') return named(userInfo.orgid, '部门')
  if (type === 'uploadFile') return { [key]: 'attachment' }
  if (type === 'time') return { [key]: item.fieldtype === 'Time' ? '09:00' : today() + (item.fieldtype === 'DateTime' ? ' 09:00' : '') }
  return { [key]: ['number', 'Integer'].includes(type) ? '1' : '已核对，情况属实，同意办理。' }
}

/** Enters something into each open field and cell that is `wanted`. */
export function enter(page: FormPage, wanted: (item: Item, record: Values) => unknown) {
  const { sheet, around } = page
  const write = (item: Item, record: Values) => {
    if (item.isHidden || item.disabled || item.type === 'table' || !wanted(item, record)) return
    Object.assign(record, entered(item, around, record[item.key]))
  }
  return page.change(data => {
    for (const item of sheet.items) {
      write(item, data)
      if (item.type === 'table' && !item.isHidden)
        for (const row of data[item.key]) for (const cell of sheet.cells(item.key, row)) write(cell, row)
    }
  })
}

/** Fills what is required and `can` be filled, also what becomes so by that. */
export async function fillRequired(page: FormPage, can: (item: Item) => boolean = () => true) {
  for (let turn = 0; turn < 5; turn++) {
    const before = JSON.stringify(page.sheet.formData)
    await enter(page, (item, record) => item.required && can(item) && faultOf(item, record[item.key]))
    if (JSON.stringify(page.sheet.formData) === before) return
  }
}
