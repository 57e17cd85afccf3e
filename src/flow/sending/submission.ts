import { markRaw } from 'vue'
import { Ended, Missing } from '../ended'
import type { FormPage } from '../opened/form-page'
import { Attempt } from './attempt'
import { type Decision, Decisions } from './decisions'
import { History } from './history'
import { News } from './news'
import { Updates } from './updates'

/** An attempt begins anew by itself when something changed while it was under way, but not for ever. */
const mostBeginnings = 5

/** Brings an approver's decision to the server. What belongs to one tap is its `Attempt`; here is what outlives it. */
export class Submission {
  /** The one under way. */
  attempt?: Attempt
  /** How often the approver was asked to look at the form again. */
  secondLooks = 0
  /** What he has decided; nothing when that was not answered, and he was told what the approval history says instead. */
  decided?: Decision['endpoint']
  /** The request waits for him at another node, so that it must be opened there. */
  isElsewhere = false
  readonly history: History
  readonly decisions: Decisions
  /** What has come into the form, and he has yet to be told: also by an attempt that ended before it could. */
  readonly news = new News()
  readonly updates: Updates
  /** His last tap came while the form was still loading, and he was told to wait. */
  isTooEarly = false
  /** How far his changes had come when all of them were stored. */
  savedEdits = 0

  constructor(readonly page: FormPage) {
    this.history = new History(page)
    this.decisions = new Decisions(page, this.history)
    this.updates = new Updates(page)
  }

  get running(): boolean {
    return !!this.attempt
  }
  /** Nothing that he has changed is still to be saved. */
  get isStored(): boolean {
    const { edits } = this.page
    return !edits || edits === this.savedEdits
  }

  /** True when the request has left him, or this node. */
  submit(opinion: string): Promise<boolean> {
    const decision: Decision = { endpoint: 'submitWorkflow', opinion }
    let beginnings = 0
    return this.alone(decision, () =>
      this.page.replay.attempt(again => this.begin(decision).submit(++beginnings < mostBeginnings ? again : undefined)),
    )
  }

  /** Hands the request back to whoever sent it. */
  back(opinion: string): Promise<boolean> {
    const decision: Decision = { endpoint: 'backFlow', opinion }
    return this.alone(decision, () => this.begin(decision).back())
  }

  /** The request was decided, and has come to him anew: what was saved from here is its own by now, and what he did for it is done. */
  beginAnew() {
    const { page, decisions, history, updates } = this
    page.startClock()
    page.replay.forget()
    page.server.giveAway()
    decisions.forget()
    updates.forget()
    history.beginAnew()
  }

  private begin(decision: Decision): Attempt {
    return (this.attempt = markRaw(new Attempt(this, decision)))
  }

  private async alone(decision: Decision, work: () => Promise<boolean>): Promise<boolean> {
    const { page } = this
    if (this.running) return false
    this.isTooEarly = false
    let end: unknown
    try {
      return await work()
    } catch (caught) {
      end = caught
      if (end instanceof Missing) page.around.alert(end.words)
      if (end instanceof Ended) return false
      page.report(end)
      page.around.alert('提交异常，请联系信息管理部进行处理')
      return false
    } finally {
      this.attempt = undefined
      page.absence.tell(decision, end)
    }
  }
}
