import { request as requestField } from '../../src/flow/kinds'
import { now, today } from '../../src/flow/values'
import { type Call, type Endpoints, Refusal } from '../call'
import type { Record_ } from '../database'
import { forms } from '../forms'
import { thisRequest } from '../lookup'
import { lookups } from '../lookups'
import { checkReader, nodeOf, waitingStep } from '../workflow'

interface Question {
  requestid?: string
  queryName: string
  params?: unknown[]
  /** How often its list has asked the same before: two lines that book the same amount are no repeat. */
  twins?: number
}

/** The statement of a look-up: the form's own, or one that all share. */
function statementOf({ queryName, params = [] }: Question, form: string | undefined, kind: string) {
  const own = [lookups[form ?? ''], lookups.shared].find(list => list && Object.hasOwn(list, queryName))
  const statement = own?.[queryName]!(...params)
  if (statement?.kind !== kind) throw new Refusal(`没有名为 ${queryName} 的查询`)
  return statement
}

/** Runs a look-up. One that names a request is answered to that request's readers alone; only its handler changes anything. */
function run(question: Question, kind: 'rows' | 'value' | 'update', { db, user }: Call): Record_[] {
  const { requestid = '' } = question
  const form = requestid ? db.get('select maintable from requestbase where id = ?', requestid)?.maintable : undefined
  const { text, values, manner } = statementOf(question, form, kind)
  if (requestid || values.includes(thisRequest)) checkReader(db, requestid, user.id)
  const bound = values.map(value => {
    if (value === thisRequest) return requestid
    if (typeof value === 'boolean') return Number(value)
    if (typeof value === 'object' && value) throw new Refusal('查询参数不正确')
    return (value as string | number | null | undefined) ?? null
  })
  if (kind !== 'update') return db.all(text, ...bound)
  const step = waitingStep(db, requestid, user.id)
  if (!step) throw new Refusal('该流程已不在您的待办中，不能修改')
  const layoutid = nodeOf(db, step.nodeid)?.layoutid
  if (!layoutid || !forms.get(form)?.open(layoutid)?.writes.includes(question.queryName))
    throw new Refusal(`当前节点不能执行 ${question.queryName}`)
  // By the node, not the step: a request that was returned comes here again.
  const asked = [`${requestid} ${step.nodeid}`, JSON.stringify([question.queryName, bound, question.twins ?? 0])]
  const done = db.together(() => {
    if (manner !== 'once') return db.run(text, ...bound) > 0 || manner === 'ifAny'
    if (db.get('select 1 from requestupdate where place = ? and question = ?', ...asked)) return true
    return db.run(text, ...bound) > 0 && db.run('insert into requestupdate values (?, ?)', ...asked) > 0
  })
  return [{ result: done ? '1' : '' }]
}
/** Column names in lower case, every value a text. */
const asTexts = (rows: Record_[]) =>
  rows.map(row => Object.fromEntries(Object.entries(row).map(([key, value]) => [key.toLowerCase(), String(value ?? '')])))

const getTableRecordsBySql: Endpoints[string] = (question, call) => asTexts(run(question, 'rows', call))

const valueOf = (question: Question, call: Call) => String(Object.values(run(question, 'value', call)[0] ?? {})[0] ?? '')

/** The questions of a list call: all are about its one request. */
function listed({ requestid, sqllist }: { requestid?: string; sqllist: (Question & { key: string })[] }) {
  const texts = sqllist.map(({ queryName, params }) => JSON.stringify([queryName, params]))
  return sqllist.map((question, n) => ({ ...question, requestid, twins: texts.slice(0, n).filter(text => text === texts[n]).length }))
}

const queryBrowserData: Endpoints[string] = (question, call) => {
  const { fieldType, pageNo = 1, pageSize = 20, queryValue = '', condition, conditionParams } = question
  const skipped = (pageNo - 1) * pageSize
  // A condition is a look-up that gives the records in place of all that the type has.
  const narrowed = () =>
    asTexts(run({ queryName: condition, params: conditionParams }, 'rows', call))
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
  getSingleFieldListBySqls: (list, call) => listed(list).map(question => ({ key: question.key, result: valueOf(question, call) })),
  updateTableRecordBySql: (question, call) => run(question, 'update', call)[0]!.result,
  /** All of them or none. */
  updateTableRecordListBySqls: (list, call) =>
    call.db.together(() => {
      for (const question of listed(list)) if (!run(question, 'update', call)[0]!.result) throw new Refusal('要修改的数据已不存在')
      return '1'
    }),
  /** The same for pages that show no request. */
  getTableRecordsBySqlNoValid: ({ queryName, params }, call) => getTableRecordsBySql({ queryName, params }, call),
  getCommonFieldByUserInfo: ({ fieldType }, call) => ({ result: placeholders[fieldType]?.(call) ?? '' }),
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
