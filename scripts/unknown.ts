import { makeBackend } from '../gateway/direct'
import { forms } from '../gateway/forms'
import { report } from './unknown/report'

/* Prints what a company still has to tell the forms, the most pressing first: `npm run unknown`. */

// Some rules write to the console.
console.debug = () => {}
const backend = makeBackend()
process.stdout.write(await report(backend, [...forms.values()]))
backend.close()
