import { isTable, typeOf } from '../../src/flow/items'
import type { Database } from '../database'
import { forms } from '../forms'
import { addFunctions } from '../functions'
import { sessionTables } from '../accounts/sessions'
import { makeCompany } from '../tables/company'
import { workflowTables } from '../workflow'
import { attachments } from './attachments'
import { Choices, choiceTables } from './choices'
import { makeOffice } from './office'
import { Requests } from './requests'
import { makeSelfService } from './selfService'
import { makeTables, samples } from './tables'
import { workflowsOf } from './workflows'

/** All tables, with everything in them but requests. */
function makeSystem(db: Database) {
  addFunctions(db)
  db.define(sessionTables)
  db.define('create table attach (id text primary key, objname text, type text, content blob, person text)')
  makeCompany(db)
  db.define(workflowTables)
  db.define(choiceTables)
  makeOffice(db)
  makeSelfService(db)
  makeTables(db)
  db.insert('attach', attachments)
}

/** The lists that samples give. */
function makeChoices(db: Database): Choices {
  const choices = new Choices(db)
  for (const [table, { sample }] of samples)
    for (const [path, names] of Object.entries(sample.choices ?? {})) {
      const [key, column] = path.split('.') as [string, string?]
      const field = forms.get(table)?.fields[key]
      const found = column && field && isTable(field) ? field.columns[column] : field
      if (!found || isTable(found)) console.error(`${table}/sample.server.ts: 没有字段 ${path}`)
      else choices.give(found, column ? typeOf(found, key, column) : typeOf(found, table, key), names)
    }
  return choices
}

/** Everything that the stand-in starts with: for each layout a request that waits for `demo`. */
export function fill(db: Database) {
  makeSystem(db)
  const requests = new Requests(db, makeChoices(db))
  const workflows = [...forms.values()].flatMap(workflowsOf)
  for (const workflow of workflows) {
    requests.addWorkflow(workflow)
    for (const node of workflow.nodes) if (node.layoutid) requests.addWaiting(workflow, node)
  }
  requests.addOthers(workflows)
  requests.addElsewhere()
  requests.write()
}
