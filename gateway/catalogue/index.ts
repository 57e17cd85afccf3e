import { chosenForms } from '../../scripts/forms.mjs'
import type { Form } from '../../src/flow/definition/form'
import type { Item } from '../../src/flow/definition/items'
import { Database } from '../database'
import { forms } from '../forms'
import { addFunctions } from '../functions'
import { lookups } from '../lookups'
import { workflowsOf } from '../make/workflows'
import { type Line, merge } from './filled'
import { columnsIn, guessesIn } from './names'
import { describe, type Described } from './statements'
import type { tablesIn } from './tables'

interface Entry extends Described {
  form: string
  name: string
  /** Where an update or a booking may run. */
  layouts?: string[]
}

function entryOf(form: string, name: string): Entry {
  try {
    const described = describe(lookups[form]![name]!)
    if (described.kind === 'rows' || described.kind === 'value') return { form, name, ...described }
    const own = forms.get(form)
    return { form, name, ...described, layouts: own?.layoutids.filter(id => own.open(id)!.writes.includes(name)) ?? [] }
  } catch (cause) {
    throw new Error(`${form}.${name} must hand its values to the statement as they are, and compute in SQL`, { cause })
  }
}

/** The functions that these statements call: the workflow system's, and those that SQLite brings. */
function functionsOf(statements: string[]) {
  const called = new Set(statements.flatMap(text => text.toLowerCase().match(/\w+(?=\()/g) ?? []))
  const db = new Database()
  addFunctions(db)
  const names = (builtin: number) =>
    db
      .all('select distinct name from pragma_function_list where builtin = ? order by name', builtin)
      .map(({ name }) => name as string)
      .filter(name => called.has(name))
  const functions = { workflowSystem: names(0), sqlite: names(1) }
  db.close()
  return functions
}

/** A form's layouts, those of the same workflows together. */
function layoutsOf(form: Form<any, any>) {
  const nodes = workflowsOf(form).flatMap(({ nodes }) => nodes)
  const isQuick = (id: string) => nodes.every(({ layoutid, quick }) => layoutid !== id || quick)
  const served = (id: string) => form.workflowsOf(id).join()
  return [...new Set(form.layoutids.map(served))].map(workflows => {
    const ids = form.layoutids.filter(id => served(id) === workflows)
    return { table: form.table, workflows: workflows.split(','), ids, listMayPass: ids.filter(isQuick) }
  })
}

/** What may be stored at the layouts of a form, for those where anything may. */
function editsOf(form: Form<any, any>) {
  const isOpen = ({ key, disabled }: Item) => !disabled && key !== 'id' && key !== 'requestid'
  return form.layoutids.flatMap(layout => {
    const { items, fields, rules, defaults } = form.open(layout)!
    const saved = items.filter(({ key }) => fields[key]?.saved !== false)
    const tables = saved.filter(({ type }) => type === 'table')
    const cells = tables.map(({ key, disabled, subItemsList = [] }) => ({
      key,
      disabled,
      columns: subItemsList.filter(isOpen).map(column => `${key}.${column.key}`),
    }))
    const { doAfterGetData, watch, submitBefore, watchers, buttonFn } = rules
    const edits = {
      columns: [
        ...saved.filter(item => item.type !== 'table' && isOpen(item)).map(({ key }) => key),
        ...cells.flatMap(({ columns }) => columns),
      ],
      rows: cells.filter(({ disabled, columns }) => !disabled && columns.length).map(({ key }) => key),
      rules: [doAfterGetData, watch, submitBefore, ...[watchers, buttonFn, defaults].map(Object.keys)].some(({ length }) => length),
    }
    return edits.columns.length || edits.rules ? [{ table: form.table, layout, ...edits }] : []
  })
}

/** All that a company's gateway must know of the forms, as data. */
export function makeCatalogue() {
  const entries = Object.entries(lookups).flatMap(([form, list]) =>
    Object.keys(list)
      .toSorted()
      .map(name => entryOf(form, name)),
  )
  const layouts = [...forms.values()].flatMap(layoutsOf)
  const edits = [...forms.values()].flatMap(editsOf)
  const columns = [...forms.values()].flatMap(columnsIn)
  return { functions: functionsOf(entries.map(({ statement }) => statement)), lookups: entries, layouts, edits, columns }
}
export type Catalogue = ReturnType<typeof makeCatalogue>

/** One entry a line, so that a search finds it whole and two versions compare. */
const asLines = (list: object[]) => `[\n${list.map(entry => JSON.stringify(entry)).join(',\n')}\n]`

export const asJson = ({ functions, ...lists }: Catalogue & { tables?: ReturnType<typeof tablesIn> }) =>
  `{\n"functions": ${JSON.stringify(functions)}${Object.entries(lists)
    .map(([name, list]) => `,\n"${name}": ${asLines(list)}`)
    .join('')}\n}\n`

/** The names that a company has to give, with those that it has filled in before. */
export const namesAsJson = (written: Line[], wanted = [...forms.values()].flatMap(guessesIn)) =>
  `${asLines(merge(written, wanted, form => chosenForms().length > 0 && !forms.has(form)))}\n`
