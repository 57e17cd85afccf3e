import { now } from '../../src/utils/dates'
import { type Call, type Endpoint, type Person, Refusal } from '../call'
import type { Database, Record_ } from '../database'
import { readFiled } from '../filed'
import { idFrom } from '../make/chance'
import { logTypes, submit } from '../workflow'
import { type Kind, type KindName, kinds } from './kinds'

/* What the staff send becomes a request of the office portal, which shows it to its writer and its approver. */

export const filedTable = 'create table filedrequest (requestid text primary key, kind text, person text, content text)'
export const workflowOf = (kind: KindName) => (kinds[kind] as Kind).workflowid ?? idFrom('workflow', kind)
export const nodeAt = (kind: KindName, dsporder: number) => idFrom('node', kind, String(dsporder))

const nameOf = (kind: KindName, writer: Person, content: Record_, date: string) =>
  String(content.title || `${kinds[kind].name}-${writer.objname}-${date}`)

/** Stores a request, waiting for its writer to hand it in. */
export function file(db: Database, kind: KindName, writer: Person, id: string, content: Record_, at = now()) {
  const [createdate, createtime] = at.split(' ') as [string, string]
  const nodeid = nodeAt(kind, 0)
  const requestname = nameOf(kind, writer, content, createdate)
  const dates = { createdate, createtime, updatetime: at }
  db.insert('filedrequest', [{ requestid: id, kind, person: writer.id, content: JSON.stringify(content) }])
  db.insert('requestbase', [
    { id, requestname, workflowid: workflowOf(kind), currentnodeid: nodeid, creater: writer.id, site: 'portal', ...dates },
  ])
  db.insert('requeststep', [{ id: idFrom(id, 'start'), requestid: id, nodeid, operator: writer.id, receivedate: at, isreceived: 1 }])
}

/** Brings the latest content to a request that is stored already. Once somebody else has acted on it, its writer learns what stands there. */
function correct(db: Database, kind: KindName, as: Handling, writer: Person, id: string, content: Record_) {
  const { text, isdelete, createdate, currentnodeid } = db.get(
    'select f.content as text, r.* from filedrequest f join requestbase r on r.id = f.requestid where r.id = ?',
    id,
  )!
  if (isdelete) throw new Refusal('该申请已删除，请返回后重新填写')
  if (as === 'draft' && currentnodeid !== nodeAt(kind, 0)) throw new Refusal('该申请已提交，如需修改，请修改后再次提交')
  const changed = text !== JSON.stringify(content)
  const last = db.get(
    `select h.objname, l.logtype from requestlog l join humres h on h.id = l.operator
     where l.requestid = ? and l.operator <> ? and l.logtype <> ? order by l.rowid desc`,
    id,
    writer.id,
    logTypes.forward,
  )
  const isBack = last?.logtype === logTypes.back
  if (last && (changed || isBack)) throw new Refusal(`该申请已提交，且${last.objname}已${isBack ? '退回' : '审批'}，不能在此修改`)
  if (!changed) return
  db.run('update filedrequest set content = ? where requestid = ?', JSON.stringify(content), id)
  db.run('update requestbase set requestname = ?, updatetime = ? where id = ?', nameOf(kind, writer, content, createdate), now(), id)
}

const fieldsOf = (kind: KindName) =>
  Object.entries(kinds[kind].fields).map(([key, label]) => ({ key: key.replace('!', ''), label, required: key.endsWith('!') }))

type Handling = 'draft' | 'final'
/** Takes what the user has written, under this id once; a draft stays in his to-do list. */
export function takeRequest(kind: KindName, as: Handling, id: string, content: Record_, { db, user }: Call) {
  const missing = fieldsOf(kind).find(({ key, required }) => required && !content[key])
  if (missing) throw new Refusal(`请填写${missing.label}`)
  db.together(() => {
    if (db.get('select 1 from filedrequest where requestid = ?', id)) correct(db, kind, as, user, id, content)
    else file(db, kind, user, id, content)
    if (as === 'final') submit(db, user, id, nodeAt(kind, 0), '')
  })
}
export const takes =
  (kind: KindName, as: Handling = 'final'): Endpoint =>
  (body, call) => {
    const { id, content } = readFiled(body, call)
    takeRequest(kind, as, id, content, call)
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
