import { toRaw } from 'vue'
import { Ended, Failed } from '../ended'
import type { FormPage } from './form-page'
import { type AnyRule, type Cause, Run } from './run'
import type { Values } from '../records'

/** Lists that became due together. It holds the rules that have a value to follow, and not only an empty field. */
type Turn = Set<AnyRule>

/** A list of rules on its way. */
interface Job extends Cause {
  rules: AnyRule[]
  /** The rule whose turn it is. */
  at: number
  turn: Turn
  run?: Run
  failed?: boolean
}
/** The watchers of a value that has changed. */
interface Due extends Pick<Cause, 'row' | 'table' | 'since'> {
  rules: AnyRule[]
  isEmpty?: boolean
}
type Why = Pick<Cause, 'opening' | 'arrival'>
/** The latest job of each list and the latest run of each rule, for the form or for one row. */
interface Latest {
  jobs: Map<AnyRule[], Job>
  runs: Map<AnyRule, { run: Run; turn?: Turn }>
}
const mostTurns = 20

/**
 * Decides which rule runs when. The contract: however late the answers come, the form ends as if each had come at once.
 *
 * - A list runs in its order, each rule after the end of the one before. After a change `watch` runs, then the watchers of what changed
 *   side by side, and so on until nothing changes.
 * - A list that becomes due again starts anew. A rule has one run at a time (a row): the newer overtakes the older, which writes nothing
 *   more, and the older one's list goes on after the newer. Lists due together share a run unless what it read has changed between.
 * - A rule that fails keeps what it wrote and halts its list. `finish` takes the list up again at that rule.
 * - No rule writes over what the approver entered after it became due. What follows from an answer became due with the rule that asked.
 * - A watcher that runs only because the request has arrived fills what is empty; that of an empty field fills nothing. It leaves to the
 *   opening rules what is one of them, too. What those change, the watchers follow in full.
 */
export class Scheduler {
  /** What the watchers have seen: each key of the form as text, and the rows of each table. Replaced, never changed. */
  seen: { texts: Record<string, string>; rows: Record<string, Map<Values, Values>> } = { texts: {}, rows: {} }
  private readonly latest = new Map<Values | undefined, Latest>()
  private readonly work = new Set<Promise<unknown>>()

  constructor(private readonly page: FormPage) {}

  /** Runs the list that opens the form. */
  open(rules: AnyRule[]): Promise<void> {
    return this.during(this.begin(rules, { opening: true, since: this.page.entries.now }, new Set()))
  }

  /** Runs a rule that is not tried again by itself, and tells what ended it early. */
  ask(rule: AnyRule, opening = false): Promise<unknown> {
    return this.during(this.start(rule, { opening, since: this.page.entries.now, asked: true }).ended)
  }

  /** Runs the rules of everything that changed, until nothing changes any more. */
  follow(why?: Why): Promise<void> {
    return this.during(this.turns(why))
  }

  /** Waits until no rule is at work any more. */
  async settled(): Promise<void> {
    while (this.work.size) await Promise.allSettled(this.work)
  }

  /** The lists that a fault or a failed call has halted, the oldest first. Those of rows that have gone don't count. */
  get unfinished(): Job[] {
    const records = new Set(this.page.sheet.records())
    return [...this.latest]
      .flatMap(([row, { jobs }]) => (!row || records.has(row) ? [...jobs.values()] : []))
      .filter(job => job.failed)
      .sort((a, b) => a.since - b.since)
  }

  /** Takes up what was halted; false when something still can't end. */
  async finish(): Promise<boolean> {
    for (const job of this.unfinished) {
      if (!this.unfinished.includes(job)) continue
      await this.during(this.carryOn(Object.assign(job, { failed: false, turn: new Set(job.turn) })))
      const { since, opening, arrival } = job
      await this.follow(since === this.page.entries.now ? { opening, arrival } : {})
    }
    await this.follow()
    await this.settled()
    return !this.unfinished.length
  }

  /** The form was put back to a state in which all its rules were through; without one, to before its opening. */
  rewind(seen: Scheduler['seen'] = { texts: {}, rows: {} }) {
    this.seen = seen
    this.page.entries.takeChanges()
    for (const { jobs } of this.latest.values()) jobs.clear()
  }

  private during<X>(rules: Promise<X>): Promise<X> {
    const work = rules.finally(() => this.work.delete(work))
    this.work.add(work)
    return work
  }

  private async turns(why?: Why) {
    const { page } = this
    for (let count = 0; count < mostTurns; count++) {
      const [watch, ...due] = this.due()
      if (!watch) return
      const turn: Turn = new Set([watch, ...due].flatMap(({ rules, isEmpty }) => (isEmpty ? [] : rules)))
      const begin = ({ rules, row, table, since }: Due) => this.begin(rules, { ...why, row, table, since }, turn)
      if (watch.rules.length) await begin(watch)
      await Promise.all(due.map(begin))
    }
    page.report(new Error('the rules of this layout never come to rest'))
  }

  /** What watches everything, and the watchers of all that changed since the last time; nothing when nothing did. */
  private due(): Due[] {
    const { sheet, opened, arrived, entries } = this.page
    const before = this.seen
    const data = toRaw(sheet.formData)
    const copies = (table: string) => new Map<Values, Values>(data[table].map((row: Values) => [toRaw(row), { ...toRaw(row) }]))
    const rows = Object.fromEntries(sheet.tables.map(table => [table, copies(table)]))
    // That a row gets its id, or attachments their names, is no change.
    const textOf = (key: string) => {
      if (!rows[key]) return key.endsWith('FileList') ? '' : (JSON.stringify(data[key]) ?? '')
      const aside = Object.keys(sheet.blank(key)).filter(column => column === 'id' || column.endsWith('FileList'))
      const without = Object.fromEntries(aside.map(column => [column, undefined]))
      return JSON.stringify([...rows[key].values()].map(row => ({ ...row, ...without })))
    }
    const texts = Object.fromEntries(Object.keys(data).map(key => [key, textOf(key)]))
    this.seen = { texts, rows }
    const changes = entries.takeChanges()
    const changeOf = (key: string, record = data) => changes.get(toRaw(record))?.get(key)
    const changed = new Set(Object.keys(texts).filter(key => texts[key] !== before.texts[key] || changeOf(key)?.isEntry))
    if (!changed.size) return []
    const sinceOf = (key: string) => changeOf(key)?.since ?? entries.now
    const watchers = Object.entries(opened.rules.watchers).flatMap(([key, rules]): Due | Due[] => {
      const [first, column] = key.split('.') as [string, string?]
      if (!changed.has(first)) return []
      const since = sinceOf(first)
      if (!column)
        return { rules, since, isEmpty: sheet.tables.includes(key) ? !sheet.rows(key).length : (arrived?.lacks(data, key) ?? !data[key]) }
      const lines: Values[] = sheet.formData[first]
      // What was worked out from a cell that the applicant has emptied is to go, too.
      const isAnew = !before.rows[first] && arrived?.isReturned
      return lines.flatMap(row => {
        const change = changeOf(column, row)
        const isChanged = row[column] !== (before.rows[first]?.get(toRaw(row))?.[column] ?? '')
        if (!isAnew && !isChanged && !change?.isEntry) return []
        return { rules, row, table: first, since: change?.since ?? since, isEmpty: isAnew && !row[column] }
      })
    })
    return [{ rules: opened.rules.watch, since: sinceOf('') }, ...watchers]
  }

  private of({ row }: Cause): Latest {
    const key = toRaw(row)
    if (!this.latest.has(key)) this.latest.set(key, { jobs: new Map(), runs: new Map() })
    return this.latest.get(key)!
  }

  private begin(rules: AnyRule[], cause: Cause, turn: Turn): Promise<void> {
    const { jobs } = this.of(cause)
    const older = jobs.get(rules)
    older?.run?.overtake()
    // What the approver set going is still his, when it starts anew before it was through.
    const isThrough = !older || older.at === rules.length
    const opening = cause.opening && (isThrough || older.opening)
    const arrival = cause.arrival && (isThrough || older.arrival)
    const since = isThrough ? cause.since : Math.max(cause.since, older.since)
    const job: Job = { ...cause, opening, arrival, since, rules, at: 0, turn }
    jobs.set(rules, job)
    return this.carryOn(job)
  }

  private async carryOn(job: Job) {
    const { jobs, runs } = this.of(job)
    const { doAfterGetData } = this.page.opened.rules
    for (; job.at < job.rules.length; job.at++) {
      const rule = job.rules[job.at]!
      if (job.arrival && doAfterGetData.includes(rule)) continue
      const last = runs.get(rule)
      const isShared = last?.turn === job.turn && last.run.cause.since >= job.since && !last.run.overtaken && !last.run.stale()
      let run = isShared ? last.run : this.start(rule, job, job.turn)
      let end: unknown
      for (;;) {
        job.run = run
        end = await run.ended
        job.run = undefined
        if (jobs.get(job.rules) !== job || this.page.isOver) return
        if (!run.overtaken) break
        const newest = runs.get(rule)!.run
        run = newest.overtaken ? this.start(rule, job, job.turn) : newest
      }
      job.failed = end instanceof Failed || (end !== undefined && !(end instanceof Ended))
      if (job.failed) return
    }
  }

  private start(rule: AnyRule, cause: Cause, turn?: Turn): Run {
    const { runs } = this.of(cause)
    runs.get(rule)?.run.overtake()
    const run = new Run(this.page, cause.arrival && !turn?.has(rule) ? { ...cause, arrival: 'empty' } : cause)
    runs.set(rule, { run, turn })
    void run.start(rule)
    return run
  }
}
