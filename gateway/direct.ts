import { readSettings } from '../scripts/settings.mjs'
import type { Form } from '../src/flow/definition/form'
import { type Call, Refusal } from './call'
import { Database } from './database'
import { endpoints } from './endpoints'
import type { Failure } from './failures'
import { fill } from './make'
import { findPerson } from './accounts/sessions'

export interface Reply {
  code: number
  msg: string
  data: any
}
type Trouble = Extract<Failure['kind'], 'refuse' | 'dropBefore' | 'dropAfter'>
const copy = (value: unknown) => JSON.parse(JSON.stringify(value ?? null))

/** The stand-in without a server, for tests: each has its own data, in memory, of the given forms or of all. */
export function makeBackend(...only: Form<any, any>[]) {
  const db = new Database()
  db.together(() => fill(db, only.length ? only : undefined))
  const settings = readSettings()

  const backend = {
    db,
    /** Asked before each call what is to go wrong: a refusal, or an answer lost before or after the work was done. */
    trouble: undefined as ((endpoint: string, body: any) => Trouble | undefined) | undefined,

    /** Whoever signs in with this name. Calls resolve with the reply, refusals included, and reject without one. */
    as(loginname: string) {
      const user = findPerson(db, 'loginname', loginname)
      if (!user) throw new Error(`nobody signs in as ${loginname}`)
      const call = { db, settings, user, device: '', token: '' } satisfies Call
      return {
        user,
        async call(endpoint: string, body: object = {}): Promise<Reply> {
          const work = endpoints[endpoint]
          if (!work) throw new Error(`no endpoint ${endpoint}`)
          const trouble = backend.trouble?.(endpoint, body)
          if (trouble === 'refuse') return { code: 500, msg: '服务器拒绝了本次操作', data: null }
          if (trouble === 'dropBefore') throw new Error('no reply')
          try {
            const data = copy(await work(copy(body), call))
            if (trouble === 'dropAfter') throw new Error('no reply')
            return { code: 200, msg: '', data }
          } catch (fault) {
            if (fault instanceof Refusal) return { code: fault.code, msg: fault.message, data: null, ...fault.beside }
            throw fault
          }
        },
      }
    },

    /** The sample request that waits for `demo` at a layout, as the list would open it. */
    sample(table: string, layoutid: string, workflowid = '') {
      return db.get<{ requestid: string; currentnode: string; workflowid: string }>(
        `select s.requestid, s.nodeid as currentnode, n.workflowid from nodeinfo n join requeststep s on s.nodeid = n.id
         join humres h on h.id = s.operator
         where n.maintable = ? and n.layoutid = ? and ? in ('', n.workflowid) and s.submitdate = '' and h.loginname = 'demo' order by s.rowid`,
        table,
        layoutid,
        workflowid,
      )!
    },
    close: () => db.close(),
  }
  return backend
}
export type Backend = ReturnType<typeof makeBackend>
