import { Failed } from '../ended'
import type { FormPage } from '../opened/form-page'
import type { Values } from '../records'
import { type Entry, hasOpinion, type History } from './history'
import type { News } from './news'

const unconfirmed = '上次办理的结果未能确认，该流程仍在您的待办中'
const backAgain = '您上次的办理已经生效，该流程又回到了您的待办中'

export interface Decision {
  endpoint: 'submitWorkflow' | 'backFlow'
  opinion: string
  /** Of what the approver did, this was sent with it. */
  round?: number
}

/** Which of these decisions stands in the history; where it does not tell, the latest. */
const recorded = (decisions: Decision[], entries: Entry[] = []) =>
  decisions
    .toReversed()
    .toSorted((a, b) => b.opinion.length - a.opinion.length)
    .find(({ opinion }) => entries.some(entry => hasOpinion(entry, opinion))) ?? decisions.at(-1)!

/** Sends decisions, and finds out what became of those that got no answer: they may be carried out at any time. */
export class Decisions {
  /** The request has come back to the approver while its form stood open. */
  isBack = false
  private lost: Decision[] = []
  /** The approval history before the first of them. */
  private before?: Entry[]
  /** He knows that nobody can tell what became of them. */
  private isUnconfirmed = false

  constructor(
    private readonly page: FormPage,
    private readonly history: History,
    private readonly news: News,
  ) {}

  /** Gives the decision that is on record by then. */
  async send(endpoint: Decision['endpoint'], body: Values & { opinion: string }): Promise<Decision> {
    const { page, history, lost } = this
    const round = endpoint === 'submitWorkflow' ? page.replay.endRound() : undefined
    const decision = { endpoint, opinion: body.opinion, round }
    if (!lost.length) this.before = history.entries
    try {
      await page.call(endpoint, body)
    } catch (failure) {
      if (failure instanceof Failed && failure.unsure) {
        lost.push(decision)
        this.isUnconfirmed = false
      }
      throw failure
    }
    if (!lost.length) return decision
    // A slow server may have carried out an earlier one, and answered this with nothing left to do.
    await history.read()
    return recorded([...lost, decision], history.decidedSince(this.before))
  }

  /** The decision that got no answer and was carried out all the same, when the request has left him with it. */
  async carriedOut(when?: 'at once'): Promise<Decision | undefined> {
    const { page, lost, history, news } = this
    if (!lost.length) return
    const answers = await history.read()
    // Without a connection, there is time to ask until he tries again.
    if (when && !answers) return
    const since = history.since(this.before)
    const own = history.decidedSince(this.before)
    if (own && !own.length) return
    const waits = await page.waits().catch(failure => {
      // Nobody else has had it since.
      if (own && own.length === since!.length) return false
      throw failure
    })
    if (!waits) return recorded(lost, own)
    if (when) return
    if (!own) {
      // Nobody can tell whether it ever left. He must know, but once he does it is up to him.
      if (!this.isUnconfirmed) news.add('entries', unconfirmed)
      this.isUnconfirmed = true
      return
    }
    news.add('entries', ...(page.historyHidden ? [backAgain] : since!.map(({ text }) => text)))
    history.takeNews()
    this.lost = []
    const { round } = recorded(lost, own)
    if (round === undefined) return
    // What was saved from here is the request's own by now.
    page.replay.forget(round)
    page.server.giveAway()
    this.isBack = true
  }
}
