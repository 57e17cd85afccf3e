import { toRaw } from 'vue'
import { alike, type Difference, type Values, withId } from '../records'
import { Failed, Overtaken } from '../ended'
import { type Entry, wholeRow } from './entries'
import type { FormPage } from './form-page'
import { type Item, isChoice, offeredBy } from '../definition/items'
import { inShort } from './view'

/** An entry with what it left in the record; nothing of a row that was removed. */
interface Step extends Entry {
  values?: Values
  /** The form let him do it. What was done to a closed field is not held against the next opening. */
  allowed: boolean
}
/** What was entered at once, or the button that was pressed. */
interface Action {
  steps: Step[]
  round: number
  button?: string
}

const idsIn = (text: string) => text.split(',').filter(Boolean)
/** Whether he went on writing the same text, which is one entry. */
function goesOn([before, ...others]: Step[], [step, ...more]: Step[]): boolean {
  const isText = step?.values && Object.keys(step.values).length === 1 && step.key !== wholeRow
  return !!isText && !others.length && !more.length && before?.record === step.record && before.key === step.key
}

/** Whether a row holds these values, whatever its id. */
const holds = (row: Values, values: Values) =>
  Object.keys(values).every(key => key === 'id' || key.endsWith('FileList') || alike(row[key], values[key]))

/** All that the approver did, in its order, so that it can be done again in a new opening of the request. */
export class Replay {
  /** The new opening is under way: rules don't say again what he has read. */
  private isRepeating = false
  private answers: { question: string; answer: unknown }[] = []
  /** Answers that are good for the same questions again. */
  private due: Replay['answers'] = []
  private readonly said = new Set<string>()
  private actions: Action[] = []
  /** Counts how often all of them have been stored and sent on. */
  private round = 0
  /** Steps know a row as the one that it was when he first touched it, in whichever opening. */
  private readonly first = new WeakMap<Values, Values>()

  constructor(private readonly page: FormPage) {}

  enter(write: () => void) {
    const steps = this.page.entries.enter(write).map(entry => {
      const { record, key, removed } = entry
      const keys = key === wholeRow ? Object.keys(record) : [key, `${key}_name`, `${key}FileList`].filter(key => key in record)
      const values = removed ? undefined : Object.fromEntries(keys.map(key => [key, record[key]]))
      return { ...entry, record: this.first.get(record) ?? record, values, allowed: this.allows({ ...entry, values }, record) }
    })
    const last = this.actions.at(-1)
    if (last?.round === this.round && goesOn(last.steps, steps))
      last.steps = [{ ...last.steps[0]!, values: steps[0]!.values, allowed: steps[0]!.allowed }]
    else this.actions.push({ steps, round: this.round })
  }

  /** What he does from now on is not part of what he sends. */
  endRound() {
    this.round++
  }
  /** What he did in the rounds that have ended belongs to the request, and is not to be done again. */
  forget() {
    this.actions = this.actions.filter(({ round }) => round === this.round)
  }

  async press(button: string) {
    const { scheduler, server, opened, around } = this.page
    const action = { steps: [], button, round: this.round }
    const [answers, updates] = [this.answers.length, server.updates.length]
    this.actions.push(action)
    const end = await scheduler.ask(opened.rules.buttonFn[button]!)
    if (end instanceof Overtaken && end.message) around.toast(end.message)
    // It came to nothing, or it had the server do something, which is done.
    if (!(end instanceof Failed || end instanceof Overtaken) && server.updates.length === updates) return
    this.actions = this.actions.filter(other => other !== action)
    this.answers.splice(answers)
  }

  /** Whether a rule's message is to be shown. */
  isNews(message: string): boolean {
    const repeated = this.isRepeating && this.said.has(message)
    this.said.add(message)
    return !repeated
  }

  /** `ask` puts the question; `across` does so and sees to what happens meanwhile. */
  async answer<X>(question: string, ask: () => Promise<X>, across: (ask: () => Promise<X>) => Promise<X>): Promise<X> {
    const at = this.due.findIndex(given => given.question === question)
    if (at >= 0) return this.due.splice(at, 1)[0]!.answer as X
    return across(async () => {
      const answer = await ask()
      this.answers.push({ question, answer })
      return answer
    })
  }

  /** Makes an attempt that begins anew, when it must, without asking again what he has just answered. */
  async attempt<X>(make: (again: () => Promise<X>) => Promise<X>): Promise<X> {
    const from = this.answers.length
    const again = () => {
      this.due = this.answers.slice(from)
      return make(again)
    }
    return make(again).finally(() => (this.due = []))
  }

  /** In words for him: those of these changes that meet something he entered. */
  clashes(news: Difference[]): string[] {
    const { maintable } = this.page.opened.mainJson
    const steps = this.actions.flatMap(({ steps }) => steps)
    const clashes = news.flatMap(({ table, id, key, now }) => {
      const own = steps.filter(step => (step.table ? step.table === table && step.was?.id === id : table === maintable))
      const step = key && own.findLast(step => step.key === key || step.removed)
      if (!step) return []
      if (step.removed) return this.nameOf(step)
      if (`${key}FileList` in step.values! || alike(step.values![key], now![key])) return []
      return `${this.nameOf(step)}（他人改为${inShort(now![`${key}_name`] || now![key])}）`
    })
    return [...new Set(clashes)]
  }

  /**
   * Lets `open` make the new opening, and does everything again, each action once the rules are through with the one before.
   * Gives the names of what found no place, which is forgotten; nothing when that may only be for want of an answer from the server.
   */
  async after(open: () => Promise<void>): Promise<string[] | undefined> {
    const { page } = this
    const rows = new Map<Values, Values>()
    const lost = new Set<Step | Action>()
    let failed = false
    const { due } = this
    this.due = [...this.answers]
    this.isRepeating = true
    try {
      await open()
      for (const action of this.actions) {
        const { steps, button } = action
        const lacksOptions = page.sheet.choices().some(({ under }) => under)
        if (!button) {
          const places = steps.map(step => [step, this.placeOf(step, rows)] as const)
          page.entries.enter(() => {
            for (const [step, record] of places) if (record) this.redo(step, record)
          })
          for (const [{ key, values }, record] of places) if (record && values) page.entries.hold(record, key)
          for (const [step, record] of places) if (!record && (!step.removed || this.find(step, rows))) lost.add(step)
        } else if (page.sheet.item(button).isHidden) lost.add(action)
        else failed = (await page.scheduler.ask(page.opened.rules.buttonFn[button]!)) instanceof Failed || failed
        await page.scheduler.follow()
        await page.loadLists()
        failed ||= !!lost.size && (lacksOptions || !!page.scheduler.unfinished.length)
      }
    } finally {
      this.due = due
      this.isRepeating = false
    }
    if (failed) return
    this.actions = this.actions
      .filter(action => !lost.has(action))
      .map(action => ({ ...action, steps: action.steps.filter(step => !lost.has(step)) }))
    return [...new Set([...lost].map(what => this.nameOf('steps' in what ? { key: what.button! } : what)))]
  }

  /** The record in which a step is to be done again, if the form has it and allows that. */
  private placeOf(step: Step, rows: Map<Values, Values>): Values | undefined {
    const { sheet } = this.page
    const { table, was, record } = step
    let place = table ? this.find(step, rows) : sheet.formData
    // He filled the line of an empty table, which has rows by now.
    const wasBlank = () => !was!.id && !step.removed && holds(was!, sheet.blank(table!)) && !sheet.item(table!).disabled
    if (!place && (!was || (!rows.has(record) && wasBlank()))) place = sheet.next(table!)
    if (!place || (step.allowed && !this.allows(step, place))) return
    if (table) rows.set(record, toRaw(place))
    if (table) this.first.set(toRaw(place), record)
    return place
  }

  /** A row is known by its id or, when a rule made it, by all that it held. */
  private find({ table, record, was, fromEnd }: Step, rows: Map<Values, Values>): Values | undefined {
    const lines: Values[] = this.page.sheet.formData[table!]
    const known = lines.find(row => toRaw(row) === rows.get(record))
    if (known || !was) return known
    // It may have been stored since.
    const id = was.id || record.id
    const stored = id && withId(lines, id)
    if (stored) return stored
    const taken = new Set(rows.values())
    return [lines.at(-fromEnd), ...lines].find(row => row && !row.id && !taken.has(toRaw(row)) && holds(row, was))
  }

  private redo({ table, key, was, values }: Step, record: Values) {
    const { sheet } = this.page
    if (!values) return sheet.remove(table!, record)
    if (table && !sheet.formData[table].includes(record)) sheet.formData[table].push(record)
    const files = `${key}FileList`
    if (!was) for (const column in values) record[column] ||= values[column]
    else if (!(files in values)) Object.assign(record, values)
    else {
      // He added or took away single files; those of others stay.
      const [before, after] = [idsIn(was[key]), idsIn(values[key])]
      const kept = idsIn(record[key]).filter(id => after.includes(id) || !before.includes(id))
      const ids = [...new Set([...kept, ...after.filter(id => !before.includes(id))])]
      record[key] = ids.join()
      record[files] = ids.flatMap(id => withId([...record[files], ...values[files]], id) ?? [])
    }
  }

  private allows({ table, key, values }: Omit<Step, 'allowed'>, record: Values): boolean {
    const { sheet } = this.page
    const isOpen = (item?: Item) => !!item && !item.isHidden && !item.disabled
    if (key === wholeRow) return isOpen(sheet.item(table!))
    const item = (table ? sheet.cells(table, record) : sheet.items).find(item => item.key === key)
    if (!item || !isOpen(item) || (table && sheet.item(table).isHidden)) return false
    return !isChoice(item) || !item.list || idsIn(String(values![key])).every(id => withId(offeredBy(item), id))
  }

  private nameOf({ table, key, removed }: Pick<Step, 'table' | 'key' | 'removed'>): string {
    const label = (key: string) => this.page.sheet.item(key).label
    if (!table) return label(key)
    return `${label(table)}${key === wholeRow ? `中${removed ? '删除' : '添加'}的行` : `的${label(`${table}.${key}`)}`}`
  }
}
