import { Failed } from '../ended'
import type { FormPage } from '../opened/form-page'
import type { Values } from '../records'
import type { History } from './history'

export interface Decision {
  endpoint: 'submitWorkflow' | 'backFlow'
  opinion: string
}
const unconfirmed = '上次办理的结果未能确认，该流程仍在您的待办中'

/**
 * Where a request stands for the approver: still here, here once more after he has decided it, at another node of his, or not with him any more.
 * `unsure`: it stands here, and no history tells whether it has been away.
 */
export type Place = 'here' | 'again' | 'unsure' | 'elsewhere' | 'gone'

/** Sends decisions, and finds out where the request stands by now. Those without an answer may be carried out at any time. */
export class Decisions {
  private unanswered: Decision[] = []
  /** He knows that nobody can tell what became of them. */
  private isUnconfirmed = false

  constructor(
    private readonly page: FormPage,
    private readonly history: History,
  ) {}

  /** False when the answer may mean another decision, which got none: a slow server has carried that out, and found nothing left to do. */
  async send(decision: Decision, body: Values): Promise<boolean> {
    const { page, history, unanswered } = this
    history.begin()
    if (decision.endpoint === 'submitWorkflow') page.replay.endRound()
    try {
      await page.call(decision.endpoint, { ...body, opinion: decision.opinion })
    } catch (failure) {
      if (failure instanceof Failed && failure.unsure) {
        unanswered.push(decision)
        this.isUnconfirmed = false
      }
      throw failure
    }
    return unanswered.every(({ endpoint, opinion }) => endpoint === decision.endpoint && opinion === decision.opinion)
  }

  get areAnswered(): boolean {
    return !this.unanswered.length
  }
  /** What became of them is known. */
  forget() {
    this.unanswered = []
  }
  /** What he must know where nobody can tell. Once he does, it is up to him. */
  takeUnsure(): string[] {
    const lines = this.isUnconfirmed ? [] : [unconfirmed]
    this.isUnconfirmed = true
    return lines
  }

  /** As the history tells that was read last and, where somebody may have moved the request on, the to-do list. */
  async findRequest(endpoint: Decision['endpoint']): Promise<Place> {
    const { page, history, areAnswered } = this
    const { since } = history
    const own = since?.filter(({ by }) => by === 'me')
    const isDecided = own ? own.length > 0 : !areAnswered
    // A return names no node: it would go out from wherever the request waits for him by now.
    if (since ? !since.length : areAnswered && endpoint === 'submitWorkflow') return 'here'
    const isOwnAlone = own?.length === since?.length
    try {
      const row = await page.findWaiting()
      if (!row) return 'gone'
      if (row.currentnode !== page.currentnode) return 'elsewhere'
      if (!isDecided || (isOwnAlone && areAnswered)) return 'here'
      return own ? 'again' : 'unsure'
    } catch (failure) {
      // Nobody else has had it since.
      if (own && isOwnAlone && !areAnswered && !history.hasFailed) return 'gone'
      if (!since && areAnswered) return 'here'
      throw failure
    }
  }
}
