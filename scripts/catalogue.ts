import { mkdirSync, writeFileSync } from 'node:fs'
import { asJson, makeCatalogue, namesAsJson } from '../gateway/catalogue'
import { doubtsAbout, type Line } from '../gateway/catalogue/filled'
import { tablesIn } from '../gateway/catalogue/tables'
import { makeBackend } from '../gateway/direct'
import { faults } from '../gateway/folder'
import { forms } from '../gateway/forms'
import { namesFile, readNames, writeNames } from './names'
import { needsOf } from './unknown/needs'

/* Writes what a company's gateway must know of the forms, and the names that a company has to give: `npm run catalogue`. */

// Tells at once when they can't be read.
readNames()
const catalogueFile = 'data/catalogue.json'
const catalogue = makeCatalogue()
// A folder that didn't load would be missing from it.
if (faults.size) process.exit(1)
const backend = makeBackend()
const tables = tablesIn(
  backend.db,
  catalogue.lookups.map(({ statement }) => statement),
)
mkdirSync('data', { recursive: true })
writeFileSync(catalogueFile, asJson({ ...catalogue, tables }))
console.log(`${catalogueFile}：${catalogue.lookups.length} 个查询，${catalogue.layouts.flatMap(({ ids }) => ids).length} 个布局`)

// Some rules write to the console.
console.debug = () => {}
const wanted = []
for (const form of forms.values()) wanted.push(...(await needsOf(backend, form)).names)
backend.close()
// Read only now: somebody may have filled in more while this ran.
const names = namesAsJson(readNames(), wanted)
writeNames(names)

const lines: Line[] = JSON.parse(names)
const empty = lines.filter(({ company }) => !company)
const urgent = empty.filter(({ without }) => without === '表单打不开' || without === '不能提交')
console.log(`${namesFile}：已填写 ${lines.length - empty.length} 个名称，还有 ${empty.length} 个，其中 ${urgent.length} 个不填就不能提交`)
for (const doubt of doubtsAbout(lines, catalogue.columns)) console.log(doubt)
