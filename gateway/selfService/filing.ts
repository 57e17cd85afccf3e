import { now } from '../../src/flow/definition/values'
import { type Endpoint, type Person, Refusal } from '../call'
import type { Database, Record_ } from '../database'
import { idFrom } from '../make/chance'
import { submit } from '../workflow'
import { type Kind, type KindName, kinds } from './kinds'

/* What the staff send becomes a request of the office portal, which shows it to its writer and its approver. */

export const filedTable = 'create table filedrequest (requestid text primary key, kind text, person text, content text)'
export const workflowOf = (kind: KindName) => (kinds[kind] as Kind).workflowid ?? idFrom('workflow', kind)
export const nodeAt = (kind: KindName, dsporder: number) => idFrom('node', kind, String(dsporder))

/** Stores a request, waiting for its writer to hand it in; gives its id. The same sent again on the same day, after a lost answer, is kept once. */
export function file(db: Database, kind: KindName, writer: Person, content: Record_, at = now()): string {
  const [createdate, createtime] = at.split(' ') as [string, string]
  const text = JSON.stringify(content)
  const id = idFrom(kind, writer.id, createdate, text)
  if (!db.run('insert or ignore into filedrequest values (?, ?, ?, ?)', id, kind, writer.id, text)) return id
  const requestname = String(content.title || `${kinds[kind].name}-${writer.objname}-${createdate}`)
  const nodeid = nodeAt(kind, 0)
  const dates = { createdate, createtime, updatetime: at }
  db.insert('requestbase', [
    { id, requestname, workflowid: workflowOf(kind), currentnodeid: nodeid, creater: writer.id, site: 'portal', ...dates },
  ])
  db.insert('requeststep', [{ id: idFrom(id, 'start'), requestid: id, nodeid, operator: writer.id, receivedate: at, isreceived: 1 }])
  return id
}

const fieldsOf = (kind: KindName) =>
  Object.entries(kinds[kind].fields).map(([key, label]) => ({ key: key.replace('!', ''), label, required: key.endsWith('!') }))

/** Takes a request; a draft stays in its writer's to-do list. */
export const takes =
  (kind: KindName, as: 'draft' | 'final' = 'final'): Endpoint =>
  (content, { db, user }) => {
    const missing = fieldsOf(kind).find(({ key, required }) => required && !content[key])
    if (missing) throw new Refusal(`请填写${missing.label}`)
    db.together(() => {
      const id = file(db, kind, user, content)
      if (as === 'final') submit(db, user, id, nodeAt(kind, 0), '')
    })
  }

/** What a request says, as labels and texts; nothing for one that was not filed here. */
export function detailsOf(db: Database, requestid: string): [string, string][] {
  const filed = db.get('select kind, content from filedrequest where requestid = ?', requestid)
  if (!filed) return []
  const content = JSON.parse(filed.content)
  const files = (key: string) => content[`${key}FileList`]?.map(({ name }: Record_) => name).join('、')
  return fieldsOf(filed.kind)
    .filter(({ key }) => content[key])
    .map(({ key, label }) => [label, String(files(key) || content[`${key}_name`] || content[key])])
}

/** The requests of a kind that have been handed in, each with whether it is approved. */
export const handedIn = (db: Database, kind: KindName): Record_[] =>
  db
    .all(
      `select f.content, f.person, r.isfinished from filedrequest f join requestbase r on r.id = f.requestid
       where f.kind = ? and r.isdelete = 0 and r.currentnodeid <> ? order by f.rowid`,
      kind,
      nodeAt(kind, 0),
    )
    .map(({ content, person, isfinished }) => ({ ...JSON.parse(content), person, approved: !!isfinished }))
