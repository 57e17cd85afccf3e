import { toRaw } from 'vue'
import { type ChangeSet, columnsOf, deletion, same, savedKeys } from './changes'
import { Ended, Failed } from './ended'
import type { FormPage } from './form-page'
import { isUnseen, useComputer } from './outline'
import type { Values } from './sheet'
import { faultNamedIn, validate } from './validate'
import { stillWaits } from './waiting'

const changed = '表单数据已更新，请核对后再提交'
/** As the server may write a number in its own way. */
const alike = (a: string, b: string) => a === b || (a !== '' && b !== '' && Number(a) === Number(b))

/**
 * Brings an approver's decision to the server: checks, saves what changed, submits.
 * When an attempt did not end well, the next one first learns what the server holds by now, so that nothing is stored or submitted twice.
 */
export class Submission {
  running = false
  /** Rows that an earlier attempt sent as new ones, as they were. */
  private added: { table: string; row: Values; values: Values }[] = []
  private state: 'new' | 'saving' | 'submitting' = 'new'
  /** An earlier save got no answer; it may still be carried out. */
  private unanswered = false
  /** The approver's changes up to the latest submission. */
  private sent = 0

  constructor(private readonly page: FormPage) {}

  /** True when the request has moved on. */
  async submit(opinion: string): Promise<boolean> {
    const { page } = this
    if (this.running) return false
    this.running = true
    try {
      return await this.attempt(opinion)
    } catch (end) {
      if (end instanceof Ended) return false
      page.report(end)
      page.around.alert('提交异常，请联系信息管理部进行处理')
      return false
    } finally {
      this.running = false
    }
  }

  private async attempt(opinion: string): Promise<boolean> {
    const { page } = this
    const { sheet, opened } = page
    if (page.status !== 'ready') page.refuse(page.status === 'loading' ? '表单正在加载，请稍候' : '表单未能加载，请重新加载后再提交')
    if (!page.requestid) page.refuse('流程数据异常（requestid is null），请联系信息管理部')
    if (isUnseen(opened, sheet)) page.refuse(useComputer)
    page.opinion = opinion
    const seen = sheet.view()
    await page.settled()
    if (page.uploads) page.refuse('附件正在上传，请稍候再提交')
    if (this.state === 'submitting' && !(await this.stillWaits())) return this.movedOn()
    const { edits } = page
    if (this.state !== 'new') await this.learn()
    if (!(await page.finishRules())) page.refuse('表单数据未能完整加载，请稍后再试')
    // Nobody approves what has only now come into the form.
    if (sheet.view() !== seen) page.refuse(changed)

    page.fault = validate(sheet.items, sheet.formData, sheet)
    if (page.fault) page.refuse(page.fault.message)
    for (const rule of opened.rules.submitBefore) {
      const end = await page.run({ rule, asked: true })
      if (end instanceof Ended) page.fault = faultNamedIn(end.message, sheet.items, sheet.formData)
      if (end) throw end
    }
    const changedata = (await opened.steps.submitData?.(page.rulePage(), page.changes())) ?? page.changes()

    this.stay(edits)
    if (changedata.length) {
      this.state = 'saving'
      this.rememberAdded()
      await this.save(changedata)
      this.stay(edits)
    }
    this.state = 'submitting'
    this.sent = edits
    const { requestid } = page
    const { workflowid } = opened.mainJson
    try {
      await page.call('submitWorkflow', { currentNode: page.currentnode, opinion, requestid, workflowid, type: '1' })
    } catch (failure) {
      // Only the answer may have been lost.
      if (failure instanceof Failed && failure.unsure && !(await this.stillWaits())) return this.movedOn()
      throw failure
    }
    return this.movedOn()
  }

  private async save(changedata: ChangeSet[]) {
    const { page } = this
    const { workflowid } = page.opened.mainJson
    try {
      await page.call('saveLayoutBusinessInfo', { ...page.ids, workflowid, changedata })
    } catch (failure) {
      if (failure instanceof Failed && failure.unsure) this.unanswered = true
      throw failure
    }
    if (!this.unanswered) return
    this.unanswered = false
    // What a slow server had not stored when this attempt began may stand there by now, too.
    const seen = page.sheet.view()
    await this.learn()
    if (page.sheet.view() !== seen || page.changes().length) page.refuse(changed)
  }

  /** What was changed since came too late, and the approver must know. */
  private movedOn(): true {
    const { page } = this
    if (page.edits !== this.sent) page.around.alert('该流程在上次提交时已经流转，之后的修改未能保存')
    return true
  }

  /** Goes on only while the page is open and stands as it was checked. */
  private stay(edits: number) {
    const { page } = this
    if (page.left) throw new Ended('left')
    if (page.edits !== edits) page.refuse(changed)
  }

  private rememberAdded() {
    const { sheet, opened } = this.page
    this.added = opened.mainJson.subtable.flatMap(table =>
      sheet
        .rows(table)
        .filter(row => !row.id)
        .map(row => ({ table, row, values: { ...toRaw(row) } })),
    )
  }

  private stillWaits(): Promise<boolean> {
    const { page } = this
    const { requestid, currentnode } = page
    const { workflowid } = page.opened.mainJson
    return stillWaits({ requestid, currentnode, workflowid }, async question => (await page.call('getApprovalTodoList', question)) ?? [])
  }

  /**
   * Reads the request again: the reply becomes what changes are measured by, and the approver's values stay.
   * Rows that an earlier attempt added and the server holds now take its ids.
   */
  private async learn() {
    const { page } = this
    const { sheet, opened, originalFormData: original } = page
    const { tables, main } = await page.stored()

    const stored = sheet.merge({}, main)
    const next: Values = { ...original, ...stored }
    takeOver(sheet.formData, original, stored)
    for (const table of opened.mainJson.subtable) {
      const rows: Values[] = (tables[table] ?? []).map((row: Values) => sheet.merge(sheet.blank(table), row))
      this.learnRows(table, rows, original[table] ?? [])
      next[table] = rows
    }
    page.takeSnapshot(next)
    this.added = []
    this.state = 'new'
    void page.loadFiles()
    await page.follow(true)
  }

  private learnRows(table: string, stored: Values[], before: Values[]) {
    const { page } = this
    const { sheet } = page
    const keys = savedKeys(columnsOf(sheet.fields, table), sheet.blank(table)).filter(key => key !== 'id' && key !== 'requestid')
    const known = new Map(before.map(row => [row.id, row]))
    const fresh = stored.filter(({ id }) => !known.has(id))
    const added = this.added.filter(entry => entry.table === table)
    const missing = added.filter(({ row, values }) => {
      const at = fresh.findIndex(other => keys.every(key => alike(String(other[key] ?? ''), String(values[key] ?? ''))))
      if (at < 0) return true
      const { id } = fresh.splice(at, 1)[0]!
      // A row that the approver took away since must go there, too.
      if (sheet.formData[table].includes(row)) row.id = id
      else page.deleted.push(deletion(table, id))
      return false
    })
    // Rows that nobody here knows could be ours in another shape: better no submission than a row stored twice.
    if (fresh.length && missing.length) page.refuse('流程明细已有变化，请返回后重新打开')

    const byId = new Map(stored.map(row => [row.id, row]))
    const deleted = new Set(page.deleted.filter(({ tablename }) => tablename === table).map(idOf))
    page.deleted = page.deleted.filter(set => set.tablename !== table || byId.has(idOf(set)))
    const mine = sheet.formData[table].filter((row: Values) => !row.id || byId.has(row.id))
    for (const row of mine) if (known.has(row.id)) takeOver(row, known.get(row.id)!, byId.get(row.id)!)
    const others = fresh.filter(({ id }) => !deleted.has(id)).map(row => ({ ...row }))
    sheet.formData[table] = mine.length + others.length ? [...mine, ...others] : [sheet.blank(table)]
  }
}

const idOf = (set: ChangeSet) => set.columns[0]!.id as string

/** Takes the server's values where nobody here changed them. */
function takeOver(mine: Values, before: Values, stored: Values) {
  for (const key in stored) if (same(mine[key] ?? '', before[key] ?? '')) mine[key] = stored[key]
}
