import type { ChangeSet } from './sending/changes'
import type { Form } from './definition/form'
import { FormPage } from './opened/form-page'
import type { Item } from './definition/items'
import type { Question } from './definition/lookups'
import type { Surroundings } from './definition/page'

export { FormPage }
export { valuesOf } from './sending/changes'
export { offeredBy } from './definition/items'

type Answer = (...params: any[]) => unknown
/** Thrown by an answer of the script: the call gets no reply at all. */
export const silence = new Error('no reply')
interface Script {
  /** What the request holds beside its ids. */
  main?: object
  /** The rows of its sub-tables. */
  tables?: Record<string, object[]>
  /** What look-ups answer, by name. One that is missing finds nothing; one that throws is refused. */
  lookups?: Record<string, Answer>
  /** What other endpoints answer, by name. */
  endpoints?: Record<string, (body: any) => unknown>
  userInfo?: Partial<Surroundings['userInfo']>
  currentnode?: string
  /** The workflow whose page is opened. */
  workflowid?: string
  /** The parameters of the page's address. */
  query?: Surroundings['query']
  /** What the approver answers when asked. */
  confirms?: boolean | ((message: string) => boolean)
  /** What the approver chooses when a rule opens a picker, by field. */
  picks?: Record<string, Record<string, string>>
}

/** Opens a layout against a scripted back end: what a test of its rules needs. */
export async function openLayout(form: Form<any, any>, layoutid: string, script: Script = {}) {
  const { main, tables, lookups = {}, endpoints = {}, confirms = true, currentnode = 'node' } = script
  /** Everything that the approver was told or asked. */
  const said: string[] = []
  const faults: unknown[] = []
  const calls: [string, any][] = []
  const saved: ChangeSet[][] = []
  const answers: Record<string, (body: any) => unknown> = {
    getBusinessInfo: () => ({ ...tables, [form.table]: [{ id: 'main', requestid: 'request', ...main }] }),
    getBusinessSelectCodeInfo: () => ({}),
    getUnderSelectCodeInfoByPidList: () => ({}),
    getTableRecordsBySql: ({ queryName, params }) => lookups[queryName]?.(...params) ?? [],
    getSingleFieldBySql: ({ queryName, params }) => lookups[queryName]?.(...params) ?? '',
    updateTableRecordBySql: async ({ queryName, params }) => (await lookups[queryName]?.(...params)) ?? '1',
    getSingleFieldListBySqls: ({ sqllist }) => sqllist.map((question: Question) => ({ result: answers.getSingleFieldBySql!(question) })),
    updateTableRecordListBySqls({ sqllist }) {
      for (const { queryName, params } of sqllist as Question[]) lookups[queryName]?.(...params)
      return '1'
    },
    getApprovalTodoList: () => [{ requestid: 'request', currentnode }],
    saveLayoutBusinessInfo: ({ changedata }) => void saved.push(changedata),
    ...endpoints,
  }
  /** As the server does, it refuses an update that only other layouts name. */
  const isForeign = ({ queryName }: Question) =>
    !form.open(layoutid)!.writes.includes(queryName) && form.layoutids.some(id => form.open(id)!.writes.includes(queryName))
  const around: Surroundings = {
    userInfo: { id: 'me', objname: '张三', objno: '10001', seclevel: 30, orgid: 'org', orgidDesc: '财务部', ...script.userInfo },
    query: script.query,
    webOfficePath: 'https://office.example',
    toast: message => void said.push(message),
    alert: message => said.push(message),
    async confirm(message) {
      said.push(message)
      return typeof confirms === 'function' ? confirms(message) : confirms
    },
    pick: async ({ key }) => script.picks?.[key],
    report: fault => void faults.push(fault),
    async request(endpoint, body) {
      calls.push([endpoint, body])
      if (endpoint.startsWith('updateTableRecord') && (body.sqllist ?? [body]).some(isForeign)) return { code: 500 }
      try {
        return { code: 200, data: await answers[endpoint]?.(body) }
      } catch (fault) {
        if (fault === silence) throw fault
        return { code: 500 }
      }
    },
  }
  const page = FormPage.open(form, layoutid, 'request', currentnode, around, script.workflowid)
  if (!page) throw new Error(`${form.table} has no layout ${layoutid}`)
  await page.load()
  const { sheet } = page
  const { formData } = sheet

  const mark = ({ required, disabled }: Item) => (disabled ? '' : required ? '!' : '?')
  return {
    page,
    formData,
    said,
    faults,
    calls,
    saved,
    /** The approver writes values, into the form or into a row. */
    edit: (values: Record<string, unknown>, row?: Record<string, any>) => page.change(data => Object.assign(row ?? data, values)),
    submit: (opinion = '同意') => page.submission.submit(opinion),
    /** The keys that show, with `?` when open and `!` when required. */
    shown: (table?: string) =>
      (table ? sheet.item(table).subItemsList! : sheet.items).filter(item => !item.isHidden).map(item => item.key + mark(item)),
  }
}
