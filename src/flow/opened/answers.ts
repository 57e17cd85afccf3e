import type { FormPage } from './form-page'
import type { Values } from '../records'

type Reply = Awaited<ReturnType<FormPage['around']['request']>>

/** What the server answered the rules that fill the form. */
export class Answers {
  private readonly known = new Map<string, string>()
  /** What was asked of its clock. */
  private readonly times = new Map<string, Reply>()

  constructor(private readonly page: FormPage) {}

  note(endpoint: string, body: Values, reply: Reply) {
    const question = JSON.stringify([endpoint, body])
    if (/^server(Date|Time)$/.test(body.queryName) || body.fieldType === '$currentdatetime$') this.times.set(question, reply)
    else if (/Sqls?$|^getApproveLog/.test(endpoint)) this.known.set(question, JSON.stringify(reply.data))
  }
  startClock() {
    this.times.clear()
  }
  /** The time that he has seen stamped: it is no news that the clock goes on when the request is opened anew. */
  timeOf(endpoint: string, body: Values): Reply | undefined {
    return this.times.get(JSON.stringify([endpoint, body]))
  }
  forget() {
    this.known.clear()
  }

  /** Asks everything again. What gets no answer may have changed. */
  async haveChanged(): Promise<boolean> {
    if (this.known.size) this.page.submission.attempt?.meanwhile.lookingUp()
    const again = [...this.known].map(async ([question, before]) => {
      const [endpoint, body] = JSON.parse(question)
      return JSON.stringify(await this.page.call(endpoint, body).catch(() => undefined)) !== before
    })
    return (await Promise.all(again)).some(Boolean)
  }
}
