/*
 * Fills an empty database in a fixed order: the company and its systems, then the forms' tables
 * and lists, then requests for each workflow. `fill` is the way in, and it passes one `Choices`
 * and one `Requests` through all the steps. Later steps read what earlier ones stored, so their
 * order is part of the contract. The requests are gathered first, and `write` comes at the very
 * end.
 */
import type { Fields } from '../../src/flow/definition/fields'
import type { Form } from '../../src/flow/definition/form'
import { isTable, typeOf } from '../../src/flow/definition/items'
import type { Database } from '../database'
import { reportFault } from '../folder'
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
import { makeTables, sampleOf } from './tables'
import { distinctNames, workflowsOf } from './workflows'

/** The company and its systems, before any form. */
function makeSystem(db: Database) {
  addFunctions(db)
  db.define(sessionTables)
  db.define('create table attach (id text primary key, objname text, type text, content blob, person text)')
  makeCompany(db)
  db.define(workflowTables)
  db.define(choiceTables)
  // Comes after the tables above because it adds to `attach` and `selectitem` and looks up people
  // and units.
  makeOffice(db)
  makeSelfService(db)
  db.insert('attach', attachments)
}

/** The lists that samples give. */
function giveChoices(choices: Choices, chosen: Form<any, any>[]) {
  for (const { table, fields } of chosen) {
    // A path in `choices` is a field's key, or key and column with a dot between for a column of a
    // table field. One that leads to no field, or to a whole table, is reported and not given.
    const sample = sampleOf(table)
    for (const [path, names] of Object.entries(sample.choices ?? {})) {
      const [key, column] = path.split('.') as [string, string?]
      const field = (fields as Fields)[key]
      const found = column && field && isTable(field) ? field.columns[column] : field
      if (!found || isTable(found)) reportFault(`${table}/sample.server.ts: 没有字段 ${path}`)
      else choices.give(table, found, column ? typeOf(found, key, column) : typeOf(found, table, key), names)
    }
    // Options that the sample spells out as rows are only noted by id here. They come after
    // `choices`, so where both name a list, the id from `choices` stays first and is the form's
    // value.
    const options = sample.others?.selectitem
    for (const { typeid, id } of Array.isArray(options) ? options : []) choices.note(table, String(typeid), String(id))
  }
}

/** The forms with which the to-do list begins, each at a node where it can be submitted by a swipe if it has one. */
const head = [
  'uf_tejiamain',
  'uf_asset_gdzcdbd',
  'uf_zjrb',
  'uf_ac_wlryjrd',
  'uf_donateapply',
  'uf_at_fileborrow',
  'uf_ticket_check',
  'uf_secondment',
  'uf_contract_increment',
]

/** Everything that the stand-in starts with: for each layout a request that waits for `demo`. */
export function fill(db: Database, chosen = [...forms.values()]) {
  makeSystem(db)
  // The constructor reads the company's lists as they stand, so it must run after `makeSystem` and
  // before any sample adds options.
  const choices = new Choices(db)
  const requests = new Requests(db, choices)
  makeTables(db, chosen)
  giveChoices(choices, chosen)
  const workflows = chosen.flatMap(workflowsOf)
  const names = distinctNames(workflows)
  // For each form the first quick node after the starting one, else simply the first after it. A
  // form that is not among `chosen` leaves undefined, which keeps its position and matches no
  // node.
  const heads = head.map(table => {
    const nodes = workflows.filter(({ maintable }) => maintable === table).flatMap(({ nodes }) => nodes.slice(1))
    return nodes.find(({ quick }) => quick) ?? nodes[0]
  })
  // Only nodes with a layout get a waiting request. `indexOf` + 1 turns the position in `heads`
  // into a place from 1, and -1 into 0, which means no place.
  for (const workflow of workflows) {
    requests.addWorkflow(workflow, names.get(workflow.id))
    for (const node of workflow.nodes) if (node.layoutid) requests.addWaiting(workflow, node, heads.indexOf(node) + 1)
    requests.addOthers(workflow)
  }
  requests.addElsewhere()
  requests.write()
}
