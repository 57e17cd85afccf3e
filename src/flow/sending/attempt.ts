import type { ChangeSet } from './changes'
import type { Decision } from './decisions'
import { Draft } from './draft'
import { Ended, Failed, Overtaken } from '../ended'
import { useComputer } from '../definition/outline'
import type { AnyRule } from '../opened/run'
import { isUnseen } from '../opened/unseen'
import type { Values } from '../records'
import { Meanwhile } from './meanwhile'
import type { Submission } from './submission'
import { faultNamedIn, hiddenSlips, validate } from './validate'

const incomplete = '表单数据未能完整加载，请稍后再试'
const elsewhere = '该流程现在由您在另一节点办理，请核对后再办理'
/** What is no fault of the program is looked at later. */
const endOf = (end: unknown) => (end instanceof Ended ? end : Promise.reject(end))

/**
 * One tap on 提交 or 退回, and gone with it. It first learns what has happened by now, so that nothing is decided unseen, stored twice or
 * decided twice. Then it checks the form, saves what changed, and sends the decision.
 */
export class Attempt {
  readonly meanwhile: Meanwhile
  private readonly page
  /** What he had entered, and what he saw, when he tapped. */
  private readonly edits
  private readonly seen
  /** The form shows what the server holds, and all its rules are through. */
  private isShown = false
  /** Nobody can tell what became of an earlier decision. */
  private isUnsure = false

  constructor(
    private readonly submission: Submission,
    private readonly decision: Decision,
  ) {
    this.page = submission.page
    this.meanwhile = new Meanwhile(this.page, submission.history)
    this.edits = this.page.edits
    this.seen = this.page.sheet.view()
  }

  /** True when the request has left him. `again` begins anew; missing when that has been done too often. */
  async submit(again?: () => Promise<boolean>): Promise<boolean> {
    const { page, submission, meanwhile } = this
    const { sheet, server } = page
    submission.isTooEarly = page.status === 'loading'
    if (submission.isTooEarly) page.refuse('表单正在加载，请稍候再提交')
    if (page.status !== 'ready') page.refuse('表单未能加载，请重新加载后再提交')
    if (!page.requestid) page.refuse('流程数据异常（requestid is null），请联系信息管理部')
    page.opinion = this.decision.opinion
    await page.scheduler.settled()
    if (page.uploads) page.refuse('附件正在上传，请稍候再提交')
    if (await this.look()) return true
    if (isUnseen(page)) page.refuse(useComputer)
    this.tell()

    page.fault = validate(sheet.items, sheet.formData, sheet)
    if (page.fault) page.refuse(page.fault.message)

    // Of a change since the tap, rules may still be at work.
    this.stay()
    const draft = new Draft(page)
    try {
      const changedata = await this.prepare(draft)
      this.stay()
      if (changedata.length) await this.save(changedata)
      submission.savedEdits = this.edits
      // What a slow server had not stored when this attempt began may stand there by now.
      meanwhile.isOutdated = server.saves.unanswered && (await server.holdsMoreThan(changedata))
      if (meanwhile.isOutdated) throw new Failed('getBusinessInfo', true)
      this.stay()
      const { requestid, currentnode: currentNode } = page
      return await this.decide({ currentNode, requestid, workflowid: page.opened.mainJson.workflowid, type: '1' })
    } catch (end) {
      await draft.undo()
      if (!meanwhile.isOutdated) return this.findOut(end)
      this.stay()
      return again ? again() : this.askToLook()
    }
  }

  /** The same for handing it back. What can't be read, shown or taken back holds no return up. */
  async back(): Promise<boolean> {
    const { page, submission } = this
    if (await this.look()) return true
    this.tell()
    try {
      await submission.updates.takeBack()
      const leftovers = this.isShown ? page.server.leftovers() : []
      if (leftovers.length) await this.save(leftovers).catch(end => end instanceof Failed || Promise.reject(end))
      return await this.decide({ ...page.ids, workflowid: page.opened.mainJson.workflowid })
    } catch (end) {
      return this.findOut(end)
    }
  }

  /** Shows what has happened since he looked; true when the request is no longer his to decide here. */
  private async look(): Promise<boolean> {
    const { page, submission, decision } = this
    const isReady = page.status === 'ready'
    try {
      if (isReady) await page.scheduler.settled()
      this.meanwhile.begin()
      const learn = () => (isReady ? page.server.learn().then(() => undefined, endOf) : undefined)
      const [isAnswered, failure] = await Promise.all([submission.history.read(), learn()])
      // What gets no answer takes long enough for another change.
      const end = failure ?? (isAnswered ? undefined : await learn())
      if (await this.hasLeft()) return true
      this.isShown = isReady && !end && (await this.catchUp())
      if (this.isShown || decision.endpoint === 'backFlow') return false
      throw end ?? page.refuse(incomplete)
    } finally {
      // Nobody approves what has only now come into the form.
      submission.news.compare(this.seen, page.sheet.view())
    }
  }

  /** Whether somebody has moved the request on, if only the approver himself at another place, or by a decision whose answer was lost. */
  private async hasLeft(): Promise<boolean> {
    const { page, submission, decision } = this
    const { decisions, news, history } = submission
    const place = await decisions
      .findRequest(decision.endpoint)
      .catch(() => page.refuse('暂时无法确认该流程是否仍在您的待办中，请稍后再试'))
    if (place === 'gone' || place === 'elsewhere') return this.leave(place)
    this.isUnsure = place === 'unsure'
    if (place === 'again') {
      news.add('entries', ...history.wordsSince)
      submission.beginAnew()
    }
    return false
  }

  /** Brings the form to the state of the server, and all its rules to their end; false when that must be tried again. */
  private async catchUp(): Promise<boolean> {
    const { page, submission } = this
    const { news, history } = submission
    const { server } = page
    if (server.isAhead || page.arrived!.isReturned !== history.holdsReturn) {
      const lost = await page.reopen()
      if (!lost) return false
      news.add('lost', ...lost)
      news.add('clashes', ...page.replay.clashes(server.news))
      server.caughtUp()
      // Should an earlier decision be carried out after all, it was made of something else than shows by now.
      submission.savedEdits &&= -1
    }
    this.dropHiddenSlips()
    void page.loadFiles()
    return page.scheduler.finish()
  }

  /** Ends the attempt when there is anything that he must know. */
  private tell() {
    const { decisions, news, history, updates } = this.submission
    if (this.isUnsure) news.add('entries', ...decisions.takeUnsure())
    news.add('entries', ...history.takeNews())
    if (this.decision.endpoint === 'backFlow') news.add('elsewhere', ...updates.takeNews())
    const told = news.take()
    if (told.length) this.askToLook(told)
  }

  private askToLook(details: string[] = []): never {
    const { page, submission, decision } = this
    const message = `表单数据已更新，请核对后再${decision.endpoint === 'backFlow' ? '退回' : '提交'}`
    submission.secondLooks++
    if (!details.length) page.refuse(message)
    const words = [message, ...details].join('\n\n')
    page.around.alert(words)
    throw new Ended(words)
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
  private async prepare(draft: Draft): Promise<ChangeSet[]> {
    const { page, meanwhile } = this
    const { sheet, opened, scheduler, server } = page
    const ask = async (rule: AnyRule) => {
      const end = await scheduler.ask(rule)
      if (end instanceof Overtaken) this.stay()
      if (end instanceof Ended) page.fault = faultNamedIn(end.message, sheet.items, sheet.formData, sheet)
      if (end) throw end
    }
    meanwhile.isChecking = true
    try {
      for (const rule of opened.rules.submitBefore) {
        await ask(rule)
        if (!(await draft.follow())) page.refuse(incomplete)
      }
      await meanwhile.beforeSending()
      return server.withLeftovers(page.changes())
    } finally {
      meanwhile.isChecking = false
    }
  }

  private async save(changedata: ChangeSet[]) {
    const { page } = this
    const { workflowid } = page.opened.mainJson
    try {
      await page.call('saveLayoutBusinessInfo', { ...page.ids, workflowid, changedata })
    } catch (failure) {
      page.server.remember(changedata, failure instanceof Failed && failure.unsure ? 'none' : 'refused')
      throw failure
    }
    page.server.remember(changedata, 'saved')
  }

  private async decide(body: Values): Promise<true> {
    const { submission, decision } = this
    const isSure = await submission.decisions.send(decision, body)
    if (isSure) submission.decided = decision.endpoint
    return this.leave(isSure ? 'decided' : 'gone')
  }

  /** After a failure: what was sent may have been carried out, and what was saved stands there in the server's own shape. */
  private async findOut(end: unknown): Promise<boolean> {
    if (!(end instanceof Failed)) throw end
    const { decisions, history } = this.submission
    const { server } = this.page
    const find = async () => {
      // Without a connection, there is time to ask until he tries again.
      if (!decisions.areAnswered && (await history.read())) return decisions.findRequest(this.decision.endpoint).catch(() => undefined)
    }
    const [place] = await Promise.all([find(), server.saves.expectRows && server.learn().catch(() => {})])
    if (place === 'gone' || place === 'elsewhere') return this.leave(place)
    throw end
  }

  /** The request has left him. Where no answer says by what decision, the approval history does, in its words. */
  private async leave(place: 'decided' | 'gone' | 'elsewhere'): Promise<true> {
    const { page, submission, decision } = this
    const { history } = submission
    const told: string[] = []
    if (place !== 'decided') {
      // It may have been decided since the last reading.
      await history.read()
      const words = history.wordsSince
      told.push(words.length ? ['该流程已经流转：', ...words].join('\n') : '该流程已经流转，办理结果请在“已办事项”中查看')
    }
    if (decision.endpoint !== 'backFlow' && !submission.isStored) told.push('您之后的修改未能保存')
    if (place === 'elsewhere') told.push(elsewhere)
    submission.isElsewhere = place === 'elsewhere'
    if (told.length) page.around.alert(told.join('\n\n'))
    return true
  }

  /** Goes on only while the form stands as it was checked. */
  private stay() {
    const { page, edits } = this
    page.absence.hold()
    if (page.edits !== edits) this.askToLook()
  }
}
