import { spawnSync } from 'node:child_process'
import { existsSync } from 'node:fs'
import { basename } from 'node:path'
import { views } from './forms.mjs'

/* Formats, lints, type-checks and tests the given folders of the forms, and loads no other: `npm run check uf_a uf_b`. */
const names = process.argv.slice(2).map(path => basename(path))
const folders = names.map(name => `${views}/${name}`)
const unknown = folders.filter(folder => !existsSync(folder))
if (!names.length || unknown.length) {
  console.error(`用法：npm run check uf_a uf_b\n${unknown.map(folder => `没有 ${folder}\n`).join('')}`)
  process.exit(1)
}

const env = { ...process.env, FORMS: names.join() }
const passes = (tool, ...words) => spawnSync(`node_modules/.bin/${tool}`, words, { stdio: 'inherit', env }).status === 0
// Each step runs, so that one go tells all that is wrong.
const steps = {
  format: passes('oxfmt', ...folders),
  types: passes('oxlint', '--type-aware', '--type-check', '--quiet', '--threads', '1', ...folders),
  // A shared test of the engine may have no case for these folders.
  tests: passes('vitest', 'run', '--project', 'forms', '--maxWorkers', '1', '--reporter', 'dot', '--passWithNoTests'),
}
const failed = Object.keys(steps).filter(step => !steps[step])
console.log(failed.length ? `未通过：${failed.join(', ')}` : '全部通过')
process.exit(failed.length ? 1 : 0)
