import { type ChangeSet, getChangeData, deletion } from './changes'
import type { Data, Fields, Key, Row, TableKeys, YesNo } from './fields'
import { emptyData, type Form, type Item, type Opened, type Option, type Rule } from './form'
import type { Lookups } from './lookups'

type List<T> = T | readonly T[]
type YesNoKeys<F> = { [K in keyof F]: F[K] extends YesNo ? K : never }[keyof F]
type AnyRow<F> = { [K in TableKeys<F>]: Row<F, K> }[TableKeys<F>]
/** Has no key that the other lacks. */
type Only<V, Of> = { [K in keyof V]: K extends keyof Of ? Of[K] : never }
/** Keys of the form or, with a row, columns of that row. */
interface Flag<F> {
  (keys: List<Key<F>>, when?: boolean): void
  <R extends AnyRow<F>>(columns: List<keyof R & string>, when: boolean, row: R): void
}

/** What a rule sees of the form page. Its members may be taken out: `({ form, refuseIf }) => …`. */
export interface Page<F extends Fields = Fields, T extends string = string> extends Lookups<T> {
  /** The values; all are texts, and a missing one is ''. */
  formData: Data<F>
  /** The values as the request arrived. */
  originalFormData: Data<F>
  /** The rows of a sub-table; a blank line that nobody filled is no row. */
  rows<K extends TableKeys<F>>(table: K): Row<F, K>[]
  /** Replaces the rows; columns left out are empty. Stored rows that go stay on the server unless they are to be deleted. */
  setRows<K extends TableKeys<F>>(table: K, rows: Partial<Row<F, K>>[], old?: 'delete'): void
  /** Writes a record, or the first of a list, into the fields of the same names, or into a row; none leaves everything. */
  fill<V extends Only<V, Data<F>>>(values: V | V[] | undefined): void
  fill<V extends Only<V, R>, R extends AnyRow<F>>(values: V | V[] | undefined, row: R): void
  /** Empties fields together with their texts. */
  clear(keys: List<keyof F & string>): void
  answer(key: YesNoKeys<F>, yes: boolean): void

  show: Flag<F>
  require: Flag<F>
  edit: Flag<F>
  title(text: string): void
  label(texts: { [K in Key<F>]?: string }): void
  hint(texts: { [K in Key<F>]?: string }): void
  /** Gives a field the options under a chosen one; without a choice its options stay. */
  loadOptions(key: Key<F>, under: string): Promise<void>
  /** Gives a field, or a column of one row, these options. */
  setOptions(key: Key<F>, options: Option[], row?: AnyRow<F>): void

  toast(message: string): void
  /** These end a submission: with a message, or when the approver cancels. */
  refuse(message: string): never
  refuseIf(when: boolean, message: string): void
  confirm(message: string): Promise<void>

  requestid: string
  currentnode: string
  userInfo: { id: string; objname: string; orgid: string; orgidDesc: string }
  /** The approver's opinion, while submitting. */
  opinion: string
  /** The request is still arriving: what changes now, the approver did not change. */
  opening: boolean
  /** The opinion given at a node of this request. */
  opinionOf(node: string): Promise<string>
  hideHistory(): void
  hideButton(button: 'back' | 'delete' | 'submit' | 'collect' | 'forward'): void
}

export interface Surroundings {
  request(endpoint: string, body: Record<string, any>): Promise<{ code: number; data?: any }>
  toast(message: string): void
  confirm(message: string): Promise<boolean>
  userInfo: Page['userInfo']
}

/** Ends a rule without being a fault: refused, cancelled, overtaken by a newer run, or a call that failed and said so. */
class Ended extends Error {}
class Failed extends Ended {}
class Overtaken extends Ended {}
/** For a check that lets a request pass when the server cannot answer. */
export const orElse = <X>(answer: Promise<X>, otherwise: X) =>
  answer.catch((failure: unknown) => {
    if (failure instanceof Failed) return otherwise
    throw failure
  })

const listOf = <X>(list: List<X>): X[] => (Array.isArray(list) ? list : [list as X])
const copy = <X>(value: X): X => (value === undefined ? value : JSON.parse(JSON.stringify(value)))

/** One opened request: loads, follows its rules, submits. Knows nothing of the screen. */
export class FormPage {
  readonly items: Item[]
  readonly formData: Record<string, any>
  readonly buttons: Record<string, boolean> = {}
  historyHidden = false
  private originalFormData: Record<string, any> = {}
  private seen: Record<string, string> = {}
  private runs = new Map<object, Map<Rule<any>, number>>()
  private opening = true
  private opinion = ''
  private deleted: ChangeSet[] = []
  /** What the next row of a table looks like. */
  private columns = new Map<string, Item[]>()

  constructor(
    readonly opened: Opened,
    readonly requestid: string,
    readonly currentnode: string,
    private around: Surroundings,
  ) {
    this.items = opened.items
    this.formData = opened.data
    for (const item of this.items) if (item.subItemsList) this.columns.set(item.key, structuredClone(item.subItemsList[0]!))
  }

  static async open(form: Form<any, any>, layoutid: string, requestid: string, node: string, around: Surroundings) {
    const opened = form.open(layoutid)
    if (!opened) throw new Error(`no layout ${layoutid}`)
    const page = new FormPage(opened, requestid, node, around)
    await page.load()
    return page
  }

  private async load() {
    const { mainJson, rules, defaults } = this.opened
    const tables = await this.call('getBusinessInfo', { workflowid: mainJson.workflowid })
    const main = tables?.[mainJson.maintable]?.[0]
    if (main) {
      this.merge(this.formData, main)
      for (const item of this.items) if (item.type === 'table' && tables[item.key]?.length) this.put(item.key, tables[item.key])
      this.originalFormData = copy(this.formData)
      await this.follow()
      for (const [key, value] of Object.entries(defaults).sort(
        ([, a], [, b]) => Number(typeof a === 'function') - Number(typeof b === 'function'),
      )) {
        if (this.formData[key]) continue
        const { userInfo } = this.around
        if (value === 'currentUser') Object.assign(this.formData, { [key]: userInfo.id, [`${key}_name`]: userInfo.objname })
        else if (value === 'currentDepartment') Object.assign(this.formData, { [key]: userInfo.orgid, [`${key}_name`]: userInfo.orgidDesc })
        else if (typeof value === 'function')
          await this.run(async page => {
            this.formData[key] = await value(page)
          })
        else this.formData[key] = (await this.call('getCommonFieldByUserInfo', { fieldType: `$${value.toLowerCase()}$` }))?.result ?? ''
      }
      for (const rule of rules.doAfterGetData) await this.run(rule)
      await this.follow()
    }
    await this.loadLists()
    this.opening = false
  }

  /** The approver changes something. */
  async change(write: (data: any) => void) {
    write(this.formData)
    await this.follow()
    await this.loadLists()
  }

  async press(button: string) {
    await this.run(this.opened.rules.buttonFn[button]!)
    await this.follow()
  }

  /** Options for every open choice that has none yet, also for those that a rule opened. */
  private async loadLists() {
    const waiting = this.items
      .flatMap(item => item.subItemsList?.flat() ?? item)
      .filter(item => !item.disabled && !item.isHidden && ['5', '8'].includes(item.htmltype!) && !item.list)
    if (!waiting.length) return
    const lists = await this.call('getBusinessSelectCodeInfo', { typeids: [...new Set(waiting.map(item => item.fieldtype!))] }).catch(
      () => undefined,
    )
    for (const item of waiting) item.list = lists?.[item.fieldtype!] ?? []
  }

  async submit(opinion: string): Promise<boolean> {
    this.opinion = opinion
    for (const rule of this.opened.rules.submitBefore) if (await this.run(rule)) return false
    const changedata = this.changes()
    if (
      changedata.length &&
      !(await this.call('saveLayoutBusinessInfo', { changedata }).then(
        () => true,
        () => false,
      ))
    )
      return false
    return this.call('submitWorkflow', { opinion, currentNode: this.currentnode }).then(
      () => true,
      () => false,
    )
  }

  changes(): ChangeSet[] {
    return getChangeData(this.opened, this.formData, this.originalFormData, table => this.rows(table)).concat(this.deleted)
  }

  item(key: string, row?: any): Item {
    const [table, column] = key.includes('.') ? (key.split('.') as [string, string]) : [key]
    const item = this.items.find(item => item.key === table)!
    return column ? item.subItemsList![row ? this.formData[table].indexOf(row) : 0]!.find(item => item.key === column)! : item
  }

  private rows(table: string): any[] {
    const blank = JSON.stringify(this.blank(table))
    return this.formData[table].filter((row: any) => row.id || JSON.stringify({ ...row, requestid: '' }) !== blank)
  }
  private blank(table: string) {
    const field = this.opened.fields[table]!
    return 'columns' in field ? emptyData(field.columns) : {}
  }
  private put(table: string, rows: any[]) {
    const item = this.item(table)
    this.formData[table] = (rows.length ? rows : [{}]).map(row => this.merge(this.blank(table), row))
    item.subItemsList = this.formData[table].map(() => structuredClone(this.columns.get(table)!))
  }
  private merge(into: any, record: any) {
    for (const [key, value] of Object.entries(record)) into[key] = typeof value === 'object' && value ? value : String(value ?? '')
    return into
  }

  /** Runs the rules of everything that changed, until nothing changes any more. */
  private async follow() {
    for (let turn = 0; turn < 20; turn++) {
      const before = this.seen
      this.seen = Object.fromEntries(Object.entries(this.formData).map(([key, value]) => [key, JSON.stringify(value) ?? '']))
      const changed = Object.keys(this.seen).filter(key => this.seen[key] !== before[key])
      if (!changed.length) return
      const { watch, watchers } = this.opened.rules
      const started = new Set<Rule<any>>()
      const inOrder = async (rules: Rule<any>[], row?: any) => {
        for (const rule of rules) {
          if (!row && started.has(rule)) continue
          started.add(rule)
          if ((await this.run(rule, row)) instanceof Overtaken) return
        }
      }
      await inOrder(watch)
      await Promise.all(
        Object.entries(watchers).flatMap(([key, rules]) => {
          const [table, column] = key.split('.') as [string, string?]
          if (!changed.includes(table)) return []
          if (!column) return inOrder(rules)
          const old: any[] = JSON.parse(before[table] || '[]')
          return this.formData[table]
            .filter((row: any, n: number) => row[column] !== (old[n]?.[column] ?? ''))
            .map((row: any) => inOrder(rules, row))
        }),
      )
    }
    throw new Error('the rules of this layout never come to rest')
  }

  /** Runs a rule and tells what ended it early. What it looks up is dropped when the rule has started anew meanwhile. */
  private async run(rule: (page: any, row?: any) => unknown, row?: any): Promise<Ended | undefined> {
    const of = row ?? this
    const runs = this.runs.get(of) ?? new Map<Rule<any>, number>()
    const run = (runs.get(rule) ?? 0) + 1
    this.runs.set(of, runs.set(rule, run))
    try {
      await rule(
        this.pageFor(() => runs.get(rule) === run),
        row,
      )
    } catch (ended) {
      if (ended instanceof Ended) return ended
      throw ended
    }
  }

  private async call(endpoint: string, body: Record<string, any>) {
    const reply = await this.around.request(endpoint, { requestid: this.requestid, layoutid: this.opened.mainJson.layoutid, ...body })
    if (reply.code !== 200) throw new Failed(endpoint)
    return reply.data
  }

  private pageFor(current: () => boolean): Page<any, any> {
    const { formData, around } = this
    const lookup = (endpoint: string, result: (data: any) => unknown) =>
      new Proxy(
        {},
        {
          get:
            (_, queryName: string) =>
            async (...params: unknown[]) => {
              const reply = await this.call(endpoint, { queryName, params })
              if (!current()) throw new Overtaken(queryName)
              return result(reply)
            },
        },
      ) as any
    const flag =
      (write: (item: Item, when: boolean) => void) =>
      (keys: List<string>, when = true, row?: any) => {
        const table = row && this.items.find(item => item.type === 'table' && formData[item.key].includes(row))!.key
        for (const key of listOf(keys)) {
          if (row) write(this.item(`${table}.${key}`, row), when)
          else if (key.includes('.')) {
            const [table, column] = key.split('.') as [string, string]
            for (const columns of [...this.item(table).subItemsList!, this.columns.get(table)!])
              write(
                columns.find(item => item.key === column)!,
                when,
              )
          } else write(this.item(key), when)
        }
      }
    const refuse = (message: string): never => {
      around.toast(message)
      throw new Ended(message)
    }
    return {
      formData,
      originalFormData: this.originalFormData,
      userInfo: around.userInfo,
      requestid: this.requestid,
      currentnode: this.currentnode,
      opinion: this.opinion,
      opening: this.opening,
      rows: (table: string) => this.rows(table),
      setRows: (table: string, rows: any[], old?: 'delete') => {
        if (old) this.deleted.push(...formData[table].filter((row: any) => row.id).map((row: any) => deletion(table, row.id)))
        this.put(table, rows)
      },
      fill: (values: any, into = formData) => {
        this.merge(into, (Array.isArray(values) ? values[0] : values) ?? {})
      },
      clear: (keys: List<string>) => {
        for (const key of listOf(keys)) for (const name of [key, `${key}_name`]) if (name in formData) formData[name] = ''
      },
      answer: (key: string, yes: boolean) => {
        const { answers } = this.opened.fields[key] as YesNo
        formData[key] = yes ? answers.yes : answers.no
        formData[`${key}_name`] = yes ? '是' : '否'
      },
      show: flag((item, when) => {
        item.isHidden = !when
      }),
      require: flag((item, when) => {
        item.required = when
      }),
      edit: flag((item, when) => {
        item.disabled = !when
      }),
      title: (text: string) => {
        this.opened.mainJson.workflowname = text
      },
      label: (texts: Record<string, string>) => {
        for (const key in texts) this.item(key).label = texts[key]!
      },
      hint: (texts: Record<string, string>) => {
        for (const key in texts) this.item(key).tips = texts[key]!
      },
      loadOptions: async (key: string, under: string) => {
        if (!under) return
        const item = this.item(key)
        const lists: Record<string, Option[]> = await this.call('getUnderSelectCodeInfoByPidList', {
          typeidAndPidList: [{ pid: under, typeid: item.fieldtype }],
        })
        if (current() && lists[under]) item.list = lists[under]
      },
      setOptions: (key: string, options: Option[], row?: any) => {
        this.item(key, row).list = options
      },
      toast: around.toast,
      refuse,
      refuseIf: (when: boolean, message: string) => {
        if (when) refuse(message)
      },
      confirm: async (message: string) => {
        if (!(await around.confirm(message))) throw new Ended('cancelled')
      },
      opinionOf: async (nodeid: string) => (await this.call('getApproveLogByRequestIdAndNodeId', { nodeid })) ?? '',
      hideHistory: () => {
        this.historyHidden = true
      },
      hideButton: (button: string) => {
        this.buttons[button] = false
      },
      find: lookup('getTableRecordsBySql', rows => rows ?? []),
      value: lookup('getSingleFieldBySql', value => String(value ?? '')),
      update: lookup('updateTableRecordBySql', () => undefined),
    } as Page<any, any>
  }
}
