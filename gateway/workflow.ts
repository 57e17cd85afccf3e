import { now } from '../src/utils/dates'
import { type Person, Refusal } from './call'
import { newId } from './accounts/cipher'
import type { Database } from './database'
import { idFrom } from './make/chance'

/** What the workflow system keeps of requests: their nodes, who has handled them, and who is to. */
export const workflowTables = `
  create table workflowinfo (id text, maintable text, objname text, primary key (id, maintable));
  create table nodeinfo (
    id text primary key, objname text default '', workflowid text default '', maintable text default '', layoutid text default '',
    dsporder integer default 0, quick integer default 0
  );
  create index nodeinfo_workflowid on nodeinfo (workflowid);
  create index nodeinfo_layout on nodeinfo (maintable, layoutid);
  create table requestbase (
    id text primary key, requestname text default '', workflowid text default '', maintable text default '', currentnodeid text default '',
    creater text default '', createdate text default '', createtime text default '', updatetime text default '',
    isdelete integer default 0, isfinished integer default 0, site text default ''
  );
  create view formbase as select * from requestbase;
  create view requestinfo as select id as requestid, currentnodeid from requestbase;
  create table requeststep (
    id text primary key, requestid text default '', nodeid text default '', operator text default '', receivedate text default '',
    isreceived integer default 0, submitdate text default '', isdelete integer default 0
  );
  create index requeststep_requestid on requeststep (requestid);
  create index requeststep_node on requeststep (nodeid, operator, submitdate);
  create index requeststep_operator on requeststep (operator, submitdate);
  create table requestlog (
    id text primary key, requestid text default '', stepid text default '', logtype text default '', operator text default '',
    operatedate text default '', operatetime text default '', remark text default ''
  );
  create index requestlog_requestid on requestlog (requestid);
  create table requestcollection (person text, requestid text, primary key (person, requestid));
  create table requestforward (requestid text, person text, sender text, primary key (requestid, person));
  create table requestupdate (stepid text, queryname text, asked text, primary key (stepid, queryname));
  create table requestbooking (requestid text, queryname text, tablename text, columnname text, target integer, amount numeric);
  create table filing (id text primary key, latest integer);
  create table dual (dummy text);
  insert into dual values ('X');
  create table docattach (objid text default '', attachid text default '', attachtype numeric default 0);
`

/** What was done at a step. */
export const logTypes = {
  submit: '402881e50c5b4646010c5b5afd17000a',
  back: '402881e50c5b4646010c5b5afd17000b',
  forward: '402881e50c5b4646010c5b5afd17000c',
}

export interface Step {
  id: string
  requestid: string
  nodeid: string
  operator: string
}
interface Node {
  id: string
  objname: string
  workflowid: string
  maintable: string
  layoutid: string
  dsporder: number
  quick: number
}

export const nodeOf = (db: Database, id: string) => db.get<Node>('select * from nodeinfo where id = ?', id)

/** The step that waits for this person; nothing when the request is not his to handle. */
export const waitingStep = (db: Database, requestid: string, person: string) =>
  db.get<Step>(
    `select s.* from requeststep s join requestbase r on r.id = s.requestid
     where s.requestid = ? and s.operator = ? and s.submitdate = '' and r.isdelete = 0`,
    requestid,
    person,
  )

/** Whoever had or has to do with a request may read it, until it is deleted. */
export const mayRead = (db: Database, requestid: string, person: string, deleted = false) =>
  !!db.get(
    `select 1 from requestbase r where r.id = ?1 and r.isdelete <= ?3 and (r.creater = ?2
       or exists (select 1 from requeststep where requestid = r.id and operator = ?2)
       or exists (select 1 from requestforward where requestid = r.id and person = ?2))`,
    requestid,
    person,
    Number(deleted),
  )
export function checkReader(db: Database, requestid: string, person: string) {
  if (!mayRead(db, requestid, person)) throw new Refusal('您没有查看该流程的权限')
}

/** Notes what somebody did with a request; under the same `id` once. */
function log(
  db: Database,
  step: Pick<Step, 'id' | 'requestid' | 'operator'>,
  type: keyof typeof logTypes,
  remark: string,
  at: string,
  id = newId(),
) {
  const [operatedate, operatetime] = at.split(' ') as [string, string]
  const { id: stepid, requestid, operator } = step
  db.insert('requestlog', [{ id, requestid, stepid, logtype: logTypes[type], operator, operatedate, operatetime, remark }], 'or ignore')
}

function leave(db: Database, step: Step, type: 'submit' | 'back', opinion: string) {
  const at = now()
  db.run('update requeststep set submitdate = ? where id = ?', at, step.id)
  log(db, step, type, opinion, at)
  db.run('update requestbase set updatetime = ? where id = ?', at, step.requestid)
}
function arrive(db: Database, requestid: string, nodeid: string, operator: string) {
  db.insert('requeststep', [{ id: newId(), requestid, nodeid, operator, receivedate: now() }])
  db.run('update requestbase set currentnodeid = ? where id = ?', nodeid, requestid)
}

/** Whoever the company's rules would name: here the demonstration's two people hand requests to each other. */
const nextPerson = (db: Database, person: string) =>
  db.get<{ id: string }>("select id from humres where loginname in ('clerk', 'demo') and id <> ? order by loginname", person)!.id

/** What this person decided last of a request, at one node or at any. */
const lastDone = (db: Database, requestid: string, person: string, nodeid = '') =>
  db.get<{ logtype: string }>(
    `select l.logtype from requestlog l join requeststep s on s.id = l.stepid
     where l.requestid = ? and l.operator = ? and ? in ('', s.nodeid) and l.logtype <> ? order by l.rowid desc`,
    requestid,
    person,
    nodeid,
    logTypes.forward,
  )?.logtype

/** Hands a request to the next node, or ends it. A repeat changes nothing. */
export function submit(db: Database, person: Person, requestid: string, nodeid: string, opinion: string) {
  const step = waitingStep(db, requestid, person.id)
  if (step?.nodeid !== nodeid) {
    if (lastDone(db, requestid, person.id, nodeid) === logTypes.submit) return
    throw new Refusal('该流程已不在此节点，请刷新列表')
  }
  const { workflowid, maintable, dsporder } = nodeOf(db, nodeid)!
  const next = db.get<Node>(
    'select * from nodeinfo where workflowid = ? and maintable = ? and dsporder > ? order by dsporder',
    workflowid,
    maintable,
    dsporder,
  )
  db.together(() => {
    leave(db, step, 'submit', opinion)
    if (next) arrive(db, requestid, next.id, nextPerson(db, person.id))
    else db.run('update requestbase set isfinished = 1 where id = ?', requestid)
  })
}

/** The step before this one, to which a request can go back. */
export const stepBefore = (db: Database, { requestid, nodeid }: Step) =>
  db.get<Step>(
    `select s.* from requeststep s join nodeinfo n on n.id = s.nodeid
     where s.requestid = ? and s.submitdate <> '' and n.dsporder < (select dsporder from nodeinfo where id = ?)
     order by n.dsporder desc, s.rowid desc`,
    requestid,
    nodeid,
  )

/** Hands a request back to whoever sent it. A repeat changes nothing. */
export function sendBack(db: Database, person: Person, requestid: string, opinion: string) {
  const step = waitingStep(db, requestid, person.id)
  if (!step) {
    if (lastDone(db, requestid, person.id) === logTypes.back) return
    throw new Refusal('该流程已不在您的待办中，请刷新列表')
  }
  const before = stepBefore(db, step)
  if (!before) throw new Refusal('该流程没有可以退回的节点')
  db.together(() => {
    leave(db, step, 'back', opinion)
    arrive(db, requestid, before.nodeid, before.operator)
  })
}

/** Whoever wrote a request may delete it while it is his to handle. A repeat changes nothing. */
export function deleteRequest(db: Database, person: Person, requestid: string) {
  const request = db.get('select creater, isdelete from requestbase where id = ?', requestid)
  if (request?.creater !== person.id) throw new Refusal('只有发起人可以删除该流程')
  if (request.isdelete) return
  if (!waitingStep(db, requestid, person.id)) throw new Refusal('该流程正在审批中，不能删除')
  db.run('update requestbase set isdelete = 1, updatetime = ? where id = ?', now(), requestid)
}

/** Lets others read a request. Whoever could already is told the new words; `id` tells a repeat from another time. */
export function forward(db: Database, person: Person, requestid: string, people: string[], remark: string, id: string) {
  checkReader(db, requestid, person.id)
  const step = db.get<Step>('select * from requeststep where requestid = ? order by operator = ? desc, rowid desc', requestid, person.id)!
  const known = people.flatMap(one => db.all('select id, objname from humres where id = ?', one))
  if (!known.length) return
  const words = [`转发给${known.map(({ objname }) => objname).join('、')}`, remark].filter(Boolean).join('：')
  db.together(() => {
    db.insert(
      'requestforward',
      known.map(one => ({ requestid, person: one.id, sender: person.id })),
      'or ignore',
    )
    log(db, { ...step, operator: person.id }, 'forward', words, now(), idFrom(id, words))
  })
}
