import { reactive } from 'vue'
import { type ChangeSet, valuesOf } from './changes'
import type { FormPage } from '../opened/form-page'
import { alike, columnsOf, copy, type Difference, fieldOf, savedKeys, type Tables, type Values, withId } from '../records'
import { differences } from './readings'

/** What became of a save. */
export type Answer = 'saved' | 'refused' | 'none'

/** A row that a save sent as a new one. */
interface Added {
  table: string
  values: Values
  /** The row of the form that it stands for. */
  row?: Values
  /** Without an answer, its save may be carried out at any time. */
  answer: Answer
  /** The server did not hold it when it was last read. */
  missed?: boolean
}

/** What was saved from here since the request came to the approver: it tells his own changes from those of others. */
export class Saves {
  /** One got no answer; it may still be carried out. */
  unanswered = false
  /** The rows of the form for which change sets stand. */
  readonly rowOf = new WeakMap<ChangeSet, Values>()
  /** Every value that was sent and may yet turn up, by `table id column`. */
  private readonly sent = new Map<string, string[]>()
  /** The values that were replaced on the server, by `table id`. */
  private readonly replaced = new Map<string, Values>()
  private added: Added[] = []
  /** Ids of the rows that were added, and of those that were to be deleted. */
  private readonly ours = new Set<string>()
  private readonly deleted = new Set<string>()

  constructor(private readonly page: FormPage) {}

  remember(sets: ChangeSet[], answer: Answer) {
    this.unanswered ||= answer === 'none'
    for (const set of sets) {
      const { id, ...values } = valuesOf(set)
      const { tablename: table, operatetype } = set
      if (operatetype === 'A') this.added.unshift({ table, values, row: this.rowOf.get(set), answer })
      else if (operatetype === 'D') this.deleted.add(`${table} ${id}`)
      else this.noteSent(table, id, values)
    }
  }
  private noteSent(table: string, id: string, values: Values) {
    for (const key in values) {
      const place = `${table} ${id} ${key}`
      this.sent.set(place, [...(this.sent.get(place) ?? []), values[key]])
    }
  }

  /** The server was read: values that were answered don't turn up any more. */
  settle() {
    if (!this.unanswered) this.sent.clear()
  }

  /** All that stands on the server is the request's own by now. What got no answer may still arrive. */
  giveAway() {
    for (const own of [this.replaced, this.ours, this.deleted]) own.clear()
    this.added = this.added.filter(({ answer }) => answer === 'none')
  }

  /** Rows were stored whose ids nobody here knows yet. */
  get expectRows(): boolean {
    return this.added.some(({ answer }) => answer === 'saved')
  }

  hasAdded(table: string, id: string): boolean {
    return this.ours.has(`${table} ${id}`)
  }
  hasDeleted(table: string, id: string): boolean {
    return this.deleted.has(`${table} ${id}`)
  }
  /** The columns of a row that hold a value from here. */
  columnsIn(table: string, id: string): string[] {
    return Object.keys(this.replaced.get(`${table} ${id}`) ?? {})
  }
  hasSent(table: string, row: Values, key: string): boolean {
    return !!this.sent.get(`${table} ${row.id} ${key}`)?.some(value => alike(value, row[key]))
  }
  /** Whether a difference between two readings came from here. */
  haveMade({ table, id, key, now }: Difference): boolean {
    if (key) return this.hasSent(table, now!, fieldOf(key))
    return now ? this.hasAdded(table, id) : this.hasDeleted(table, id)
  }

  /** A reading as it would be without them. `base` is the same of the reading before, from which it differs by these changes. */
  takeOut(reply: Tables, base: Tables, changes: Difference[]): Tables {
    for (const change of changes) {
      const { table, id, key, before } = change
      if (!key) continue
      const { [key]: _, ...others } = this.replaced.get(`${table} ${id}`) ?? {}
      const saved = { [key]: before![key], ...this.replaced.get(`${table} ${id}`) }
      this.replaced.set(`${table} ${id}`, this.haveMade(change) ? saved : others)
    }
    const rowsOf = (table: string) => {
      const theirs = (reply[table] ?? []).filter(({ id }) => !this.hasAdded(table, id))
      const rows = theirs.map(row => ({ ...row, ...this.replaced.get(`${table} ${row.id}`) }))
      for (const [at, row] of (base[table] ?? []).entries())
        if (this.hasDeleted(table, row.id) && !withId(rows, row.id)) rows.splice(at, 0, row)
      return rows
    }
    return Object.fromEntries(Object.keys({ ...base, ...reply }).map(table => [table, rowsOf(table)]))
  }

  /** Tells the rows that were added by their values, and gives them the server's ids. Gives what it `held` with what is known of them by now. */
  findAdded(held: Tables, reply: Tables): Tables {
    const { page, ours } = this
    const { sheet } = page
    const fresh = differences(held, reply).filter(({ before }) => !before)
    const found = new Map<Added, string>()
    const keysOf = ({ table, values }: Added) => {
      const columns = columnsOf(sheet.fields, table)
      return savedKeys(columns, values).filter(key => key !== 'requestid' && (key in columns || !sheet.tables.includes(table)))
    }
    const alikeIn = (added: Added, { now }: Difference) => keysOf(added).filter(key => alike(now![key], added.values[key]))
    const take = (added: Added, isOurs: (keys: string[]) => boolean) => {
      const rows = fresh.filter(({ table }) => table === added.table)
      const row = rows.toSorted((a, b) => alikeIn(added, b).length - alikeIn(added, a).length).find(row => isOurs(alikeIn(added, row)))
      if (row) found.set(added, fresh.splice(fresh.indexOf(row), 1)[0]!.id)
    }
    for (const added of this.added) take(added, keys => keys.length === keysOf(added).length)

    // One whose save was answered stands there in another shape, or somebody has corrected it, or deleted it.
    const known = copy(held)
    for (const added of this.added.filter(added => added.answer === 'saved' && !found.has(added))) {
      const { table, values } = added
      const given = keysOf(added).filter(key => values[key])
      // One that has less in common with it is somebody else's new row.
      take(added, keys => given.filter(key => keys.includes(key)).length >= given.length / 2)
      const id = found.get(added) ?? `deleted ${ours.size}`
      found.set(added, id)
      this.noteSent(table, id, values)
      ;(known[table] ??= []).push({ ...values, id })
    }
    const missing = this.added.filter(added => !found.has(added))
    // Rows that nobody here knows could be ours in another shape. Where he can't see them: better no submission than a row stored twice.
    const isSeen = (table: string) => sheet.items.some(item => item.key === table && sheet.draws(item))
    if (
      missing.some(({ table, answer, missed }) => answer === 'none' && !missed && !isSeen(table) && fresh.some(row => row.table === table))
    )
      page.refuse('流程明细已有变化，请返回后重新打开')

    for (const [{ table, row }, id] of found) {
      ours.add(`${table} ${id}`)
      if (row && !row.id && sheet.formData[table].includes(row)) reactive(row).id = id
    }
    this.added = missing.filter(({ answer }) => answer === 'none').map(added => ({ ...added, missed: true }))
    return known
  }
}
