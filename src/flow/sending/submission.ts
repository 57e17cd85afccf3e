import type { ChangeSet } from './changes'
import { Draft } from './draft'
import { Ended, Failed, Overtaken } from '../ended'
import type { FormPage } from '../opened/form-page'
import { type Decision, Decisions } from './decisions'
import { History } from './history'
import { useComputer } from '../definition/outline'
import { isUnseen } from '../opened/unseen'
import type { Difference, Values } from '../records'
import { News } from './news'
import type { AnyRule } from '../opened/run'
import { faultNamedIn, hiddenSlips, validate } from './validate'

const mustLook = (endpoint: Decision['endpoint']) => `表单数据已更新，请核对后再${endpoint === 'backFlow' ? '退回' : '提交'}`
const incomplete = '表单数据未能完整加载，请稍后再试'
const tooLate = '该流程在上次提交时已经流转，之后的修改未能保存'
/** An attempt begins anew by itself when something changed while it was under way, but not for ever. */
const mostBeginnings = 5

/**
 * Brings an approver's decision to the server: checks, saves what changed, submits; or hands the request back.
 * Each attempt first learns what has happened by now, so that nothing is approved unseen, stored twice or submitted twice.
 */
export class Submission {
  running = false
  /** How often the approver was asked to look at the form again. */
  secondLooks = 0
  /** How the request has left him. */
  decided?: Decision['endpoint']
  /** The last checks are under way. */
  isChecking = false
  readonly history: History
  private readonly news = new News()
  private readonly decisions: Decisions
  /** How far the approver's changes had come when all of them were stored. */
  private stored = 0
  /** Changes on the server that are not in the form yet, and those with which it has not been opened. */
  private learnt: Difference[] = []
  private behind: Difference[] = []
  /** Rules have waited for look-ups since the request was read. */
  private hasWaited = false
  /** Something has changed while the attempt was under way. */
  private isOutdated = false

  constructor(private readonly page: FormPage) {
    this.history = new History(page)
    this.decisions = new Decisions(page, this.history, this.news)
  }

  /** True when the request has left him. */
  submit(opinion: string): Promise<boolean> {
    return this.alone(() => {
      let beginnings = 0
      return this.page.replay.attempt(again => this.attempt(opinion, ++beginnings < mostBeginnings ? again : undefined))
    })
  }

  /** Hands the request back to whoever sent it. */
  back(opinion: string): Promise<boolean> {
    return this.alone(async () => {
      const { page } = this
      const seen = page.sheet.view()
      const left = await this.decisions.carriedOut()
      if (left) return this.moveOn(left, opinion)
      // What can't be read or shown holds no return up.
      if (page.status === 'ready') await this.look(seen).catch(end => end instanceof Ended || Promise.reject(end))
      else await this.readHistory()
      if (page.left) return false
      this.tell('backFlow')
      return this.decide('backFlow', { ...page.ids, workflowid: page.opened.mainJson.workflowid, opinion }).catch(async end => {
        const left = await this.decisions.carriedOut('at once').catch(() => undefined)
        if (left) return this.moveOn(left, opinion)
        throw end
      })
    })
  }

  private async alone(work: () => Promise<boolean>): Promise<boolean> {
    const { page } = this
    if (this.running) return false
    this.running = true
    try {
      return await work()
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
    this.hasWaited = true
  }

  /** Look-ups take their time, too. Once an update was sent, a reading no longer tells who changed the request. */
  async beforeSending() {
    const { server, left } = this.page
    if (!this.isChecking) return
    if (this.hasWaited && !server.updates.length) await this.endIf(await server.watch())
    // A rule may have passed over the end of its question.
    if (this.isOutdated || left) throw new Failed('getBusinessInfo', true)
  }

  private async endIf(hasChanged: () => Promise<boolean>) {
    const [isOutdated, isAnswered] = await Promise.all([hasChanged(), this.history.read()])
    this.isOutdated ||= isOutdated || this.history.news.length > 0 || (!isAnswered && (await hasChanged()))
    if (this.isOutdated) throw new Failed('getBusinessInfo', true)
    this.hasWaited = false
  }

  /** `again` begins anew; missing when that has been done too often. */
  private async attempt(opinion: string, again?: () => Promise<boolean>): Promise<boolean> {
    const { page } = this
    const { sheet } = page
    if (page.status !== 'ready') page.refuse(page.status === 'loading' ? '表单正在加载，请稍候' : '表单未能加载，请重新加载后再提交')
    if (!page.requestid) page.refuse('流程数据异常（requestid is null），请联系信息管理部')
    page.opinion = opinion
    this.isOutdated = false
    const { edits } = page
    const seen = sheet.view()
    const left = await this.decisions.carriedOut()
    if (left) return this.moveOn(left, opinion)
    await page.scheduler.settled()
    if (page.uploads) page.refuse('附件正在上传，请稍候再提交')
    if (!(await this.look(seen))) page.refuse(incomplete)
    if (isUnseen(page)) page.refuse(useComputer)
    this.tell()

    page.fault = validate(sheet.items, sheet.formData, sheet)
    if (page.fault) page.refuse(page.fault.message)

    // Of a change since the tap, rules may still be at work.
    this.stay(edits)
    const draft = new Draft(page)
    try {
      this.isChecking = true
      const changedata = await this.prepare(draft, edits).finally(() => (this.isChecking = false))
      this.stay(edits)
      if (changedata.length) await this.save(changedata)
      this.stored = edits
      // What a slow server had not stored when this attempt began may stand there by now.
      this.isOutdated = page.server.unanswered && (await page.server.holdsMoreThan(changedata))
      if (this.isOutdated) throw new Failed('getBusinessInfo', true)
      this.stay(edits)
      const { requestid, currentnode: currentNode } = page
      const { workflowid } = page.opened.mainJson
      return await this.decide('submitWorkflow', { currentNode, opinion, requestid, workflowid, type: '1' })
    } catch (end) {
      if (page.left) throw end
      await draft.undo()
      if (this.isOutdated) {
        this.stay(edits)
        return again ? again() : this.askToLook()
      }
      if (!(end instanceof Failed)) throw end
      // What was sent may have been carried out, and what was saved stands there in the server's own shape.
      const [left] = await Promise.all([this.decisions.carriedOut('at once').catch(() => undefined), this.learnRows()])
      if (left) return this.moveOn(left, opinion)
      throw end
    }
  }

  private async learnRows() {
    const { server } = this.page
    if (server.expectsRows) this.learnt.push(...(await server.learn().catch(() => [])))
  }

  /** Shows what has happened since he looked; false when not all of it can be shown now. */
  private async look(seen: string): Promise<boolean> {
    const { page, news } = this
    try {
      await page.scheduler.settled()
      return await this.catchUp()
    } finally {
      // Nobody approves what has only now come into the form.
      news.compare(seen, page.sheet.view())
    }
  }

  private async readHistory(): Promise<boolean> {
    const isAnswered = await this.history.read()
    this.news.add('entries', ...this.history.takeNews())
    return isAnswered
  }

  /** Brings the form to the state of the server, and all its rules to their end. */
  private async catchUp(): Promise<boolean> {
    const { page, news, decisions } = this
    this.hasWaited = false
    const [learnt, isAnswered] = await Promise.all([page.server.learn(), this.readHistory()])
    this.learnt.push(...learnt)
    // What gets no answer takes long enough for another change.
    if (!isAnswered) this.learnt.push(...(await page.server.learn()))
    this.behind.push(...this.learnt)
    if (this.behind.length || decisions.isBack || page.arrived!.isReturned !== this.history.holdsReturn) {
      const lost = await page.reopen(this.learnt.splice(0))
      if (!lost) return false
      news.add('lost', ...lost)
      news.add('clashes', ...page.replay.clashes(this.behind))
      this.behind = []
      decisions.isBack = false
      // Should an earlier decision be carried out after all, it was made of something else than shows by now.
      this.stored = -1
    }
    this.dropHiddenSlips()
    void page.loadFiles()
    return page.scheduler.finish()
  }

  /** Ends the attempt when there is anything that he must know. */
  private tell(endpoint: Decision['endpoint'] = 'submitWorkflow') {
    const news = this.news.take()
    if (news.length) this.askToLook(news, endpoint)
  }

  private askToLook(details: string[] = [], endpoint: Decision['endpoint'] = 'submitWorkflow'): never {
    const { page } = this
    const message = mustLook(endpoint)
    this.secondLooks++
    if (!details.length) page.refuse(message)
    page.around.alert([message, ...details].join('\n\n'))
    throw new Ended(message)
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
    await this.beforeSending()
    return server.withLeftovers(page.changes())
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

  private async decide(endpoint: Decision['endpoint'], body: Values & { opinion: string }): Promise<true> {
    return this.moveOn(await this.decisions.send(endpoint, body), body.opinion)
  }

  /** What was changed since came too late, and the approver must know. */
  private moveOn({ endpoint, opinion: taken }: Decision, opinion: string): true {
    const { page } = this
    this.decided = endpoint
    if (opinion !== taken || (endpoint === 'submitWorkflow' && page.edits !== this.stored)) page.around.alert(tooLate)
    return true
  }

  /** Goes on only while the page is open and stands as it was checked. */
  private stay(edits: number) {
    const { page } = this
    if (page.left) throw new Ended('left')
    if (page.edits !== edits) this.askToLook()
  }
}
