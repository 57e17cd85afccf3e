import type { FormPage } from '../opened/form-page'
import { Failed } from '../ended'
import type { Values } from '../records'

/** What rules had the server change for decisions that were not taken. It stands outside the request, or nobody knows where, and no save takes it back. */
export class Updates {
  private readonly names = new Set<string>()
  /** He knows what they have changed elsewhere. */
  private isTold = false

  constructor(private readonly page: FormPage) {}

  /** Sends one. Without an answer it may have been carried out. */
  async send<Reply extends { data?: any }>({ queryName, sqllist = [{ queryName }] }: Values, update: () => Promise<Reply>): Promise<Reply> {
    const note = () => {
      for (const { queryName } of sqllist) if (queryName) this.names.add(queryName)
      this.isTold = false
    }
    try {
      const reply = await update()
      if (reply.data) note()
      return reply
    } catch (failure) {
      if (failure instanceof Failed && failure.unsure) note()
      throw failure
    }
  }

  /** What somebody must correct by hand, in words for whoever returns the request. He is told once. */
  takeNews(): string[] {
    const { elsewhere } = this.page.opened
    const news = this.isTold ? [] : [...this.names].flatMap(name => elsewhere[name] ?? [])
    this.isTold = true
    return news
  }

  /** Of a request that goes back, no amount stays booked: a list of updates takes the place of the one before. */
  async takeBack() {
    const { page, names } = this
    if (names.size) await page.call('updateTableRecordListBySqls', { ...page.ids, sqllist: [] }).catch(() => {})
  }

  /** The decision was taken. */
  forget() {
    this.names.clear()
  }
}
