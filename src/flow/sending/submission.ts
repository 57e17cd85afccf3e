import type { ChangeSet } from './changes'
import { Draft } from './draft'
import { Ended, Failed, Overtaken } from '../opened/ended'
import type { FormPage } from '../opened/form-page'
import { isUnseen, useComputer } from '../definition/outline'
import type { Difference } from './readings'
import type { AnyRule } from '../opened/run'
import type { Values } from '../opened/sheet'
import { faultNamedIn, hiddenSlips, validate } from './validate'

const changed = '表单数据已更新，请核对后再提交'
const incomplete = '表单数据未能完整加载，请稍后再试'

/** How far the approver's changes had come, and his opinion. */
interface Sent {
  edits: number
  opinion: string
}

/**
 * Brings an approver's decision to the server: checks, saves what changed, submits.
 * Each attempt first learns what the server holds by now, so that nothing is approved unseen, stored twice or submitted twice.
 */
export class Submission {
  running = false
  /** How often the approver was asked to look at the form again. */
  secondLooks = 0
  /** A submission that got no answer, and may have moved the request on. */
  private lost?: Sent
  /** Changes on the server with which the form has not been opened yet. */
  private behind: Difference[] = []
  /** The form is not the one that he has seen, and he has not been told; with what he must know beside that. */
  private untold?: string[]
  /** While the last checks run: whether they have waited for a look-up since the request was read. */
  private checks?: { waited: boolean }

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

  /** Waits for the answer to a rule's question. It may stand open for long, so an attempt goes on only if the request is still the same. */
  async across<X>(question: () => Promise<X>): Promise<X> {
    if (!this.running) return question()
    const hasChanged = await this.page.server.watch()
    const answer = await question()
    if (answer) await this.endIf(hasChanged)
    return answer
  }

  lookingUp() {
    if (this.checks) this.checks.waited = true
  }

  /** Look-ups take their time, too. Once an update was sent, a reading no longer tells who changed the request. */
  async beforeSending() {
    const { server } = this.page
    if (this.checks?.waited && !server.updates.length) await this.endIf(await server.watch())
    // A rule may have passed over the end of its question.
    if (this.checks && (this.untold || this.page.left)) throw new Failed('getBusinessInfo', true)
  }

  private async endIf(hasChanged: () => Promise<boolean>) {
    if (await hasChanged()) {
      this.untold ??= []
      throw new Failed('getBusinessInfo', true)
    }
    if (this.checks) this.checks.waited = false
  }

  private async attempt(opinion: string): Promise<boolean> {
    const { page } = this
    const { sheet, scheduler } = page
    if (page.status !== 'ready') page.refuse(page.status === 'loading' ? '表单正在加载，请稍候' : '表单未能加载，请重新加载后再提交')
    if (!page.requestid) page.refuse('流程数据异常（requestid is null），请联系信息管理部')
    page.opinion = opinion
    const seen = sheet.view()
    const { edits } = page
    try {
      await scheduler.settled()
      if (page.uploads) page.refuse('附件正在上传，请稍候再提交')
      if (this.lost && !(await page.waits())) return this.movedOn(this.lost, opinion)
      this.lost = undefined
      await this.catchUp()
    } finally {
      // Nobody approves what has only now come into the form.
      if (sheet.view() !== seen) this.untold ??= []
    }
    if (isUnseen(page)) page.refuse(useComputer)
    const { untold } = this
    this.untold = undefined
    if (untold) this.tell(untold)

    page.fault = validate(sheet.items, sheet.formData, sheet)
    if (page.fault) page.refuse(page.fault.message)

    const draft = new Draft(page)
    try {
      this.checks = { waited: false }
      const changedata = await this.prepare(draft, edits).finally(() => (this.checks = undefined))
      this.stay(edits)
      if (changedata.length) await this.save(changedata)
      // What a slow server had not stored when this attempt began may stand there by now.
      if (page.server.unanswered && (await page.server.holdsMoreThan(changedata))) this.tell()
      this.stay(edits)
      return await this.send({ edits, opinion })
    } catch (end) {
      if (page.left) throw end
      await draft.undo()
      // The request changed while the checks waited: he is shown how.
      if (this.untold) return this.attempt(opinion)
      throw end
    }
  }

  /** Brings the form to the state of the server, and all its rules to their end. */
  private async catchUp() {
    const { page } = this
    const { news, byOthers } = await page.server.learn()
    if (byOthers) this.untold ??= []
    this.behind = [...this.behind, ...news]
    if (this.behind.length) {
      this.mention('您填写的以下内容未能保留', (await page.reopen(news)) ?? page.refuse(incomplete))
      this.mention('以下内容他人也作了修改，现以您的为准', page.replay.clashes(this.behind))
      this.behind = []
    }
    this.dropHiddenSlips()
    void page.loadFiles()
    if (!(await page.scheduler.finish())) page.refuse(incomplete)
  }

  private mention(what: string, names: string[]) {
    if (names.length) (this.untold ??= []).push(`${what}：\n${names.join('\n')}`)
  }

  private tell(details: string[] = []): never {
    const { page } = this
    this.secondLooks++
    if (!details.length) page.refuse(changed)
    page.around.alert([changed, ...details].join('\n\n'))
    throw new Ended(changed)
  }

  /** What was typed as a number and is none can't be corrected once it is hidden: the field is again as it arrived. */
  private dropHiddenSlips() {
    const { sheet, entries, originalFormData } = this.page
    const slips = hiddenSlips(sheet.items, sheet.formData, sheet).filter(({ record, key }) => entries.after(0, record, key))
    for (const { record, key, table } of slips) {
      const arrived = table ? originalFormData[table].find(({ id }: Values) => id && id === record.id) : originalFormData
      record[key] = arrived?.[key] ?? ''
    }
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
    await this.beforeSending()
    return server.withLeftovers(changedata ?? page.changes())
  }

  private async send(sent: Sent): Promise<true> {
    const { page } = this
    const { opinion } = sent
    const { requestid } = page
    const { workflowid } = page.opened.mainJson
    try {
      await page.call('submitWorkflow', { currentNode: page.currentnode, opinion, requestid, workflowid, type: '1' })
    } catch (failure) {
      if (!(failure instanceof Failed && failure.unsure)) throw failure
      // Only the answer may have been lost.
      this.lost = sent
      if (await page.waits()) throw failure
    }
    return this.movedOn(sent, opinion)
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
      page.server.remember(changedata, unsure)
    }
  }

  /** What was changed since came too late, and the approver must know. */
  private movedOn(sent: Sent, opinion: string): true {
    const { page } = this
    if (page.edits !== sent.edits || opinion !== sent.opinion) page.around.alert('该流程在上次提交时已经流转，之后的修改未能保存')
    return true
  }

  /** Goes on only while the page is open and stands as it was checked. */
  private stay(edits: number) {
    const { page } = this
    if (page.left) throw new Ended('left')
    if (page.edits !== edits) this.tell()
  }
}
