import type { ChangeSet } from './changes'
import type { Default } from './defaults'
import type { ColumnKeys, Data, Fields, Key, Row, TableKeys } from './fields'
import { isTable, type Item, itemsOf } from './items'
import type { List, Page } from './page'

/** A rule is a function of the page. */
export type Rule<P> = (page: P) => unknown
type RowRule<P, R> = (page: P, row: R) => unknown
type RowOf<F, Column> = Column extends `${infer Name}.${string}` ? Row<F, Name & keyof F> : never

/** Steps of the page that a form takes in its own way. */
export interface Steps<P> {
  /** Puts the server's rows, by table, into the form. */
  load?: (page: P, tables: Record<string, Record<string, string>[]>) => unknown
  /** In place of the defaults. */
  setDefault?: Rule<P>
  /** May leave change sets out or add its own. */
  submitData?: (page: P, changes: ChangeSet[]) => ChangeSet[] | Promise<ChangeSet[]>
}

export interface Layout<F extends Fields, L = {}, P = Page<F, L>> {
  /** Exactly these, in this order. Without it: every field, in the order of the form. */
  show?: readonly Key<F>[]
  /** All but these. */
  hide?: readonly Key<F>[]
  /** Open at this node; with `!` required. Everything else is read-only. */
  edit?: readonly (Key<F> | `${Key<F>}!`)[]
  /** Open sub-tables whose stored rows may be removed; rows added here always may. */
  remove?: readonly TableKeys<F>[]
  /** Other labels and hints at this node. */
  label?: { [K in Key<F>]?: string }
  hint?: { [K in Key<F>]?: string }
  /** Fields that are something else at this node. */
  fields?: { [K in keyof F]?: F[K] }
  /** Fill empty fields, in this order; for `table.column`, in each row that the request has. */
  defaults?: { [K in keyof Data<F>]?: Default<P> } & { [K in ColumnKeys<F>]?: Default<P, RowOf<F, K>> }
  /** Once, when the request has arrived. */
  doAfterGetData?: List<Rule<P>>
  /** When the request has arrived and after every change. */
  watch?: List<Rule<P>>
  /** The same for one field or sub-table; for `table.column`, once for each row in which the column changed. */
  watchers?: { [K in keyof F]?: List<Rule<P>> } & {
    [K in ColumnKeys<F>]?: List<RowRule<P, RowOf<F, K>>>
  }
  /** Before saving: checks and last values. */
  submitBefore?: List<Rule<P>>
  /** A button field was tapped. */
  buttonFn?: { [K in keyof F]?: Rule<P> }
  steps?: Steps<P>
  /** Draws the folder's `parts/View.vue`, which is given the request as `page`, below the fields or in their place. */
  view?: 'below' | 'instead'
}

type AnyPage = Page<any, any>
type AnyLayout = Layout<any, any, any>
interface Entry {
  workflowid: string
  workflowname: string
  layout: AnyLayout
  all: AnyLayout
}

/** A layout ready to open: everything that a page needs, made anew each time. */
export interface Opened {
  mainJson: { layoutid: string; workflowid: string; workflowname: string; maintable: string; subtable: string[] }
  fields: Fields
  items: Item[]
  defaults: Record<string, Default<AnyPage>>
  rules: {
    doAfterGetData: Rule<AnyPage>[]
    watch: Rule<AnyPage>[]
    submitBefore: Rule<AnyPage>[]
    watchers: Record<string, RowRule<AnyPage, any>[]>
    buttonFn: Record<string, Rule<AnyPage>>
  }
  steps: Steps<AnyPage>
  view: AnyLayout['view']
}

export const listOf = <X>(list: List<X> | undefined): X[] => (list === undefined ? [] : Array.isArray(list) ? list : [list as X])

export class Form<F extends Fields = Fields, L = {}> {
  private layouts = new Map<string, Entry>()
  constructor(
    readonly table: string,
    readonly fields: F,
  ) {}

  /** Tells the rules of the form's own look-ups: `.asks<typeof lookups>()`, with `import type * as lookups from './lookups.server'`. */
  asks<Own>() {
    return this as unknown as Form<F, Own>
  }

  /** The layouts of one workflow by their ids; `*` holds for all of them. */
  workflow(workflowid: string, workflowname: string, layouts: Record<string, Layout<F, L>>): this {
    const { '*': all = {}, ...own } = layouts as Record<string, AnyLayout>
    for (const [id, layout] of Object.entries(own)) {
      if (this.layouts.has(id)) throw new Error(`${this.table}: layout ${id} is given twice`)
      this.layouts.set(id, { workflowid, workflowname, layout, all })
    }
    return this
  }

  get layoutids() {
    return [...this.layouts.keys()]
  }
  hasWorkflow(workflowid: string) {
    return [...this.layouts.values()].some(entry => entry.workflowid === workflowid)
  }

  open(layoutid: string): Opened | undefined {
    const entry = this.layouts.get(layoutid)
    if (!entry) return
    const { all, layout, ...workflow } = entry
    const both = (key: 'hide' | 'edit' | 'remove' | 'doAfterGetData' | 'watch' | 'submitBefore'): any[] => [
      ...listOf<any>(all[key]),
      ...listOf<any>(layout[key]),
    ]
    const fields: Fields = { ...this.fields, ...all.fields, ...layout.fields }
    const watchers: Opened['rules']['watchers'] = {}
    for (const rules of [all.watchers, layout.watchers])
      for (const [key, list] of Object.entries(rules ?? {})) (watchers[key] ??= []).push(...listOf<any>(list))
    return {
      mainJson: {
        layoutid,
        ...workflow,
        maintable: this.table,
        subtable: Object.keys(fields).filter(key => isTable(fields[key]!) && fields[key]!.saved !== false),
      },
      fields,
      items: itemsOf(this.table, fields, {
        show: layout.show ?? all.show,
        hide: both('hide'),
        edit: both('edit'),
        remove: both('remove'),
        label: { ...all.label, ...layout.label } as Record<string, string>,
        hint: { ...all.hint, ...layout.hint } as Record<string, string>,
      }),
      defaults: { ...all.defaults, ...layout.defaults } as Opened['defaults'],
      rules: {
        doAfterGetData: both('doAfterGetData'),
        watch: both('watch'),
        submitBefore: both('submitBefore'),
        watchers,
        buttonFn: { ...all.buttonFn, ...layout.buttonFn } as Opened['rules']['buttonFn'],
      },
      steps: { ...all.steps, ...layout.steps },
      view: layout.view ?? all.view,
    }
  }
}

/** Names a form's main table and its fields; `.workflow()` then says what each node does with them. */
export const defineForm = <const F extends Fields>(table: string, fields: F) => new Form(table, fields)
export type PageOf<X> = X extends Form<infer F, infer L> ? Page<F, L> : never
