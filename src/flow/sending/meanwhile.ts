import { Failed } from '../ended'
import type { FormPage } from '../opened/form-page'
import type { History } from './history'

/** Rules wait for look-ups and for answers of the approver: an attempt goes on only if the request is still the same then. */
export class Meanwhile {
  /** The last checks are under way. */
  isChecking = false
  /** Something has changed since the attempt has read the request. */
  isOutdated = false
  /** Rules have waited for look-ups since then. */
  private hasWaited = false

  constructor(
    private readonly page: FormPage,
    private readonly history: History,
  ) {}

  /** The request is about to be read. */
  begin() {
    this.hasWaited = false
  }
  lookingUp() {
    this.hasWaited = true
  }

  /** Waits for the answer to a rule's question, which may stand open for long. */
  async across<X>(question: () => Promise<X>): Promise<X> {
    const hasChanged = await this.page.server.watch()
    const answer = await question()
    if (answer) await this.endIf(hasChanged)
    return answer
  }

  /** Look-ups take their time, too. Once an update was sent, a reading no longer tells who changed the request. */
  async beforeSending() {
    const { server, absence } = this.page
    if (!this.isChecking) return
    if (this.hasWaited && !server.updates.length) await this.endIf(await server.watch())
    absence.hold()
    // A rule may have passed over the end of its question.
    if (this.isOutdated) throw new Failed('getBusinessInfo', true)
  }

  private async endIf(hasChanged: () => Promise<boolean>) {
    const { history } = this
    const [isOutdated, isAnswered] = await Promise.all([hasChanged(), history.read()])
    this.isOutdated ||= isOutdated || history.news.length > 0 || (!isAnswered && (await hasChanged()))
    if (this.isOutdated) throw new Failed('getBusinessInfo', true)
    this.hasWaited = false
  }
}
