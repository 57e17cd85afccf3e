import type { ChangeSet } from './changes'
import { Draft } from './draft'
import { Ended, Failed, Overtaken } from './ended'
import type { FormPage } from './form-page'
import { isUnseen, useComputer } from './outline'
import type { AnyRule } from './run'
import type { Values } from './sheet'
import { faultNamedIn, hiddenSlips, validate } from './validate'

const changed = '表单数据已更新，请核对后再提交'
const incomplete = '表单数据未能完整加载，请稍后再试'

/**
 * Brings an approver's decision to the server: checks, saves what changed, submits.
 * Each attempt first learns what the server holds by now, so that nothing is approved unseen, stored twice or submitted twice.
 */
export class Submission {
  running = false
  /** An earlier attempt came as far as submitting, and may have moved the request on. */
  private submitted = false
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
    const { sheet, scheduler } = page
    if (page.status !== 'ready') page.refuse(page.status === 'loading' ? '表单正在加载，请稍候' : '表单未能加载，请重新加载后再提交')
    if (!page.requestid) page.refuse('流程数据异常（requestid is null），请联系信息管理部')
    page.opinion = opinion
    const seen = sheet.view()
    await scheduler.settled()
    if (this.dropHiddenSlips()) await scheduler.follow()
    if (page.uploads) page.refuse('附件正在上传，请稍候再提交')
    if (this.submitted && !(await page.waits())) return this.movedOn()
    this.submitted = false
    const { edits } = page
    await page.server.learn()
    void page.loadFiles()
    await scheduler.follow(true)
    if (!(await scheduler.finish())) page.refuse(incomplete)
    if (isUnseen(page.opened, sheet)) page.refuse(useComputer)
    // Nobody approves what has only now come into the form.
    if (sheet.view() !== seen) page.refuse(changed)

    page.fault = validate(sheet.items, sheet.formData, sheet)
    if (page.fault) page.refuse(page.fault.message)

    const draft = new Draft(page)
    try {
      const changedata = await this.prepare(draft, edits)
      this.stay(edits)
      if (changedata.length) await this.save(changedata)
      // What a slow server had not stored when this attempt began may stand there by now.
      if (this.unanswered && (await page.server.holdsMoreThan(changedata))) page.refuse(changed)
      this.stay(edits)
      return await this.send(opinion, edits)
    } catch (end) {
      if (!page.left) await draft.undo()
      throw end
    }
  }

  /** What was typed as a number and is none can't be corrected once it is hidden: the field is again as it arrived. */
  private dropHiddenSlips(): boolean {
    const { sheet, entries, originalFormData } = this.page
    const slips = hiddenSlips(sheet.items, sheet.formData, sheet).filter(({ record, key }) => entries.after(0, record, key))
    for (const { record, key, table } of slips) {
      const arrived = table ? originalFormData[table].find(({ id }: Values) => id && id === record.id) : originalFormData
      record[key] = arrived?.[key] ?? ''
    }
    return slips.length > 0
  }

  /** The last checks and values, and the change sets that follow from them. */
  private async prepare(draft: Draft, edits: number): Promise<ChangeSet[]> {
    const { page } = this
    const { sheet, opened, scheduler, server } = page
    const ask = async (rule: AnyRule) => {
      const end = await scheduler.ask(rule)
      if (end instanceof Overtaken) this.stay(edits)
      if (end instanceof Ended) page.fault = faultNamedIn(end.message, sheet.items, sheet.formData, sheet)
      if (end) throw end
    }
    for (const rule of opened.rules.submitBefore) {
      await ask(rule)
      if (!(await draft.follow())) page.refuse(incomplete)
    }
    let changedata: ChangeSet[] | undefined
    const { submitData } = opened.steps
    if (submitData) await ask(async forRule => void (changedata = await submitData(forRule, page.changes())))
    return server.withLeftovers(changedata ?? page.changes())
  }

  private async send(opinion: string, edits: number): Promise<true> {
    const { page } = this
    this.submitted = true
    this.sent = edits
    const { requestid } = page
    const { workflowid } = page.opened.mainJson
    try {
      await page.call('submitWorkflow', { currentNode: page.currentnode, opinion, requestid, workflowid, type: '1' })
    } catch (failure) {
      // Only the answer may have been lost.
      if (failure instanceof Failed && failure.unsure && !(await page.waits())) return this.movedOn()
      throw failure
    }
    return this.movedOn()
  }

  private async save(changedata: ChangeSet[]) {
    const { page } = this
    const { workflowid } = page.opened.mainJson
    let unsure = false
    try {
      await page.call('saveLayoutBusinessInfo', { ...page.ids, workflowid, changedata })
    } catch (failure) {
      unsure = failure instanceof Failed && failure.unsure
      throw failure
    } finally {
      this.unanswered ||= unsure
      page.server.remember(changedata, unsure)
    }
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
}
