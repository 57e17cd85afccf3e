import type { Field, Fields, Table } from '../../src/flow/definition/fields'
import { isNumber, isTable, typeOf } from '../../src/flow/definition/items'
import { request } from '../../src/flow/definition/kinds'
import type { Values } from '../sample'
import { idFrom, oneOf } from './chance'
import type { Choices } from './choices'
import type { Person } from './history'
import { sampleOf } from './tables'
import { fitting } from './values'
import { isAmount, split, unitOf } from './values/numbers'
import type { Story } from './values/story'

type Row = Record<string, unknown>
const several = ['addPersonnel', 'multBrowser', 'checkbox']
const requestType = request('').fieldtype

/** Requests of earlier days, for fields that name one. Where none fits: the first, or the second in a matter of money. */
export const earlierRequests = [
  '工作联络单',
  '费用申请',
  '出差申请',
  '采购申请',
  '合同评审',
  '借款申请',
  '立项申请',
  '招待申请',
  '活动申请',
].map(name => ({
  id: idFrom('earlier', name),
  requestname: `${name}-${1000 + (name.codePointAt(0)! % 900)}号`,
  isfinished: 1,
}))

const amountKey = (fields: Fields) => Object.keys(fields).find(key => !isTable(fields[key]!) && isAmount(fields[key] as Field))
/** The first amount of a record, where it is given. */
function givenAmount(fields: Fields, row: Row): number {
  const key = amountKey(fields)
  return key ? Number(row[key] ?? 0) * unitOf(fields[key] as Field) || 0 : 0
}

/** A row whose price or count is given has the amount that follows. */
function priced(columns: Fields, row: Row): Row {
  const keyOf = (label: string) => Object.keys(columns).find(key => columns[key]!.label === label)
  const [price, count, amount] = [keyOf('单价'), keyOf('数量'), amountKey(columns)]
  if (!price || !count || !amount || row[amount] !== undefined || (row[price] ?? row[count]) === undefined) return row
  const full = { [price]: 100, [count]: 10, ...row }
  return { ...full, [amount]: Number(full[price]) * Number(full[count]) }
}

/** The rows of a request by table: what its sample gives, and for the rest what fits its story. */
export function recordOf(
  form: string,
  fields: Fields,
  given: Values,
  story: Story,
  choices: Choices,
  staff: Person[],
): Record<string, Row[]> {
  /** '' leaves a field empty. */
  function fill(owner: string, fields: Fields, given: Row, story: Story): Row {
    const row = { ...given }
    for (const [key, field] of Object.entries(fields)) {
      if (isTable(field) || field.saved === false || key === 'id' || key === 'requestid') continue
      row[key] ??= value(typeOf(field, owner, key), field, story, story.number(owner, key, String(story.row)))
      if (row[key] === '' && isNumber(field)) row[key] = null
    }
    return row
  }
  function value(type: string, field: Field<any>, story: Story, n: number): string | number {
    if (!('named' in field) || field.type === 'tab') return fitting(field, story, n)
    if (field.fixed) return Object.keys(field.fixed)[0]!
    const fits = ({ requestname }: (typeof earlierRequests)[0]) => (field.label + story.title).includes(requestname.slice(0, 2))
    if (type === requestType) return (earlierRequests.findLast(fits) ?? earlierRequests[story.hasAmount ? 1 : 0]!).id
    const picks = several.includes(field.type) ? [0, 1] : [0]
    return [...new Set(picks.map(another => choices.pick(form, field, type, story, n, another)))].join()
  }

  const main: Row = {}
  for (const [key, value] of Object.entries(given.main ?? {})) main[key] = Array.isArray(value) ? oneOf(value, story.seed, key) : value
  const lists = sampleOf(form).choices ?? {}
  for (const [key, field] of Object.entries(fields)) {
    const held = main[key] as string | undefined
    const name = 'named' in field ? lists[key]?.[held ?? Object.keys(lists[key] ?? {})[0]!] : held
    // A date is no name, whatever its label speaks of (入公司时间).
    if (name && field.type !== 'time') story.settle(field.label, String(name))
  }

  const tables = Object.entries(fields)
    .filter((entry): entry is [string, Table] => isTable(entry[1]) && entry[1].saved !== false)
    .map(([table, { columns }]) => {
      const rows: Row[] =
        given.tables?.[table]?.map(row => priced(columns, row)) ?? Array.from({ length: 2 + (story.number(table) % 2) }, () => ({}))
      const amounts = rows.map(row => givenAmount(columns, row))
      return { table, columns, rows, amounts, sum: amounts.reduce((sum, amount) => sum + amount, 0) }
    })
  const usual = story.topic.step * (1 + (story.number('amount') % 40))
  const byRows = tables.find(({ sum }) => sum)
  story.amount = givenAmount(fields, main) || (byRows ? byRows.sum + (byRows.amounts.includes(0) ? usual : 0) : usual)
  story.hasAmount = !!amountKey(fields)
  /** Rows without a given amount share what the others leave. */
  const sharesOf = ({ amounts, sum }: (typeof tables)[0]) => {
    const parts = split(Math.max(story.amount - sum, 0), amounts.filter(amount => !amount).length)
    return amounts.map(amount => amount || parts.shift()!)
  }
  story.shares = tables[0] ? sharesOf(tables[0]) : []

  const record = { [form]: [fill(form, fields, main, story)] }
  for (const one of tables) {
    const { table, columns, rows } = one
    const shares = sharesOf(one)
    const first = story.number(table, 'people')
    const personOf = (n: number) => staff[(first + n) % staff.length]!
    record[table] = rows.map((row, n) => fill(table, columns, row, story.ofRow(n, shares[n]!, personOf(n), !!amountKey(columns))))
  }
  return record
}
