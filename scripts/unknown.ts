import { makeBackend } from '../gateway/direct'
import { forms } from '../gateway/forms'
import { readNames } from './names'
import { needsOf } from './unknown/needs'
import { report } from './unknown/report'

/* Prints what a company still has to tell the forms, the most pressing first: `npm run unknown`. */

// Some rules write to the console.
console.debug = () => {}
const filled = readNames().filter(({ company }) => company)
const backend = makeBackend()
const needs = []
for (const form of forms.values())
  needs.push(
    await needsOf(backend, form, (what, app) =>
      // The list of a field is the same wherever it is asked for.
      filled.some(name => name.what === what && name.app === app && (what === 'list' || name.form === form.table)),
    ),
  )
process.stdout.write(report(needs))
backend.close()
