import { type Field, type Fields } from '../../src/flow/definition/fields'
import { anyLayout, type Form, isServerId } from '../../src/flow/definition/form'
import { isTable, typeOf } from '../../src/flow/definition/items'

/** A column of a form's tables. */
interface Column {
  form: string
  table: string
  column: string
  label: string
  kind: string
  /** The option list or browse type that it is asked for under. */
  list?: string
  /** Of a choice that needs no list: the options that the form brings itself, or one beside which the others stand on the server. */
  options?: Record<string, string>
  beside?: string
  /** Whether the company's system is known to have this name, or one of its usual spellings, or whether it is a guess. */
  known: 'given' | 'usual' | 'guessed'
}

/** What happens while a name is missing, the worst first. */
export const consequences = ['表单打不开', '不能提交', '校验不执行', '节点打不开', '节点只按一般布局显示', '没有可选项', '不显示'] as const
export type Consequence = (typeof consequences)[number]

/** A name that the app had to guess, beside which a company writes its own. */
export interface Name {
  without?: Consequence
  form: string
  /** The workflow that the form is for, and the sub-table. */
  place: string
  what: 'table' | 'column' | 'list' | 'layout' | 'node'
  /** The app's name: of a column `table.column`, as is that of a list without an id. */
  app: string
  label: string
  /** What kind of field it is, of a column or list. */
  kind?: string
  /** The company's; a column's without its table. */
  company: string
}

const knownAs = ({ assumed }: { assumed?: Field['assumed'] }) => (!assumed ? 'given' : assumed === 'usual' ? assumed : 'guessed')

/** The columns that a form keeps. */
export function columnsIn({ table: form, fields }: Form<any, any>): Column[] {
  const of = (table: string, fields: Fields): Column[] =>
    Object.entries(fields).flatMap(([column, field]) => {
      if (field.saved === false) return []
      if (isTable(field)) return of(column, field.columns)
      const { label, type: kind, fixed: options, beside } = field
      const list = 'named' in field && kind !== 'tab' && !options && !beside ? typeOf(field, table, column) : undefined
      return { form, table, column, label, kind, list, options, beside, known: knownAs(field) }
    })
  return of(form, fields)
}

/** The nodes whose opinions a layout would show, if it knew their ids, with the fields for them. */
const nodesIn = (form: Form<any, any>): [node: string, key: string][] =>
  form.layoutids
    .flatMap(id => form.open(id)!.rules.doAfterGetData)
    .flatMap(rule => ('nodes' in rule ? Object.entries(rule.nodes as Record<string, string>) : []))
    .map(([key, node]) => [node, key])

/** What a company has to name of a form; nothing where all its names are given. */
export function guessesIn(form: Form<any, any>): Name[] {
  const fields: Fields = form.fields
  const workflows = [...new Set(form.workflows.values())].join('、')
  const placeOf = (table: string) => (table === form.table ? workflows : `${workflows}：${fields[table]!.label}`)
  const guess = (what: Name['what'], app: string, label: string, place = workflows, kind?: string): Name => ({
    form: form.table,
    place,
    what,
    app,
    label,
    kind,
    company: '',
  })
  const isGuess = (id: string) => id !== anyLayout && !isServerId(id)
  const columns = columnsIn(form)
  return [
    ...(form.isProvisional ? [guess('table', form.table, workflows)] : []),
    ...Object.entries(fields).flatMap(([table, field]) => (isTable(field) && field.assumed ? [guess('table', table, field.label)] : [])),
    ...form.layoutids.filter(isGuess).map(id => guess('layout', id, form.taskOf(id))),
    ...columns
      .filter(({ known }) => known === 'guessed')
      .map(({ table, column, label, kind }) => guess('column', `${table}.${column}`, label, placeOf(table), kind)),
    ...columns
      .filter(({ list }) => list?.includes('.'))
      .map(({ table, list, label, kind }) => guess('list', list!, label, placeOf(table), kind)),
    ...new Map(
      nodesIn(form)
        .filter(([node]) => isGuess(node))
        .map(([node, key]) => [node, guess('node', node, fields[key]!.label)]),
    ).values(),
  ]
}
