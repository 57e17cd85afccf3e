import { mkdirSync, mkdtempSync, rmSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { basename, join } from 'node:path'
import { build } from 'vite'
import { App } from './app'
import { viewer } from './look/viewer'

/*
 * Opens sample requests in the browser, tells what is wrong with them and keeps a picture of each.
 * `npm run look uf_a uf_b` takes every layout of these forms that looks different; `npm run look` one request of every workflow.
 */
const names = process.argv.slice(2).map(path => basename(path))
const pictures = 'data/look'
const dist = mkdtempSync(join(tmpdir(), 'workbench-'))
Object.assign(process.env, { TZ: 'Asia/Shanghai', DIST: dist }, names.length && { FORMS: names.join() })

interface Waiting {
  table: string
  workflowid: string
  layoutid: string
  requestid: string
  currentnode: string
}

/** The sample data are the same each time, so these are the requests that the app's stand-in has, too. */
async function samples(): Promise<Waiting[]> {
  const { makeBackend } = await import('../gateway/direct')
  const { forms } = await import('../gateway/forms')
  const { faults } = await import('../gateway/folder')
  const backend = makeBackend()
  if (faults.size) process.exitCode = 1
  const nodes = backend.db.all<Waiting>(
    `select maintable as "table", workflowid, layoutid, min(dsporder) from nodeinfo where layoutid <> ''
     group by maintable, workflowid ${names.length ? ', layoutid' : ''} order by maintable, workflowid, min(dsporder)`,
  )
  const seen = new Set<string>()
  const looksNew = ({ table, workflowid, layoutid }: Waiting) => {
    const { items, rules } = forms.get(table)!.open(layoutid, workflowid)!
    const look = JSON.stringify([table, workflowid, items, rules], (_, value) => (typeof value === 'function' ? String(value) : value))
    return !seen.has(look) && seen.add(look)
  }
  const found = nodes.filter(looksNew).map(node => ({ ...node, ...backend.sample(node.table, node.layoutid, node.workflowid) }))
  backend.close()
  return found
}

const [requests] = await Promise.all([samples(), build({ logLevel: 'warn' })])
const app = await App.start()
try {
  mkdirSync(pictures, { recursive: true })
  const view = await viewer(await app.signedIn())
  let flawed = 0
  for (const { table, workflowid, layoutid, requestid, currentnode } of requests) {
    // A layout may serve several workflows.
    const shared = requests.some(other => other.table === table && other.layoutid === layoutid && other.workflowid !== workflowid)
    const picture = `${pictures}/${[table, layoutid, ...(shared ? [workflowid] : [])].join('-').replaceAll(/[^\w-]/g, '_')}.png`
    const query = new URLSearchParams({ requestid, currentnode })
    const flaws = await view(`/#/pages/flow/views/${table}/w_${workflowid}?${query}`, picture)
    console.log([picture, ...flaws].join('\n  ✗ '))
    if (flaws.length) flawed++
  }
  console.log(`${requests.length} 张，${flawed} 张有问题`)
  if (flawed) process.exitCode = 1
} finally {
  await app.stop()
  rmSync(dist, { recursive: true })
}
