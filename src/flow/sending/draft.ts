import { reactive, toRaw } from 'vue'
import { differs, wholeRow } from '../opened/entries'
import type { FormPage } from '../opened/form-page'
import type { Values } from '../records'

/** What `submitBefore` writes belongs to one attempt: when that does not end well, the form is again as the approver had it. */
export class Draft {
  private readonly copies
  private readonly seen
  private readonly since
  private readonly flags: (() => void)[] = []

  /** All rules must be through. */
  constructor(private readonly page: FormPage) {
    this.copies = page.sheet.copies()
    this.seen = page.scheduler.seen
    this.since = page.entries.now
  }

  /** Lets the watchers see what was written; false when one of them can't end. */
  async follow(): Promise<boolean> {
    const { sheet, scheduler } = this.page
    sheet.journal = this.flags
    await scheduler.follow()
    await scheduler.settled()
    sheet.journal = undefined
    return !scheduler.unfinished.length
  }

  async undo() {
    const { page, since } = this
    const { sheet, scheduler, entries } = page
    await scheduler.settled()
    for (const [record, copy] of this.copies)
      for (const key of Object.keys(record)) {
        if (!differs(record[key], copy[key]) || entries.after(since, record, key)) continue
        if (record === toRaw(sheet.formData) && sheet.tables.includes(key)) this.undoRows(key, copy[key].map(toRaw))
        else if (key in copy) reactive(record)[key] = copy[key]
        else delete reactive(record)[key]
      }
    for (const undo of this.flags.toReversed()) undo()
    // The watchers have nothing to do, but for what the approver entered meanwhile.
    scheduler.rewind(this.seen)
    void page.loadFiles()
    await scheduler.follow()
  }

  private undoRows(table: string, before: Values[]) {
    const { sheet, entries } = this.page
    const his = (row: Values) => entries.after(this.since, row, wholeRow)
    sheet.putRows(table, [...before.filter(row => !his(row)), ...sheet.formData[table].filter(his)])
  }
}
