import { copy, type Difference, type Tables, type Values, withId } from '../records'
import { type ChangeSet, valuesOf } from './changes'

/** Some servers leave empty columns out. */
const textOf = (value: unknown) => (typeof value === 'object' && value ? JSON.stringify(value) : String((value as string) ?? ''))
/** Rows without an id are known by their place. */
const byId = (rows: Values[] = []) => new Map(rows.map((row, at) => [String(row.id ?? at), row]))

export function differences(earlier: Tables, later: Tables): Difference[] {
  return Object.keys({ ...earlier, ...later }).flatMap(table => {
    const [old, fresh] = [byId(earlier[table]), byId(later[table])]
    return [...new Set([...fresh.keys(), ...old.keys()])].flatMap((id): Difference[] => {
      const [before, now] = [old.get(id), fresh.get(id)]
      const row = { table, id, before, now }
      if (!before || !now) return [row]
      return Object.keys({ ...before, ...now }).flatMap(key => (textOf(before[key]) === textOf(now[key]) ? [] : { ...row, key }))
    })
  })
}

/** A reading once these sets were carried out. Added rows are left out, since only the server knows their ids. */
export function carriedOut(tables: Tables, sets: ChangeSet[]): Tables {
  const now = copy(tables)
  for (const set of sets.filter(({ operatetype }) => operatetype !== 'A')) {
    const { tablename, operatetype } = set
    const values = valuesOf(set)
    const row = withId(now[tablename], values.id)
    if (row && operatetype === 'M') Object.assign(row, values)
    else if (row) now[tablename] = now[tablename]!.filter(other => other !== row)
  }
  return now
}
