import type { ColumnKeys, Data, Field, Fields, Key, Row, Table } from './fields'
import type { Page } from './page'

type List<T> = T | readonly T[]
/** A rule is a function of the page. */
export type Rule<P> = (page: P) => unknown
type Default<P> =
  | 'currentUser'
  | 'currentDepartment'
  | 'currentDate'
  | 'currentDateTime'
  | 'currentTime'
  | ((page: P) => string | Promise<string>)

export interface Layout<F extends Fields, T extends string, P = Page<F, T>> {
  /** Exactly these, in this order. Without it: every field, in the order of the form. */
  show?: readonly Key<F>[]
  /** All but these. */
  hide?: readonly Key<F>[]
  /** Open at this node; with `!` required. Everything else is read-only. */
  edit?: readonly (Key<F> | `${Key<F>}!`)[]
  /** Other labels and hints at this node. */
  label?: { [K in Key<F>]?: string }
  hint?: { [K in Key<F>]?: string }
  /** Fields that are something else at this node. */
  fields?: { [K in keyof F]?: F[K] }
  /** Fill empty fields, in this order. */
  defaults?: { [K in keyof Data<F>]?: Default<P> }
  /** Once, when the request has arrived. */
  doAfterGetData?: List<Rule<P>>
  /** When the request has arrived and after every change. */
  watch?: List<Rule<P>>
  /** The same for one field or sub-table; for `table.column`, once for each row in which the column changed. */
  watchers?: { [K in keyof F]?: List<Rule<P>> } & {
    [K in ColumnKeys<F>]?: (page: P, row: K extends `${infer Name}.${string}` ? Row<F, Name & keyof F> : never) => unknown
  }
  /** Before saving: checks and last values. */
  submitBefore?: List<Rule<P>>
  /** A button field was tapped. */
  buttonFn?: { [K in keyof F]?: Rule<P> }
}

/** A field as the form component takes it. */
export interface Item {
  key: string
  label: string
  type: string
  htmltype?: string
  fieldtype?: string
  required: boolean
  disabled: boolean
  isHidden: boolean
  tips?: string
  pattern?: string
  list?: Option[]
  subItemsList?: Item[][]
  col?: number
}
export interface Option {
  id: string
  objname: string
}

const listOf = <X>(list: List<X> | undefined): X[] => (list === undefined ? [] : Array.isArray(list) ? list : [list as X])
const isTable = (field: Field<any> | Table): field is Table => field.type === 'table'

function itemsOf(fields: Fields, layout: AnyLayout, path = ''): Item[] {
  const chosen = (layout.show ?? []).filter(key => (path ? key.startsWith(path) : !key.includes('.'))).map(key => key.slice(path.length))
  const keys = Object.keys(fields)
  const shown = chosen.length ? chosen : keys
  const item = (key: string): Item => {
    const field = fields[key]!
    const open = layout.edit?.some(entry => entry === path + key || entry === `${path + key}!`) ?? false
    const flags = {
      label: layout.label?.[path + key] ?? field.label,
      required: layout.edit?.includes(`${path + key}!`) ?? false,
      disabled: !open,
      isHidden: !shown.includes(key) || field.type === 'memo' || (layout.hide?.includes(path + key) ?? false),
    }
    if (isTable(field)) {
      const columns = itemsOf(field.columns, layout, `${key}.`)
      return { key, type: 'table', ...flags, required: false, col: field.perLine ?? 2, subItemsList: [columns] }
    }
    const { type, openType, htmltype, fieldtype, hint, pattern } = field
    return {
      key,
      type: (open && openType) || type,
      htmltype,
      fieldtype,
      ...flags,
      tips: layout.hint?.[path + key] ?? hint,
      pattern: open ? pattern : undefined,
    }
  }
  const technical = (key: string): Item => ({
    key,
    label: key,
    type: 'text',
    htmltype: '1',
    fieldtype: 'String',
    required: false,
    disabled: false,
    isHidden: true,
  })
  return [...shown.map(item), ...keys.filter(key => !shown.includes(key)).map(item), technical('id'), technical('requestid')]
}

export function emptyData(fields: Fields): Record<string, any> {
  const data: Record<string, any> = { id: '', requestid: '' }
  for (const [key, field] of Object.entries(fields)) {
    if (isTable(field)) {
      data[key] = [emptyData(field.columns)]
      continue
    }
    data[key] = field.type === 'memo' ? undefined : (field.markup ?? '')
    if ('named' in field) data[`${key}_name`] = ''
    if ('files' in field) data[`${key}FileList`] = []
  }
  return data
}

type AnyLayout = {
  label?: Record<string, string>
  hint?: Record<string, string>
  show?: readonly string[]
  hide?: readonly string[]
  edit?: readonly string[]
  fields?: Fields
  defaults?: Record<string, Default<any>>
  doAfterGetData?: List<Rule<any>>
  watch?: List<Rule<any>>
  submitBefore?: List<Rule<any>>
  watchers?: Record<string, List<Rule<any>>>
  buttonFn?: Record<string, Rule<any>>
}

/** A layout ready to open: everything the engine needs, made anew each time. */
export interface Opened {
  mainJson: {
    layoutid: string
    workflowid: string
    workflowname: string
    maintable: string
    subtable: string[]
    selectData: { xid: string; fieldtype: string }[]
  }
  fields: Fields
  items: Item[]
  data: Record<string, any>
  defaults: Record<string, Default<any>>
  rules: {
    doAfterGetData: Rule<any>[]
    watch: Rule<any>[]
    submitBefore: Rule<any>[]
    watchers: Record<string, Rule<any>[]>
    buttonFn: Record<string, Rule<any>>
  }
}

export class Form<F extends Fields = Fields, T extends string = string> {
  private layouts = new Map<string, { workflowid: string; workflowname: string; layout: AnyLayout; all: AnyLayout }>()
  constructor(
    readonly table: T,
    readonly fields: F,
  ) {}

  /** The layouts of one workflow by their ids; `*` holds for all of them. */
  workflow(workflowid: string, workflowname: string, layouts: Record<string, Layout<F, T>>): this {
    const { '*': all = {}, ...own } = layouts as Record<string, AnyLayout>
    for (const [id, layout] of Object.entries(own)) {
      if (this.layouts.has(id)) throw new Error(`${this.table}: layout ${id} is given twice`)
      this.layouts.set(id, { workflowid, workflowname, layout, all })
    }
    return this
  }

  hasWorkflow(workflowid: string) {
    return [...this.layouts.values()].some(entry => entry.workflowid === workflowid)
  }

  get layoutids() {
    return [...this.layouts.keys()]
  }

  open(layoutid: string): Opened | undefined {
    const entry = this.layouts.get(layoutid)
    if (!entry) return
    const { all, layout, ...workflow } = entry
    const both = <K extends 'hide' | 'edit' | 'doAfterGetData' | 'watch' | 'submitBefore'>(key: K): any[] => [
      ...listOf<any>(all[key]),
      ...listOf<any>(layout[key]),
    ]
    const fields: Fields = { ...this.fields, ...all.fields, ...layout.fields }
    const items = itemsOf(fields, {
      show: layout.show ?? all.show,
      hide: both('hide'),
      edit: both('edit'),
      label: { ...all.label, ...layout.label },
      hint: { ...all.hint, ...layout.hint },
    })
    const watchers: Record<string, Rule<any>[]> = {}
    for (const rules of [all.watchers, layout.watchers])
      for (const [key, list] of Object.entries(rules ?? {})) (watchers[key] ??= []).push(...listOf(list))
    return {
      mainJson: {
        layoutid,
        ...workflow,
        maintable: this.table,
        subtable: Object.keys(fields).filter(key => isTable(fields[key]!) && fields[key]!.saved !== false),
        selectData: items
          .flatMap(item => (item.type === 'table' ? item.subItemsList![0]! : item))
          .filter(item => ['5', '8'].includes(item.htmltype!) && !item.disabled)
          .map(item => ({ xid: `select_${item.key}`, fieldtype: item.fieldtype! })),
      },
      fields,
      items,
      data: emptyData(fields),
      defaults: { ...all.defaults, ...layout.defaults },
      rules: {
        doAfterGetData: both('doAfterGetData'),
        watch: both('watch'),
        submitBefore: both('submitBefore'),
        watchers,
        buttonFn: { ...all.buttonFn, ...layout.buttonFn },
      },
    }
  }
}

/** Names a form's main table and its fields; `.workflow()` then says what each node does with them. */
export const defineForm = <const T extends string, const F extends Fields>(table: T, fields: F) => new Form(table, fields)
export type PageOf<X> = X extends Form<infer F, infer T> ? Page<F, T> : never
export type { ColumnKeys }
