import { columnsOf, deletion } from './changes'
import { Ended, Overtaken } from './ended'
import type { YesNo } from './fields'
import { listOf } from './form'
import type { FormPage } from './form-page'
import type { Item, Option } from './items'
import { type Question, questions } from './lookups'
import type { List, Page, Tell } from './page'
import { callsForRule } from './rule-calls'
import type { Values } from './sheet'

/** The page as one run of a rule sees it; what it looks up is dropped once the run is overtaken by a newer one. */
export function pageForRule(page: FormPage, opening: boolean, current: () => boolean): Page<any, any> {
  const { sheet, around } = page
  const { formData } = sheet

  const lookup = (endpoint: string, result: (data: any) => unknown) =>
    new Proxy({} as any, {
      get:
        (_, queryName: string) =>
        async (...params: unknown[]) => {
          const data = await page.call(endpoint, { ...page.ids, queryName, params })
          if (!current()) throw new Overtaken(queryName)
          return result(data)
        },
    })
  const flag =
    (look: (when: boolean) => Partial<Item>) =>
    (keys: List<string>, when = true, row?: Values) =>
      sheet.set(listOf(keys), look(when), row)
  const words = (name: 'label' | 'tips') => (texts: Record<string, string | undefined>) => {
    for (const key in texts) sheet.set([key], { [name]: texts[key] })
  }

  const look = (key: string, look: Partial<Item>, row?: Values) => sheet.set([row ? key.split('.').at(-1)! : key], look, row)
  function refuse(message: string, tell?: Tell): never {
    if (!tell) return page.refuse(message)
    around.alert(message)
    throw new Ended(message)
  }

  return {
    ...callsForRule(page, current),
    formData: formData as any,
    originalFormData: page.originalFormData as any,
    allData: page.allData,
    userInfo: around.userInfo,
    requestid: page.requestid,
    currentnode: page.currentnode,
    opinion: page.opinion,
    opening,

    rows: (table: string) => sheet.rows(table) as any[],
    setRows(table: string, rows: Values[], old?: 'delete') {
      const goes = ({ id }: Values) => id && !rows.some(row => row.id === id)
      if (old) for (const row of sheet.rows(table).filter(goes)) page.deleted.push(deletion(table, row.id))
      sheet.setRows(table, rows)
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
      if (!under) return
      const typeid = sheet.item(key).fieldtype
      const lists: Record<string, Option[]> = await page.call('getUnderSelectCodeInfoByPidList', {
        typeidAndPidList: [{ pid: under, typeid }],
      })
      if (!current()) throw new Overtaken(key)
      if (lists[under]) sheet.set([key], { list: lists[under] })
    },
    setOptions: (key: string, list: Option[], row?: Values) => look(key, { list }, row),
    narrowOptions: (key: string, offered?: string[], row?: Values) => look(key, { offered }, row),
    earliest: (key: string, date: string, row?: Values) => look(key, { startDate: date.slice(0, 10) }, row),
    filterPicker(key: string, filter: (lookups: any) => Question, row?: Values) {
      const { queryName: condition, params: conditionParams } = filter(questions)
      look(key, { filter: { condition, conditionParams } }, row)
    },

    toast: around.toast,
    alert: (message: string) => void around.alert(message),
    refuse,
    refuseIf(when: boolean, message: string, tell?: Tell) {
      if (when) refuse(message, tell)
    },
    async confirm(message: string, title?: string, button?: string) {
      if (!(await around.confirm(message, title, button))) throw new Ended('cancelled')
    },
    async opinionOf(nodeid: string) {
      const opinion = await page.call('getApproveLogByRequestIdAndNodeId', { nodeid, requestid: page.requestid })
      if (!current()) throw new Overtaken(nodeid)
      return String(opinion ?? '')
    },
    hideHistory() {
      page.historyHidden = true
    },
    hideButton(button: string) {
      page.buttons[button] = false
    },
    find: lookup('getTableRecordsBySql', (rows?: Values[]) => (rows ?? []).map(row => sheet.merge({}, row))),
    value: lookup('getSingleFieldBySql', value => String(value ?? '')),
    update: lookup('updateTableRecordBySql', () => undefined),
  } as Page<any, any>
}
