import { checkKeys } from '../records'
import type { Default } from './defaults'
import type { ColumnKeys, Data, Fields, Key, Row, TableKeys } from './fields'
import { isTable, type Item, itemsOf } from './items'
import { outlineOf, withUsual } from './outline'
import type { Button, List, Page } from './page'

/** A rule is a function of the page. */
export type Rule<P> = (page: P) => unknown
type RowRule<P, R> = (page: P, row: R) => unknown
type RowOf<F, Column> = Column extends `${infer Name}.${string}` ? Row<F, Name & keyof F> : never

export interface Layout<F extends Fields, L = {}, P = Page<F, L>> {
  /** What its node is for, where a readable key stands in for the id: by this a company finds the node among its own. */
  task?: string
  /** Exactly these, in this order. Without it: every field, in the order of the form. */
  show?: readonly Key<F>[]
  /** All but these. */
  hide?: readonly Key<F>[]
  /** Open at this node; with `!` required. Everything else is read-only. */
  edit?: readonly (Key<F> | `${Key<F>}!`)[]
  /** Open sub-tables whose stored rows may be removed; rows added here always may. */
  remove?: readonly TableKeys<F>[]
  /** Buttons that this node never offers, also while its record is missing. */
  hideButtons?: readonly Button[]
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
  /** The updates that the rules send from here. The server carries out no other at this layout. */
  writes?: readonly (keyof L & string)[]
  /** Further ones, which change more than the request, each with what that is: whoever returns the request after them is told to have it corrected. */
  elsewhere?: { readonly [K in keyof L & string]?: string }
  /** Draws the folder's `parts/View.vue`, which is given the request as `page`, below the fields or in their place. */
  view?: 'below' | 'instead'
}

type AnyPage = Page<any, any>
type AnyLayout = Layout<any, any, any>
interface Entry {
  /** The workflow that the layout belongs to, where that is known. */
  workflowid?: string
  /** The workflows that it was written under. */
  likely: string[]
  layout: AnyLayout
  all: AnyLayout
}

/** A layout ready to open: everything that a page needs, made anew each time. */
export interface Opened {
  mainJson: { layoutid: string; workflowid: string; workflowname: string; maintable: string; subtable: string[] }
  /** The computer shows more of the request. */
  outline: boolean
  fields: Fields
  items: Item[]
  hideButtons: Button[]
  defaults: Record<string, Default<AnyPage>>
  rules: {
    doAfterGetData: Rule<AnyPage>[]
    watch: Rule<AnyPage>[]
    submitBefore: Rule<AnyPage>[]
    watchers: Record<string, RowRule<AnyPage, any>[]>
    buttonFn: Record<string, Rule<AnyPage>>
  }
  writes: string[]
  elsewhere: Record<string, string>
  view: AnyLayout['view']
}

export const listOf = <X>(list: List<X> | undefined): X[] => (list === undefined ? [] : Array.isArray(list) ? list : [list as X])

/** An id of the server, as against a readable key that stands in for one which we don't know yet. */
export const isServerId = (id: string) => /^[0-9a-f]{32}$/.test(id)
/** Stands for every layout of a form of which none is known; as a key among known ones, for all others. */
export const anyLayout = 'any'

export class Form<F extends Fields = Fields, L = {}> {
  private readonly entries = new Map<string, Entry>()
  /** The names of the workflows, by id. */
  readonly workflows = new Map<string, string>()
  /** The workflows that were named without layouts, since the last `layouts`. */
  private bare: string[] = []
  private everywhere: AnyLayout = {}
  isProvisional = false

  constructor(
    readonly table: string,
    readonly fields: F,
    readonly isOutline = false,
  ) {
    checkKeys(table, fields)
  }

  /** Tells the rules of the form's own look-ups: `.asks<typeof lookups>()`, with `import type * as lookups from './lookups.server'`. */
  asks<Own>() {
    return this as unknown as Form<F, Own>
  }

  /**
   * The table has more columns than the form knows, so the usual ones show where the record holds them.
   * `deciding` are assumed fields without which nobody can decide: a request that holds none of them is left to the computer.
   */
  outline<const A extends Fields = {}>(deciding: A = {} as A) {
    if (this.workflows.size) throw new Error(`${this.table}: the outline comes before the workflows`)
    return new Form<F & A, L>(this.table, outlineOf(this.fields, deciding) as F & A, true)
  }

  /** The table's name is our own. No server leads to the form until its folder and table have the real one. */
  provisional(): this {
    this.isProvisional = true
    return this
  }

  /** A workflow, with the layouts that are known to be its own by their ids; `*` holds for all of them. */
  workflow(workflowid: string, workflowname: string, layouts: Record<string, Layout<F, L>> = {}): this {
    this.workflows.set(workflowid, workflowname)
    if (!this.add(layouts, { workflowid, likely: [workflowid] })) this.bare.push(workflowid)
    return this
  }

  /** Layouts of which nobody knows to which of the workflows they belong: they serve the one whose page was opened. */
  layouts(layouts: Record<string, Layout<F, L>>): this {
    if (!this.workflows.size) throw new Error(`${this.table}: the workflows come before their layouts`)
    if (this.add(layouts, { likely: this.bare.length ? this.bare : [...this.workflows.keys()] })) this.bare = []
    return this
  }

  private add({ '*': all = {}, ...own }: Record<string, AnyLayout>, of: Pick<Entry, 'workflowid' | 'likely'>): number {
    for (const [id, layout] of Object.entries(own)) {
      if (this.entries.has(id)) throw new Error(`${this.table}: layout ${id} is given twice`)
      this.entries.set(id, { ...of, layout, all })
    }
    const count = Object.keys(own).length
    if (!count) this.everywhere = { ...this.everywhere, ...all }
    return count
  }

  get knowsLayouts() {
    return this.entries.size > 0
  }
  get layoutids() {
    return this.knowsLayouts ? [...this.entries.keys()] : [anyLayout]
  }
  /** The workflows that a layout may be seen in, for samples. */
  workflowsOf(layoutid: string): string[] {
    return this.entries.get(layoutid)?.likely ?? [...this.workflows.keys()]
  }
  taskOf(layoutid: string): string {
    return this.entries.get(layoutid)?.layout.task ?? ''
  }
  /** A workflow whose id we don't know may be any. */
  hasWorkflow(workflowid: string) {
    return this.workflows.has(workflowid) || ![...this.workflows.keys()].every(isServerId)
  }

  private entryOf(layoutid: string): Entry | undefined {
    return this.entries.get(layoutid) ?? this.entries.get(anyLayout)
  }

  /**
   * The fields, tables and `table.column`s that are open at one of the nodes that a request of this layout can pass. Where nobody knows their
   * workflows, those are the layouts that are given together.
   */
  enteredWith(layoutid: string): Set<string> {
    const own = this.entryOf(layoutid)
    const isOnTheWay = ({ workflowid, likely }: Entry) =>
      likely === own?.likely || (!!(workflowid ?? own?.workflowid) && likely.some(id => own?.likely.includes(id)))
    const layouts = [this.everywhere, ...[...this.entries.values()].filter(isOnTheWay).flatMap(({ layout, all }) => [layout, all])]
    return new Set(layouts.flatMap(({ edit = [] }) => edit.map(key => key.replace('!', ''))))
  }

  /** `opened` is the workflow of the page. Where no layout is known at all, every id opens the form as it is. */
  open(layoutid: string, opened?: string): Opened | undefined {
    const entry: Entry | undefined = this.knowsLayouts ? this.entryOf(layoutid) : { likely: [], layout: {}, all: this.everywhere }
    if (!entry) return
    const { all, layout, workflowid: own } = entry
    const named = own ?? (opened && this.workflows.has(opened) ? opened : this.workflowsOf(layoutid)[0]!)
    const workflow = { workflowid: own && isServerId(own) ? own : (opened ?? named), workflowname: this.workflows.get(named)! }
    const show: readonly string[] | undefined = layout.show ?? all.show
    const both = (key: 'hide' | 'edit' | 'remove' | 'hideButtons' | 'doAfterGetData' | 'watch' | 'submitBefore' | 'writes'): any[] => [
      ...listOf<any>(all[key]),
      ...listOf<any>(layout[key]),
    ]
    const fields: Fields = { ...this.fields, ...all.fields, ...layout.fields }
    const elsewhere = { ...all.elsewhere, ...layout.elsewhere } as Opened['elsewhere']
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
      outline: this.isOutline,
      fields,
      items: itemsOf(this.table, fields, {
        show: show && withUsual(fields, show),
        hide: both('hide'),
        edit: both('edit'),
        remove: both('remove'),
        label: { ...all.label, ...layout.label } as Record<string, string>,
        hint: { ...all.hint, ...layout.hint } as Record<string, string>,
      }),
      hideButtons: both('hideButtons'),
      defaults: { ...all.defaults, ...layout.defaults } as Opened['defaults'],
      rules: {
        doAfterGetData: both('doAfterGetData'),
        watch: both('watch'),
        submitBefore: both('submitBefore'),
        watchers,
        buttonFn: { ...all.buttonFn, ...layout.buttonFn } as Opened['rules']['buttonFn'],
      },
      writes: [...both('writes'), ...Object.keys(elsewhere)],
      elsewhere,
      view: layout.view ?? all.view,
    }
  }
}

/** Names a form's main table and its fields; `.workflow()` then says what each node does with them. */
export const defineForm = <const F extends Fields>(table: string, fields: F) => new Form(table, fields)
export type PageOf<X> = X extends Form<infer F, infer L> ? Page<F, L> : never
