import { mkdirSync, writeFileSync } from 'node:fs'
import { asJson, makeCatalogue } from '../gateway/catalogue'
import { faults } from '../gateway/folder'

/* Writes what a company's gateway must know of the forms: `npm run catalogue`. */

const path = 'data/catalogue.json'
const catalogue = makeCatalogue()
// A folder that didn't load would be missing from it.
if (faults.size) process.exit(1)
mkdirSync('data', { recursive: true })
writeFileSync(path, asJson(catalogue))
console.log(`${path}：${catalogue.lookups.length} 个查询，${catalogue.layouts.flatMap(({ ids }) => ids).length} 个布局`)
