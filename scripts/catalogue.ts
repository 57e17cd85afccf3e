import { existsSync, mkdirSync, readFileSync, writeFileSync } from 'node:fs'
import { asJson, makeCatalogue, namesAsJson } from '../gateway/catalogue'
import { faults } from '../gateway/folder'

/* Writes what a company's gateway must know of the forms, and the names that a company has to give: `npm run catalogue`. */

const [catalogueFile, namesFile] = ['data/catalogue.json', 'data/names.json']
const catalogue = makeCatalogue()
// A folder that didn't load would be missing from it.
if (faults.size) process.exit(1)
mkdirSync('data', { recursive: true })
writeFileSync(catalogueFile, asJson(catalogue))
console.log(`${catalogueFile}：${catalogue.lookups.length} 个查询，${catalogue.layouts.flatMap(({ ids }) => ids).length} 个布局`)
const names = namesAsJson(existsSync(namesFile) ? JSON.parse(readFileSync(namesFile, 'utf8')) : [])
writeFileSync(namesFile, names)
console.log(`${namesFile}：${names.split('\n').length - 2} 个名称待填写，已填写的保留`)
