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
  /** Whether the company's system is known to have this name, or one of its usual spellings, or whether it is a guess. */
  known: 'given' | 'usual' | 'guessed'
}

/** A name that the app had to guess, beside which a company writes its own. */
export interface Guess {
  form: string
  what: 'table' | 'column' | 'list' | 'layout'
  /** The app's name: of a column `table.column`, as is that of a list without an id. */
  app: string
  label: string
  /** The company's; a column's without its table. */
  company: string
}

const knownAs = ({ assumed }: { assumed?: Field['assumed'] }) => (!assumed ? 'given' : assumed === 'usual' ? assumed : 'guessed')

/** The columns that a form keeps. */
export function columnsIn({ table: form, fields }: Form<any, any>): Column[] {
  // All columns of a table that we only assume are guesses, too.
  const of = (table: string, fields: Fields, owner: Column['known'] = 'given'): Column[] =>
    Object.entries(fields).flatMap(([column, field]) => {
      if (field.saved === false) return []
      if (isTable(field)) return of(column, field.columns, knownAs(field))
      const list = 'named' in field && field.type !== 'tab' && !field.fixed ? { list: typeOf(field, table, column) } : {}
      return { form, table, column, label: field.label, kind: field.type, ...list, known: owner === 'given' ? knownAs(field) : owner }
    })
  return of(form, fields)
}

/** What a company has to name of a form; nothing where all its names are given. */
export function guessesIn(form: Form<any, any>): Guess[] {
  const guess = (what: Guess['what'], app: string, label: string): Guess => ({ form: form.table, what, app, label, company: '' })
  const workflows = [...new Set(form.workflows.values())].join('、')
  const tables = Object.entries<Fields[string]>(form.fields).filter(([, field]) => isTable(field) && field.assumed)
  const columns = columnsIn(form)
  const layouts = form.layoutids.filter(id => id !== anyLayout && !isServerId(id))
  return [
    ...(form.isProvisional ? [guess('table', form.table, workflows)] : []),
    ...tables.map(([table, { label }]) => guess('table', table, label)),
    ...layouts.map(id =>
      guess(
        'layout',
        id,
        form
          .workflowsOf(id)
          .map(id => form.workflows.get(id))
          .join('、'),
      ),
    ),
    ...columns.flatMap(({ table, column, label, known }) => (known === 'guessed' ? guess('column', `${table}.${column}`, label) : [])),
    ...columns.flatMap(({ list, label }) => (list?.includes('.') ? guess('list', list, label) : [])),
  ]
}
