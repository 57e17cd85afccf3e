import { columnsOf, type Values } from '../records'
import { Ended, Failed, Unusable } from '../ended'
import type { YesNo } from '../definition/fields'
import { listOf } from '../definition/form'
import type { FormPage } from './form-page'
import type { Item, Option } from '../definition/items'
import type { List, Page, Tell } from '../definition/page'
import { callsForRule } from './rule-calls'
import { found, textOf } from './received'
import type { Run } from './run'
import { setRows } from './set-rows'

/** The page as one run of a rule sees it; what it looks up is dropped once the run is overtaken by a newer one. */
export function pageForRule(page: FormPage, run: Run): Page<any, any> {
  const { sheet, around } = page
  const formData = run.view(sheet.formData)

  const lookup = (endpoint: string, result: (data: any) => unknown) =>
    new Proxy({} as any, {
      get:
        (_, queryName: string) =>
        async (...params: unknown[]) =>
          result(await run.call(endpoint, { ...page.ids, queryName, params })),
    })
  const flag =
    (look: (when: boolean) => Partial<Item>) =>
    (keys: List<string>, when = true, row?: Values) =>
      sheet.set(listOf(keys), look(when), row)
  const words = (name: 'label' | 'tips') => (texts: Record<string, string | undefined>) => {
    for (const key in texts) sheet.set([key], { [name]: texts[key] })
  }

  const look = (key: string, look: Partial<Item>, row?: Values) => sheet.set([row ? key.split('.').at(-1)! : key], look, row)
  function say(message: string, tell?: Tell) {
    if (page.replay.isNews(message)) around[tell ?? 'toast'](message)
  }
  function refuse(message: string, tell?: Tell): never {
    say(message, tell)
    throw new Ended(message)
  }

  return {
    formData: formData as any,
    originalFormData: page.originalFormData as any,
    allData: page.allData,
    openedAt: page.openedAt,
    userInfo: around.userInfo,
    requestid: page.requestid,
    currentnode: page.currentnode,
    workflowid: page.opened.mainJson.workflowid,
    query: around.query ?? {},
    webOfficePath: around.webOfficePath ?? '',
    opinion: page.opinion,
    opening: !!run.cause.opening,
    returned: !!page.arrived?.isReturned,

    rows: (table: string) => run.rows(table) as any[],
    setRows(table: string, rows: Values[], old?: 'delete') {
      setRows(sheet, run, around.toast, table, rows, old)
      // From here on these are the rows that the run knows.
      run.rows(table)
    },
    fill(values: any, into = formData) {
      sheet.merge(into, listOf(values)[0] ?? {})
    },
    clear(keys: List<string>, record = formData) {
      for (const key of listOf(keys)) {
        for (const name of [key, `${key}_name`]) if (name in record) record[name] = ''
        if (record[`${key}FileList`]) record[`${key}FileList`] = []
      }
    },
    answer(key: string, yes: boolean, row?: Values) {
      const table = row && sheet.items.find(({ key, subItemsList }) => subItemsList && formData[key].includes(row))
      const { answers } = (table ? columnsOf(sheet.fields, table.key) : sheet.fields)[key] as YesNo
      Object.assign(row ?? formData, { [key]: yes ? answers.yes : answers.no, [`${key}_name`]: yes ? '是' : '否' })
    },

    show: flag(when => ({ isHidden: !when })),
    require: flag(when => ({ required: when })),
    edit: flag(when => ({ disabled: !when })),
    title(text: string) {
      page.title = text
    },
    label: words('label'),
    hint: words('tips'),
    async loadOptions(key: string, under: string) {
      sheet.set([key], { above: [...new Set(sheet.item(key).above).add(under)] })
      if (!under) return sheet.set([key], { under: undefined })
      const typeid = sheet.item(key).fieldtype
      const asked: Promise<Record<string, Option[]> | null> = run.call('getUnderSelectCodeInfoByPidList', {
        typeidAndPidList: [{ pid: under, typeid }],
      })
      const lists = await asked.catch(failure => {
        if (failure instanceof Failed) sheet.set([key], { under })
        throw failure
      })
      sheet.set([key], { under: undefined, ...(lists?.[under] && { list: lists[under] }) })
    },
    levels(upper: string, lower: string[]) {
      sheet.set([upper], { topLevel: true })
      for (const key of lower) if (sheet.item(key).fieldtype === sheet.item(upper).fieldtype) sheet.set([key], { list: [] })
    },
    setOptions: (key: string, list: Option[], row?: Values) => look(key, { list, under: undefined }, row),
    narrowOptions: (key: string, offered?: string[], row?: Values) => look(key, { offered }, row),

    toast: (message: string) => say(message),
    alert: (message: string) => say(message, 'alert'),
    refuse,
    refuseIf(when: boolean, message: string, tell?: Tell) {
      if (when) refuse(message, tell)
    },
    keep: write => void page.entries.enter(write),
    async confirm(message: string, title?: string, button?: string) {
      if (!(await run.answer(page.ask(message, () => around.confirm(message, title, button))))) throw new Ended('cancelled')
    },
    async opinionOf(nodeid: string) {
      const opinion = await run.call('getApproveLogByRequestIdAndNodeId', { nodeid, requestid: page.requestid })
      return String(opinion ?? '')
    },
    hideHistory() {
      page.historyHidden = true
    },
    hideButton(button: string) {
      page.buttons[button] = false
    },
    find: lookup('getTableRecordsBySql', (rows?: Values[]) => (rows ?? []).map(found)),
    value: lookup('getSingleFieldBySql', textOf),
    update: lookup('updateTableRecordBySql', done => {
      if (!done) throw new Unusable('updateTableRecordBySql')
    }),
    ...callsForRule(page, run),
  } as Page<any, any>
}
