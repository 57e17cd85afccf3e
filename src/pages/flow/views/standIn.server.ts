import type { Backend, Reply } from '@gateway/direct'
import { forms } from '@gateway/forms'
import { FormPage } from '@/flow/opened/form-page'
import type { Fields, FieldType } from '@/flow/definition/fields'
import { type Item, isNumber, isTable, offeredBy, type Option } from '@/flow/definition/items'
import { columnsOf, mapValues, type Values } from '@/flow/records'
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

/** Computers store 0 for a number that nobody has worked out yet, and a blank line for a table without rows. */
export function storeAsComputersDo({ db }: Backend) {
  const isStored = (table: string) => !!db.get('select 1 from pragma_table_info(?)', table)
  const fillNumbers = (table: string, fields: Fields, entered: Set<string>, path = '') => {
    const numbers = Object.entries(fields).filter(([key, field]) => isNumber(field) && field.saved !== false && !entered.has(path + key))
    const zeros = numbers.map(([key]) => `"${key}" = coalesce(nullif("${key}", ''), 0)`)
    if (zeros.length) db.run(`update "${table}" set ${zeros.join()}`)
  }
  db.together(() => {
    for (const form of forms.values()) {
      const { table, fields } = form
      const entered = new Set(form.layoutids.flatMap(id => [...form.enteredWith(id)]))
      fillNumbers(table, fields, entered)
      for (const [key, field] of Object.entries(fields as Fields)) {
        if (!isTable(field) || field.saved === false || !isStored(key)) continue
        db.run(`insert into "${key}" (id, requestid) select 'blank ' || requestid, requestid from "${table}"`)
        fillNumbers(key, field.columns, entered, `${key}.`)
      }
    }
  })
}

/**
 * A request as a server may send it. None promises the order in which the rows were entered, so a rule must not go by it: here the last comes
 * first. Amounts have the four decimals of their columns, and filled lines a column that the form does not know.
 */
function asSent(tables: Record<string, Values[]>, main: string, fields: Fields) {
  const sent = (table: string) => (row: Values) => {
    const columns = table === main ? fields : columnsOf(fields, table)
    const isFilled = table !== main && !String(row.id).startsWith('blank')
    const values = mapValues(row, (value, key) =>
      columns[key]?.type === 'number' && /^-?\d+(\.\d{1,3})?$/.test(String(value)) ? Number(value).toFixed(4) : value,
    )
    return { ...values, ...(isFilled && { lineno: '7' }) }
  }
  return Object.fromEntries(Object.entries(tables).map(([table, rows]) => [table, rows.toReversed().map(sent(table))]))
}

/** Opens the sample request of a layout for `demo`. Each call goes `through`, which may answer in the stand-in's place. */
export async function openSample(
  backend: Backend,
  { table, layoutid }: (typeof layouts)[number],
  through: (endpoint: string, call: () => Promise<Reply>, body: Values) => Promise<Reply>,
  beforeLoading?: (page: FormPage) => unknown,
) {
  const demo = backend.as('demo')
  const { requestid, currentnode, workflowid } = backend.sample(table, layoutid)
  const { fields } = forms.get(table)!
  const told: string[] = []
  const faults: string[] = []
  const around = {
    async request(endpoint: string, body: Values) {
      const reply = await through(endpoint, () => demo.call(endpoint, body), body)
      if (reply.code !== 200) told.push(`${endpoint} ${body.queryName ?? ''}: ${reply.msg}`)
      return endpoint === 'getBusinessInfo' && reply.data ? { ...reply, data: asSent(reply.data, table, fields) } : reply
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

type Entry = (item: Item, around: FormPage['around'], before: string) => string | Option | undefined
const sentence = () => '已核对，情况属实，同意办理。'
const one = () => '1'
const moment: Entry = ({ fieldtype }) => (fieldtype === 'Time' ? '09:00' : today() + (fieldtype === 'DateTime' ? ' 09:00' : ''))
const option: Entry = (item, _, before) => offeredBy(item).find(({ id }) => id !== before) ?? offeredBy(item)[0]
const unit: Entry = (_, { userInfo }) => ({ id: userInfo.orgid, objname: '部门' })
const colleague: Entry = (_, { userInfo }) => userInfo
const file = () => 'attachment'
const nothing = () => undefined

/** What an approver enters into a field of each kind. */
const entries: Record<FieldType, Entry> = {
  text: sentence,
  textarea: sentence,
  html: sentence,
  password: sentence,
  tel: one,
  number: one,
  Integer: one,
  digit: one,
  time: moment,
  date: moment,
  selector: option,
  select: option,
  checkbox: option,
  singleRadio: option,
  tab: (_item, _around, before) => (before === '1' ? { id: '0', objname: '否' } : { id: '1', objname: '是' }),
  browser: unit,
  multBrowser: unit,
  addOrganizationBrowser: unit,
  addSingleOrganizationBrowser: unit,
  addPersonnel: colleague,
  addSinglePersonnel: colleague,
  uploadFile: file,
  upload: file,
  singleRow: nothing,
  button: nothing,
}

function entered(item: Item, around: FormPage['around'], before: string): Values {
  const { key, type } = item
  const entry = entries[type as FieldType](item, around, before)
  if (typeof entry === 'object') return { [key]: entry.id, [`${key}_name`]: entry.objname }
  return entry ? { [key]: entry } : {}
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
