import { type Field, yesNoLists } from '../../src/flow/fields'
import { isChoice } from '../../src/flow/items'
import { centre, department, people, person, post, request } from '../../src/flow/kinds'
import type { Database } from '../database'
import { idFrom, numberFrom } from './chance'
import { optionsFor, recordsFor } from './words'

/** Where the ids of a browse type stand; every other type has records of its own. */
const sources: [Field, table: string, name: string][] = [
  [person(''), 'humres', 'objname'],
  [people(''), 'humres', 'objname'],
  [department(''), 'orgunit', 'objname'],
  [centre(''), 'orgunit', 'objname'],
  [post(''), 'stationinfo', 'objname'],
  [request(''), 'requestbase', 'requestname'],
]

export const choiceTables = `
  create table selectitem (
    id text, objname text default '', typeid text default '', objdesc text default '', pid text default '', dsporder text default '',
    isdelete numeric default 0, primary key (typeid, id)
  );
  create index selectitem_id on selectitem (id);
  create table browserecord (typeid text, id text, objname text, primary key (typeid, id));
  create view browseitem as select typeid, id, objname from browserecord
  ${sources.map(([{ fieldtype }, table, name]) => `union all select '${fieldtype}', id, ${name} from ${table}`).join('\n')};
`

/** What option and record fields offer. */
export class Choices {
  private readonly lists = new Map<string, string[]>()
  private readonly given = new Set<string>()

  constructor(private readonly db: Database) {
    for (const { type, yes, no } of Object.values(yesNoLists)) this.add(type, 'selectitem', { [yes]: '是', [no]: '否' })
  }

  private add(typeid: string, table: string, names: Record<string, string>) {
    const rows = Object.entries(names).map(([id, objname], n) => ({
      typeid,
      id,
      objname,
      ...(table === 'selectitem' && { dsporder: String(n + 1).padStart(2, '0'), objdesc: String(1000 * (n + 1)) }),
    }))
    this.db.insert(table, rows, 'or ignore')
  }

  /** A list whose ids matter to a form: the name of each id. */
  give(field: Field<any>, typeid: string, names: Record<string, string>) {
    const known = this.lists.get(typeid) ?? []
    this.add(typeid, isChoice(field) ? 'selectitem' : 'browserecord', names)
    this.lists.set(typeid, [...known, ...Object.keys(names)])
    this.given.add(typeid)
  }

  /** The ids that a field offers; a list that nobody gave is made from the field's label. */
  private of(field: Field<any>, typeid: string): string[] {
    const table = isChoice(field) ? 'selectitem' : 'browseitem'
    const stored = () => this.db.all<{ id: string }>(`select id from ${table} where typeid = ? limit 300`, typeid).map(({ id }) => id)
    let ids = this.lists.get(typeid) ?? stored()
    if (!ids.length) {
      const names = (table === 'selectitem' ? optionsFor : recordsFor)(field.label)
      this.add(typeid, table === 'selectitem' ? table : 'browserecord', Object.fromEntries(names.map(name => [idFrom(typeid, name), name])))
      ids = stored()
    }
    this.lists.set(typeid, ids)
    return ids
  }

  /** A value of the field: the first of a given list, any of the others. */
  pick(field: Field<any>, typeid: string, seed: string): string {
    const ids = this.of(field, typeid)
    return ids[this.given.has(typeid) ? 0 : numberFrom(seed) % ids.length] ?? ''
  }
}
