import { createHash } from 'node:crypto'
import { readdirSync, readFileSync } from 'node:fs'
import { formFiles } from '../folder'
import { forms } from '../forms'
import { sessionTables } from '../accounts/sessions'
import { workflowTables } from '../workflow'

/** Differs when stored data were made from other definitions. What a form's rules do leaves them as they are. */
export function shapeOfData(): string {
  const hash = createHash('sha256').update(sessionTables + workflowTables)
  for (const { table, fields, layoutids, workflows } of forms.values())
    hash.update(JSON.stringify([table, fields, layoutids, [...workflows]]))
  for (const file of formFiles('sample.server.ts').values()) hash.update(readFileSync(file))
  for (const folder of ['.', 'values', '../tables', '../../src/pages/flow/views/shared']) {
    const path = new URL(`${folder}/`, import.meta.url)
    for (const file of readdirSync(path)
      .filter(file => file.endsWith('.ts'))
      .toSorted())
      hash.update(readFileSync(new URL(file, path)))
  }
  return hash.digest('hex')
}
