import type { Call, Endpoints } from '../call'
import type { RequestRow, WorkflowNumber } from '../../src/utils/replies'

/** The older lists go back so far. */
const lastMonth = "date('now', 'localtime', '-30 days')"
const arrived = 's.receivedate'
/** What was only forwarded to the user may not have been handled by anybody. */
const left = "iif(s.submitdate = '', s.receivedate, s.submitdate)"
/** A request's card; `s` is the step through which the user has to do with it. */
const card = (date: string) => `
  select r.id as requestid, r.requestname, r.workflowid, w.objname as workflowname, s.nodeid as currentnode, n.objname as requestnode,
    c.objname as creator, substr(${date}, 1, 16) as receivedate, c.headerurl as userimage, '0' as isshield,
    cast(s.isreceived as text) as isreceived, '' as tag, '' as postsetid, r.site, s.id as stepid
  from requeststep s join requestbase r on r.id = s.requestid join nodeinfo n on n.id = s.nodeid
    join workflowinfo w on w.id = r.workflowid and w.maintable = r.maintable join humres c on c.id = r.creater
  where r.isdelete = 0`

const lastStep = 's.rowid = (select max(rowid) from requeststep where requestid = r.id)'
const handled = `s.operator = ?1 and s.submitdate >= ${lastMonth}
  and s.rowid = (select max(rowid) from requeststep where requestid = r.id and operator = ?1 and submitdate <> '')`
/** Which requests each list holds, for the person `?1`. */
const lists = {
  todo: "s.operator = ?1 and s.submitdate = ''",
  done: `r.isfinished = 0 and (${handled} or exists (select 1 from requestforward f where f.requestid = r.id and f.person = ?1)
    and not exists (select 1 from requeststep where requestid = r.id and operator = ?1) and ${lastStep})`,
  ended: `r.isfinished = 1 and ${handled}`,
  own: `r.creater = ?1 and r.createdate >= ${lastMonth} and ${lastStep}`,
  collected: `exists (select 1 from requestcollection k where k.requestid = r.id and k.person = ?1)
    and ${lastStep}`,
}

/** What the BPM system's page wants to know of its task. */
function withSite({ site, stepid, ...row }: RequestRow & { site: string; stepid: string }): RequestRow {
  if (site !== 'bpm') return row
  const task = {
    status: 'todo',
    ownerId: '',
    assigneeId: '',
    isbpmtask: '1',
    procInstId: stepid,
    isRead: row.isreceived,
    nodeId: row.currentnode,
  }
  return { ...row, bpmsource: 'ht', ...task }
}

const list =
  (which: keyof typeof lists, date = arrived) =>
  ({ current = 1, size = 15, requestname = '', workflowid = '', workflowids, updatetime = '' }: any, { db, user }: Call) =>
    db
      .all<Parameters<typeof withSite>[0]>(
        `${card(date)} and ${lists[which]} and instr(r.requestname, ?2) and ?3 in ('', r.workflowid) and ${date} >= ?4
           and (?5 = '' or instr(',' || ?5 || ',', ',' || r.workflowid || ','))
         order by ${date} desc, r.id limit ?6 offset ?7`,
        user.id,
        String(requestname),
        String(workflowid),
        String(updatetime),
        Array.isArray(workflowids) ? workflowids.join() : '',
        Number(size),
        (Number(current) - 1) * Number(size),
      )
      .map(withSite)

const todo = `(${card(arrived)} and ${lists.todo})`

export const flowLists: Endpoints = {
  getApprovalTodoList: list('todo'),
  getApprovalDoneList: list('done', left),
  getApprovalEndList: list('ended', left),
  getMyFlowList: list('own'),
  // Collected notices are kept with the notices.
  listMyCollection: (body, call) => (String(body.type) === '2' ? [] : list('collected')(body, call)),
  countApprovalTodo: (_, { db, user }) => db.get(`select count(*) as count from ${todo}`, user.id)!.count,
  getPersonalTodoWorkflowNumList: (_, { db, user }) =>
    db.all<WorkflowNumber>(
      `select workflowid, workflowname, count(*) as workflownum, case site when 'bpm' then 'ht' else '' end as bpmsource
       from ${todo} group by workflowid order by workflownum desc, workflowname`,
      user.id,
    ),
  setTodoRecordRead: ({ requestid }, { db, user }) => {
    db.run('update requeststep set isreceived = 1 where requestid = ? and operator = ?', requestid, user.id)
  },
}
