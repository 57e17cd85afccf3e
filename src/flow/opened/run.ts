import { toRaw } from 'vue'
import { changedMeanwhile, Ended, Overtaken, Unusable } from '../ended'
import { differs, wholeRow } from './entries'
import type { FormPage } from './form-page'
import { pageForRule } from './rule-page'
import type { Values } from '../records'

export type AnyRule = (page: any, row?: any) => unknown

/** Why a rule runs. */
export interface Cause {
  row?: Values
  /** The table of that row. */
  table?: string
  /** The request is still being opened. */
  opening?: boolean
  /**
   * There is no other cause than that the request arrived: the run fills what is empty, and overwrites nothing that is stored.
   * Where even the field that it follows is empty, it fills nothing.
   */
  arrival?: boolean | 'empty'
  /** The moment at which it became due. */
  since: number
  /** The approver asked for it, by a button or by submitting. */
  asked?: true
}

/** One run of one rule. It reads and writes through views of its own, so that what comes too late is not written. */
export class Run {
  /** Resolves with what ended the run early, if anything did. */
  readonly ended: Promise<unknown>
  overtaken = false
  private end!: (end: unknown) => void
  private readonly views = new Map<Values, Values>()
  /** The values that it read or wrote, and the rows that it was given, as it last saw them. */
  private readonly seen = new Map<Values, Values>()
  private readonly seenRows = new Map<string, Values[]>()
  /** Stored values that it has emptied on opening, each with what puts it back. */
  private readonly emptied: (() => void)[] = []
  private isUnanswered = false

  constructor(
    private readonly page: FormPage,
    readonly cause: Cause,
  ) {
    this.ended = new Promise(resolve => (this.end = resolve))
  }

  async start(rule: AnyRule) {
    const { page, cause } = this
    let end: unknown
    try {
      await rule(pageForRule(page, this), cause.row && this.view(cause.row, cause.table))
    } catch (fault) {
      end = fault
      if (!(fault instanceof Ended)) page.report(fault)
      if (fault instanceof Unusable) page.around.toast(fault.words)
    }
    this.settle()
    this.end(end)
  }

  /** How fields show by now tells whose values they hold, but not how they show since the approver has changed something. */
  private settle() {
    const { page, cause } = this
    if (!this.alive) return
    const restyled = page.sheet.takeRestyled()
    if (!cause.opening) return
    for (const { record, key, value, table } of page.claims?.overturned(restyled) ?? []) this.put(record, key, value, table)
  }

  /** Ends it at once; whatever it still waits for changes nothing. */
  overtake() {
    this.overtaken = true
    this.end(new Overtaken())
  }

  get alive(): boolean {
    return !this.overtaken && !this.page.isOver && !(this.cause.row && this.enteredSince(this.cause.row, wholeRow))
  }

  /** Everything that a rule waits for passes here: the run ends where an answer, or a failure, no longer counts. */
  async answer<X>(answer: Promise<X>): Promise<X> {
    const [{ status }] = await Promise.allSettled([answer])
    const { asked, since } = this.cause
    if (status === 'rejected') this.putBack()
    // No watcher starts a button's rule anew, so what it has read is looked at.
    if (!this.alive) throw new Overtaken()
    if (asked && this.page.entries.now > since && this.stale()) throw new Overtaken(changedMeanwhile)
    return answer
  }

  /** The data of the server's reply. */
  async call(endpoint: string, body: Values): Promise<any> {
    return (await this.answer(this.page.replyForRule(endpoint, body))).data
  }

  /** Somebody else has changed what it read or wrote. */
  stale(): boolean {
    for (const [record, values] of this.seen) for (const key in values) if (record[key] !== values[key]) return true
    return [...this.seenRows].some(([table, rows]) => differs(rows, this.page.sheet.rows(table)))
  }

  enteredSince(record: Values, key?: string) {
    return this.page.entries.after(this.cause.since, record, key)
  }

  /** Whether a value stays as it is stored, whatever the rule writes. To somebody who only reads, nothing else may look as if it were stored. */
  private keeps(record: Values, key: string): boolean {
    const { arrived, sheet, entries } = this.page
    if (!arrived?.isSaved(record, key)) return false
    if (sheet.readOnly) return true
    if (!this.cause.arrival) return false
    if (this.cause.arrival === 'empty' && !arrived.holds(record, key)) return true
    if (arrived.isOutdated(key, record)) return false
    if (this.cause.arrival === 'empty') return true
    // What other rules have made of an entry since is not what arrived.
    const stands = () => entries.now === this.cause.since || arrived.stands(record, key)
    return arrived.holds(record, key) && stands()
  }
  /** The same for which rows a table has. */
  keepsRows(table: string): boolean {
    const { arrived, sheet } = this.page
    if (!arrived || sheet.fields[table]!.saved === false) return false
    if (sheet.readOnly) return true
    if (!this.cause.arrival || arrived.isOutdated(table)) return false
    return this.cause.arrival === 'empty' || arrived.hasRows(table)
  }

  /** Without an answer, nothing that is stored is emptied on opening. */
  private putBack() {
    this.isUnanswered = true
    for (const restore of this.emptied.splice(0)) restore()
  }

  private write(record: Values, key: string, value: unknown, table?: string) {
    const { page, cause } = this
    const [raw, isEmpty] = [toRaw(record), Array.isArray(value) ? !value.length : !value]
    if (cause.arrival && isEmpty && page.claims?.concerns(raw, key)) {
      if (this.isUnanswered) return
      const was = raw[key]
      this.emptied.push(() => !this.enteredSince(raw, key) && !differs(raw[key], value) && this.put(record, key, was, table))
    }
    if (cause.arrival && isEmpty && page.arrived?.awaits(raw, key)) value = page.arrived.held(raw, key)
    const isKept = this.keeps(raw, key)
    if (!cause.opening) page.claims?.revise(raw, key, value)
    else if (!page.sheet.readOnly) page.claims?.note({ record, table, key, value, isKept: cause.arrival ? isKept : undefined })
    if (!isKept) this.put(record, key, value, table)
  }
  private put(record: Values, key: string, value: unknown, table?: string) {
    if (differs(toRaw(record)[key], value)) this.note(record, key, table)
    record[key] = value
  }

  rows(table: string): Values[] {
    const rows = [...this.page.sheet.rows(table)]
    this.seenRows.set(table, rows)
    return rows.map(row => this.view(row, table))
  }

  /** It has changed this. What follows became due with the run itself. */
  note(record: Values, key: string, table?: string) {
    this.page.entries.note({ since: this.cause.since, isEntry: false }, record, key, table)
  }

  /** The form's data or a row of `table`, as the rule gets it. */
  view(record: Values, table?: string): Values {
    const raw = toRaw(record)
    const known = this.views.get(raw)
    if (known) return known
    const seen: Values = {}
    const view = new Proxy(record, {
      get: (_, key: string) => {
        if (Object.hasOwn(raw, key)) seen[key] = raw[key]
        return record[key]
      },
      set: (_, key: string, value) => {
        if (this.alive && !this.enteredSince(raw, key)) this.write(record, key, value, table)
        seen[key] = raw[key]
        return true
      },
    })
    this.seen.set(raw, seen)
    this.views.set(raw, view)
    return view
  }
}
