import { own } from '../../src/utils/own'
import { request as requestField } from '../../src/flow/definition/kinds'
import { now, today } from '../../src/utils/dates'
import { type Call, type Endpoints, Refusal } from '../call'
import type { Database, Record_ } from '../database'
import { forms } from '../forms'
import { thisRequest, thisUser } from '../lookup'
import { lookups } from '../lookups'
import { carryOut, NoRow, takeBack } from '../updates'
import { checkReader, nodeOf, waitingStep } from '../workflow'

interface Question {
  requestid?: string
  queryName: string
  params?: unknown[]
}
/** The questions of a list call are all about its one request. */
interface List {
  requestid?: string
  sqllist: (Question & { key: string })[]
}

const formOf = (db: Database, requestid: string): string =>
  db.get('select maintable from requestbase where id = ?', requestid)?.maintable ?? ''

/** The statement of a look-up, the form's own or one that all share, with the values to bind. */
function statementOf({ requestid = '', queryName, params = [] }: Question, kinds: string[], { db, user }: Call) {
  const own = [lookups[formOf(db, requestid)], lookups.shared].find(list => list && Object.hasOwn(list, queryName))
  const statement = own?.[queryName]!(...params)
  if (!statement || !kinds.includes(statement.kind)) throw new Refusal(`没有名为 ${queryName} 的查询`)
  if (requestid || statement.values.includes(thisRequest)) checkReader(db, requestid, user.id)
  const values = statement.values.map(value => {
    if (value === thisRequest) return requestid
    if (value === thisUser) return user.id
    if (typeof value === 'boolean') return Number(value)
    if (typeof value === 'object' && value) throw new Refusal('查询参数不正确')
    return (value as string | number | null | undefined) ?? null
  })
  return { ...statement, queryName, values }
}

function read(question: Question, kind: 'rows' | 'value', call: Call): Record_[] {
  const { text, values } = statementOf(question, [kind], call)
  return call.db.all(text, ...values)
}

/** Only whoever handles a request changes anything, and only by the updates that the layout of his node names. */
function turnOf(requestid: string, questions: Question[], { db, user }: Call) {
  const step = waitingStep(db, requestid, user.id)
  if (!step) throw new Refusal('该流程已不在您的待办中，不能修改')
  const layoutid = nodeOf(db, step.nodeid)?.layoutid
  const writes = (layoutid && forms.get(formOf(db, requestid))?.open(layoutid)?.writes) || []
  const foreign = questions.find(({ queryName }) => !writes.includes(queryName))
  if (foreign) throw new Refusal(`当前节点不能执行 ${foreign.queryName}`)
  return { step, writes }
}

function updateTableRecordBySql(question: Question, call: Call) {
  const { step } = turnOf(question.requestid ?? '', [question], call)
  try {
    call.db.together(() => carryOut(call.db, step, [statementOf(question, ['update'], call)]))
    return '1'
  } catch (fault) {
    if (fault instanceof NoRow) return ''
    throw fault
  }
}

/** All of them or none. The list, an empty one too, takes the place of what the request has booked. */
function updateTableRecordListBySqls({ requestid = '', sqllist }: List, call: Call) {
  const { step, writes } = turnOf(requestid, sqllist, call)
  const updates = sqllist.map(question => statementOf({ ...question, requestid }, ['update', 'booking'], call))
  call.db.together(() => {
    takeBack(call.db, requestid, writes)
    carryOut(call.db, step, updates)
  })
  return '1'
}

/** Column names in lower case, every value a text. */
const asTexts = (rows: Record_[]) =>
  rows.map(row => Object.fromEntries(Object.entries(row).map(([key, value]) => [key.toLowerCase(), String(value ?? '')])))

const getTableRecordsBySql: Endpoints[string] = (question, call) => asTexts(read(question, 'rows', call))

const valueOf = (question: Question, call: Call) => String(Object.values(read(question, 'value', call)[0] ?? {})[0] ?? '')

const queryBrowserData: Endpoints[string] = (question, call) => {
  const { fieldType = '', pageNo = 1, pageSize = 20, queryValue = '', condition, conditionParams } = question
  const skipped = (pageNo - 1) * pageSize
  // A condition is a look-up that gives the records in place of all that the type has.
  const narrowed = () =>
    asTexts(read({ queryName: condition, params: conditionParams }, 'rows', call))
      .filter(({ objname = '' }) => objname.includes(queryValue))
      .slice(skipped, skipped + pageSize)
  const all = () =>
    call.db.all(
      `select id, objname from browseitem where typeid = ?1 and instr(objname, ?2)
         and (typeid <> ?5 or exists (select 1 from requeststep where requestid = browseitem.id and operator = ?6))
       limit ?3 offset ?4`,
      fieldType,
      queryValue,
      pageSize,
      skipped,
      requestField('').fieldtype,
      call.user.id,
    )
  const datas = (condition ? narrowed() : all()).map((row, n) => ({ ...row, num: skipped + n + 1 }))
  return { datas, keyFiled: 'id', viewField: 'objname' }
}

const placeholders: Record<string, (call: Call) => string> = {
  $currentuser$: ({ user }) => user.id,
  $currentorgunit$: ({ user }) => user.orgid,
  $currentdate$: () => today(),
  $currentdatetime$: () => now(),
  $currenttime$: () => now().slice(11, 16),
}

const options = 'select id, objname, pid from selectitem where isdelete = 0 and typeid = ?'

export const flowLookups: Endpoints = {
  getTableRecordsBySql,
  getSingleFieldBySql: valueOf,
  getSingleFieldListBySqls: ({ requestid, sqllist }: List, call) =>
    sqllist.map(question => ({ key: question.key, result: valueOf({ ...question, requestid }, call) })),
  updateTableRecordBySql,
  updateTableRecordListBySqls,
  /** Records for pages that show no request. */
  getTableRecordsBySqlNoValid: ({ queryName, params }, call) => getTableRecordsBySql({ queryName, params }, call),
  getCommonFieldByUserInfo: ({ fieldType }, call) => ({ result: own(placeholders, fieldType)?.(call) ?? '' }),
  queryBrowserData,
  getBusinessSelectCodeInfo: ({ typeids }, { db }) =>
    Object.fromEntries(typeids.map((type: string) => [type, db.all(`${options} order by dsporder, rowid`, type)])),
  getUnderSelectCodeInfoByPidList: ({ typeidAndPidList }, { db }) =>
    Object.fromEntries(
      typeidAndPidList.map(({ pid, typeid }: Record<string, string>) => {
        const under = db.all(`${options} and pid = ? order by dsporder, rowid`, typeid!, pid!)
        // A list without parents belongs under every option.
        return [pid, under.length ? under : db.all(`${options} and pid = '' order by dsporder, rowid`, typeid!)]
      }),
    ),
}
