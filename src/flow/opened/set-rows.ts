import { reactive, toRaw } from 'vue'
import { changedMeanwhile, Overtaken } from '../ended'
import { wholeRow } from './entries'
import type { Run } from './run'
import type { Sheet } from './sheet'
import type { Values } from '../records'

/**
 * A rule replaces the rows of a table. A row that it hands back, itself or as a whole copy, stays the row it was: it keeps its flags, and
 * watchers see only what changed in it. What the approver did to the table since the rule became due stays done, unless it was done to a
 * row that is replaced: then a button comes to nothing, and of any other rule he is told.
 */
export function setRows(sheet: Sheet, run: Run, say: (message: string) => void, table: string, given: Values[], old?: 'delete') {
  if (!run.alive) return
  const before = sheet.rows(table).map(toRaw)
  const keeps = run.keepsRows(table)
  const blank = sheet.blank(table)
  const columns = Object.keys(blank)
  const free = new Set(before)
  const handedBack = given.map(toRaw).map(values => ({ values, itself: free.delete(values) }))
  const ids = new Set(handedBack.filter(({ itself }) => itself).map(({ values }) => values.id))

  /** The row that these values stand for: by its id or, without one, the one that they are most like. */
  function rowFor(values: Values): Values | undefined {
    const whole = columns.every(key => key in values)
    const likeness = (row: Values) => columns.filter(key => row[key] === values[key]).length
    const candidates = [...free].filter(row => row.id === values.id && (row.id || whole))
    const row = candidates.reduce((best, other) => (likeness(other) > likeness(best) ? other : best), candidates[0]!) as Values | undefined
    return row && (whole || keeps || run.enteredSince(row)) && free.delete(row) ? row : undefined
  }

  const rows = handedBack.flatMap(({ values: given, itself }) => {
    if (itself) return given
    if (run.enteredSince(given, wholeRow)) return []
    const values = sheet.merge(sheet.blank(table), given)
    // The copy of a row beside the row itself is a new one.
    if (ids.has(values.id)) values.id = ''
    ids.add(values.id)
    const row = rowFor(values.id === (given.id ?? '') ? given : { ...given, id: values.id })
    if (row) Object.assign(run.view(reactive(row), table), values)
    return row ?? values
  })
  // Only empty cells of theirs were filled.
  if (keeps) return

  /** He added it, be it only by filling the line of an empty table. */
  const isNew = (row: Values) =>
    run.enteredSince(row, wholeRow) || (!row.id && columns.every(key => row[key] === blank[key] || run.enteredSince(row, key)))
  const touched = [...free].filter(row => run.enteredSince(row))
  // Nobody knows which of the rule's rows stands for one that he has corrected: with both, it would count twice.
  const replaced = given.length ? touched.filter(row => !isNew(row)) : []
  if (replaced.length && run.cause.asked) throw new Overtaken(changedMeanwhile)
  if (replaced.length) say(`${sheet.item(table).label}已重新生成，请核对刚才填写的内容`)
  rows.push(...touched.filter(row => !replaced.includes(row)))

  if (!before.length && !rows.length) return
  if (old) for (const row of before) sheet.discard(table, row)
  sheet.putRows(table, rows)
  run.note(sheet.formData, table)
}
