import type { Columns, Field, Fields, Table } from './fields'
import { isTable, type Item } from './items'
import * as field from './kinds'
import type { Values } from '../records'

/*
 * Of many tables we know only some columns, or none. Their forms are outlines: they show what the record turns out to hold,
 * and never an empty field under a label that we merely expected.
 */

const unconfirmed = (columns: Columns) =>
  Object.fromEntries(
    Object.entries(columns).map(([key, column]) => [key, column.saved === false ? column : { assumed: 'extra', ...column }]),
  )
/** Where nobody has confirmed a table, nobody has confirmed its columns either. */
const marked = <F extends Fields>(fields: F, as: Field['assumed']) =>
  Object.fromEntries(
    Object.entries(fields).map(([key, field]) => [
      key,
      { ...field, assumed: as, ...(isTable(field) && { columns: unconfirmed(field.columns) }) },
    ]),
  ) as F

/** Fields, tables or columns whose names nobody has confirmed: they show only where the record holds them. */
export const assumed = <const F extends Fields>(fields: F) => marked(fields, 'extra')

/**
 * Such fields without which nobody can decide, or such columns without which nobody knows what a table's rows are about: an outline
 * that has none of them is left to the computer.
 */
export const decisive = <const F extends Fields>(fields: F) => marked(fields, 'deciding')

type Usual = [field: Field, ...spellings: string[]]
/** The columns that most of the company's tables have, each in its recurring spellings. */
const head: Usual[] = [
  [field.text('单号'), 'flowno', 'sqdh', 'sqbh', 'applyno', 'lcbh', 'bh', 'bianhao'],
  [field.text('标题'), 'title', 'biaoti', 'bt'],
  [field.person('申请人'), 'applier', 'reqman', 'sqr', 'applyman', 'appman', 'applicant'],
  [field.department('申请部门'), 'applydept', 'reqdept', 'sqbm', 'appdept', 'applydep', 'department', 'dept'],
  [field.date('申请日期'), 'applydate', 'reqdate', 'appdate', 'sqrq', 'sqsj'],
]
const tail: Usual[] = [
  [field.longText('事由'), 'reason', 'applyreason', 'appreason', 'sqyy'],
  [field.longText('备注'), 'remark', 'remarks', 'memo', 'bz'],
  [field.files('附件'), 'attach', 'fujian', 'attch', 'fj', 'attachment', 'fj1', 'addition'],
]
/** Number, title, applicant, department or date, under whatever name: nobody can decide by these alone. */
export const isHead = ({ label }: Item) => head.some(([usual]) => usual.label === label)
const isUsual = ({ assumed }: Field<any> | Table) => assumed === 'usual'

/** The given fields and those that a decision needs, between the usual columns that they don't name themselves. */
export function outlineOf(given: Fields, deciding: Fields): Fields {
  const own = { ...marked(deciding, 'deciding'), ...given }
  const keys = Object.keys(own)
  const place = (usuals: Usual[]): Fields =>
    Object.fromEntries(
      usuals.map(([field, ...spellings]) => {
        const key = keys.find(key => spellings.includes(key) || own[key]!.label === field.label)
        return key ? [key, own[key]!] : [spellings[0], { ...field, assumed: 'usual', spellings }]
      }),
    )
  return { ...place(head), ...own, ...place(tail) }
}

/** What a layout shows by name, between the usual columns. */
export function withUsual(fields: Fields, show: readonly string[]): string[] {
  const usual = (usuals: Usual[]) => usuals.map(([, key]) => key!).filter(key => fields[key] && isUsual(fields[key]))
  return [...usual(head), ...show, ...usual(tail)]
}

/** The record with its usual columns under the names that the form has for them. */
export function respelled(fields: Fields, main: Values): Values {
  const record = { ...main }
  for (const [key, field] of Object.entries(fields)) {
    const held = ('spellings' in field && field.spellings?.filter(spelling => spelling in main)) || []
    const found = held.find(spelling => main[spelling]) ?? held[0]
    if (!found) continue
    record[key] = main[found]
    if ('named' in field) record[`${key}_name`] = main[`${found}_name`]
  }
  return record
}

/** A table that holds rows, but none of the columns that it was to show. It keeps its place, and says so. */
export const lacksColumns = ({ subItemsList: columns = [] }: Item) =>
  columns.some(({ absent }) => absent === 'missed') && columns.every(({ isHidden }) => isHidden)

/** Takes the assumed fields that the record lacks out of sight, for good. */
export function leaveOutAbsent(items: Item[], fields: Fields, record: Values, tables: Record<string, Values[]>) {
  for (const item of items) {
    const field = fields[item.key]
    if (!field) continue
    let absent = !!field.assumed && !(item.key in record)
    if (isTable(field)) {
      const [row] = tables[item.key] ?? []
      const columns = item.subItemsList!
      if (row) leaveOutAbsent(columns, field.columns, row, {})
      if (lacksColumns(item)) item.disabled = true
      absent = row ? !lacksColumns(item) && columns.every(({ key, absent }) => absent || !field.columns[key]) : !!field.assumed
    }
    if (absent) Object.assign(item, { absent: item.isHidden ? 'hidden' : 'missed', isHidden: true })
  }
}

export const useComputer = '手机上无法显示本流程的主要内容，请登录电脑端办理'
