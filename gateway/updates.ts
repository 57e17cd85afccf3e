import { Refusal } from './call'
import { type Database, name } from './database'
import type { Statement } from './lookup'
import type { Step } from './workflow'

/** An update or a booking as a call asks for it. */
interface Update extends Statement<string, unknown> {
  queryName: string
  values: (string | number | null)[]
}

/** An update has met no row. */
export class NoRow extends Refusal {
  constructor() {
    super('要修改的数据已不存在')
  }
}

const add = (db: Database, table: string, column: string, row: number, amount: number) =>
  db.run(`update ${name(table)} set ${name(column)} = round(coalesce(${name(column)}, 0) + ?, 4) where rowid = ?`, amount, row)

/** Notes the very rows: the same `where` may find others by the time the amount is taken back, as in a new year. */
function book(db: Database, requestid: string, { queryName, text, values, books }: Update) {
  const { table, column, sign } = books!
  const amount = sign * Number(books!.amount)
  if (!Number.isFinite(amount)) throw new Refusal('查询参数不正确')
  const rows = db.all(text, ...values)
  for (const { rowid } of rows) {
    add(db, table, column, rowid, amount)
    db.run('insert into requestbooking values (?, ?, ?, ?, ?, ?)', requestid, queryName, table, column, rowid, amount)
  }
  return rows.length > 0
}

/** Takes back what a request has booked under these names. */
export function takeBack(db: Database, requestid: string, queryNames: string[]) {
  const booked = 'from requestbooking where requestid = ? and queryname = ?'
  for (const queryName of queryNames) {
    for (const { tablename, columnname, target, amount } of db.all(`select * ${booked}`, requestid, queryName))
      add(db, tablename, columnname, target, -amount)
    db.run(`delete ${booked}`, requestid, queryName)
  }
}

/** Whether the step's last call of an update had the same values; notes them for the next. */
function isRepeat(db: Database, step: Step, queryName: string, call: Update[]) {
  const asked = JSON.stringify(call.filter(update => update.queryName === queryName).map(({ values }) => values))
  const last = db.get('select asked from requestupdate where stepid = ? and queryname = ?', step.id, queryName)
  db.insert('requestupdate', [{ stepid: step.id, queryname: queryName, asked }], 'or replace')
  return last?.asked === asked
}

/** Carries out the updates of one call, within the caller's transaction. */
export function carryOut(db: Database, step: Step, call: Update[]) {
  const once = new Set(call.filter(({ manner }) => manner === 'once').map(({ queryName }) => queryName))
  const repeats = [...once].filter(queryName => isRepeat(db, step, queryName, call))
  for (const update of call) {
    if (repeats.includes(update.queryName)) continue
    const metRow = update.books ? book(db, step.requestid, update) : db.run(update.text, ...update.values) > 0
    if (!metRow && update.manner !== 'ifAny') throw new NoRow()
  }
}
