import { type ChangeSet } from '../../src/flow/sending/changes'
import { columnsOf } from '../../src/flow/records'
import type { Field, Fields } from '../../src/flow/definition/fields'
import type { Opened } from '../../src/flow/definition/form'
import { isChoice, isNumber, isTable, typeOf } from '../../src/flow/definition/items'
import { type Endpoints, Refusal } from '../call'
import { newId } from '../accounts/cipher'
import { type Database, name, type Record_ } from '../database'
import { forms } from '../forms'
import { checkReader, nodeOf, waitingStep } from '../workflow'

type Value = string | number | null

function openLayout(db: Database, requestid: string, layoutid: string): Opened {
  const request = db.get('select maintable from requestbase where id = ?', requestid)
  const opened = forms.get(request?.maintable)?.open(layoutid)
  if (!opened) throw new Refusal('该流程没有对应的手机表单')
  return opened
}
/** The fields of each table that a layout's form keeps. */
function tablesOf({ fields, mainJson }: Opened): Map<string, Fields> {
  const subtables = mainJson.subtable.map(key => [key, columnsOf(fields, key)] as const)
  return new Map([[mainJson.maintable, fields], ...subtables])
}

/** Reads a table's rows of a request, with the texts that the phone shows in place of ids. */
function readRows(db: Database, requestid: string, table: string, fields: Fields): Record_[] {
  const known = new Map<string, string>()
  const textOf = (field: Field<any>, key: string, ids: string): string => {
    if (field.type === 'tab') return ids === '1' ? '是' : '否'
    if (field.fixed) return ids.replace(/[^,]+/g, id => field.fixed![id] ?? '')
    const type = typeOf(field, table, key)
    const found = known.get(type + ids)
    if (found !== undefined) return found
    // The readable ids of samples can stand in several lists: the field's own comes first.
    const option = (id: string) => db.get('select objname from selectitem where id = ? order by typeid = ? desc', id, type)?.objname ?? []
    const text = isChoice(field) ? ids.split(',').flatMap(option).join() : db.get('select getbrowservalue(?, ?) as text', type, ids)!.text
    known.set(type + ids, text)
    return text
  }
  const named = Object.entries(fields).filter((entry): entry is [string, Field<any>] => 'named' in entry[1])
  return db.all(`select * from ${name(table)} where requestid = ? order by rowid`, requestid).map(row => {
    for (const key in row) row[key] ??= ''
    // The tables spell all columns in lower case; some fields don't.
    for (const key in fields) if (key.toLowerCase() in row) row[key] ??= row[key.toLowerCase()]
    for (const [key, field] of named) row[`${key}_name`] = row[key] ? textOf(field, key, String(row[key])) : ''
    return row
  })
}

/**
 * The values that a change set writes; only what its table's form keeps. Each column holds its value under its own name, beside `fieldtype`
 * and `setnull`.
 */
function valuesOf({ tablename, columns }: ChangeSet, fields: Fields): Record<string, Value> {
  const values: Record<string, Value> = {}
  for (const column of columns) {
    const [key, value] = Object.entries(column).find(([key]) => key !== 'fieldtype' && key !== 'setnull') ?? ['']
    if (key === 'id' || key === 'requestid') continue
    const field = Object.hasOwn(fields, key) ? fields[key] : undefined
    if (!field || isTable(field) || field.saved === false) throw new Refusal(`表单没有字段 ${tablename}.${key}`)
    const text = String(value ?? '')
    const numeric = isNumber(field)
    if (typeof value === 'object' ? value : numeric && text && !Number.isFinite(Number(text)))
      throw new Refusal(`${field.label}的数据格式不正确`)
    values[key] = numeric && !text ? null : text
  }
  return values
}
const idOf = ({ columns }: ChangeSet) => String(columns.find(column => 'id' in column)?.id ?? '')

function write(db: Database, requestid: string, set: ChangeSet, fields: Fields) {
  const { tablename, operatetype } = set
  const id = idOf(set)
  if (operatetype === 'D') return db.run(`delete from ${name(tablename)} where id = ? and requestid = ?`, id, requestid)
  const values = valuesOf(set, fields)
  if (operatetype === 'A') return db.insert(tablename, [{ id: newId(), requestid, ...values }])
  const keys = Object.keys(values)
  // Naming the id changes nothing; it tells whether the row is there.
  const written = ['id', ...keys].map(key => `${name(key)} = ?`).join()
  const changed = db.run(
    `update ${name(tablename)} set ${written} where id = ? and requestid = ?`,
    id,
    ...Object.values(values),
    id,
    requestid,
  )
  if (!changed) throw new Refusal('要修改的数据已不存在，请返回后重新打开')
}

export const flowForm: Endpoints = {
  getBusinessInfo: ({ requestid, layoutid }, { db, user }) => {
    checkReader(db, requestid, user.id)
    const tables = tablesOf(openLayout(db, requestid, layoutid))
    return Object.fromEntries([...tables].map(([table, fields]) => [table, readRows(db, requestid, table, fields)]))
  },

  /** All change sets or none, from whoever handles the request at the node of this layout. */
  saveLayoutBusinessInfo: ({ requestid, layoutid, changedata }, { db, user }) => {
    const step = waitingStep(db, requestid, user.id)
    if (!step || nodeOf(db, step.nodeid)?.layoutid !== layoutid) throw new Refusal('该流程已不在您的待办中，不能保存')
    const opened = openLayout(db, requestid, layoutid)
    const tables = tablesOf(opened)
    db.together(() => {
      for (const set of changedata as ChangeSet[]) {
        const fields = tables.get(set.tablename)
        const main = set.tablename === opened.mainJson.maintable
        if (!fields || !['M', ...(main ? [] : ['A', 'D'])].includes(set.operatetype)) throw new Refusal(`表单不能修改 ${set.tablename}`)
        write(db, requestid, set, fields)
      }
    })
  },
}
