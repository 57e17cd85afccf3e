import type { FormPage } from './form-page'
import type { Values } from '../records'

/** What the server answered the rules that fill the form. */
export class Answers {
  private readonly known = new Map<string, string>()

  constructor(private readonly page: FormPage) {}

  note(endpoint: string, body: Values, data: unknown) {
    // The clock always goes on.
    const isLookup = /Sqls?$|^getApproveLog/.test(endpoint) && !/^server(Date|Time)$/.test(body.queryName)
    if (isLookup) this.known.set(JSON.stringify([endpoint, body]), JSON.stringify(data))
  }
  forget() {
    this.known.clear()
  }

  /** Asks everything again. What gets no answer may have changed. */
  async haveChanged(): Promise<boolean> {
    if (this.known.size) this.page.submission.attempt?.lookingUp()
    const again = [...this.known].map(async ([question, before]) => {
      const [endpoint, body] = JSON.parse(question)
      return JSON.stringify(await this.page.call(endpoint, body).catch(() => undefined)) !== before
    })
    return (await Promise.all(again)).some(Boolean)
  }
}
