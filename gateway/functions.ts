import { today } from '../src/utils/dates'
import type { Database } from './database'

const day = (date: string) => new Date(`${date.slice(0, 10)}T00:00`)
const isWorkday = (date: Date) => date.getDay() % 6 !== 0

/** The day after which so many working days have passed, the first day among them. */
function workday(from: string, count: number): string {
  const date = day(from)
  for (let passed = Number(isWorkday(date)); passed < count; passed += Number(isWorkday(date))) date.setDate(date.getDate() + 1)
  return today(date)
}

/** The units from the very top down to this one. */
export const unitPath = (db: Database, id: string) =>
  db.all<{ id: string; name: string }>(
    `with recursive up (id, name, pid, height) as (
       select id, objname, pid, 0 from orgunit where id = ?
       union all select o.id, o.objname, o.pid, height + 1 from orgunit o join up on o.id = up.pid
     ) select id, name from up order by height desc`,
    id,
  )

/** The database functions of the workflow system that look-ups call. SQLite counts their parameters: none may be left out. */
export function addFunctions(db: Database) {
  const text = (statement: string, ...values: string[]) => String(Object.values(db.get(statement, ...values) ?? {})[0] ?? '')
  const each = (ids: unknown, statement: string, ...values: string[]) =>
    String(ids ?? '')
      .split(',')
      .map(id => text(statement, id, ...values))
      .filter(Boolean)
      .join()
  const optionNames = (ids: unknown) => each(ids, 'select objname from selectitem where id = ?')
  const superiorLevel = (person: string) => {
    const unit = db.get('select o.pid, o.manager from humres h join orgunit o on o.id = h.orgid where h.id = ?', person)
    const above = unit?.manager === person ? text('select manager from orgunit where id = ?', unit.pid) : unit?.manager
    return db.get<{ seclevel: number }>('select seclevel from humres where id = ?', above ?? '')?.seclevel ?? null
  }

  const functions: Record<string, (...values: any[]) => string | number | null> = {
    getbrowservalue: (type: string, ids: string) => each(ids, 'select objname from browseitem where id = ? and typeid = ?', type),
    getcheckboxvalue: optionNames,
    get_select_objname: optionNames,
    get_humres_name: (ids: string) => each(ids, 'select objname from humres where id = ?'),
    gethigherlevel: superiorLevel,
    gethigherlevelm: superiorLevel,
    get_gethigherlevelm2: superiorLevel,
    get_all_orgpath: (unit: string) =>
      unitPath(db, unit)
        .map(({ name }) => name)
        .join('/'),
    // Its callers compare it with ids, whatever its name says.
    get_orgname_forlevel2(unit: string, level: number) {
      const path = unitPath(db, unit)
      return (path[Number(level)] ?? path.at(-1))?.id ?? ''
    },
    f_getworkday: (date: string) => Number(isWorkday(day(date))),
    f_getworkday_endworkday: (from: string, count: number, _start: string, _kind: string) => workday(from, Number(count)),
  }
  for (const [name, work] of Object.entries(functions)) db.function(name, work)
}
