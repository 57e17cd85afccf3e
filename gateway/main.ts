import { mkdirSync, renameSync, rmSync } from 'node:fs'
import { dirname } from 'node:path'
import { createAdaptorServer } from '@hono/node-server'
import { readSettings } from '../scripts/settings.mjs'
import { takeAccounts } from './accounts/sessions'
import { Database } from './database'
import { addFunctions } from './functions'
import { fill } from './make'
import { shapeOfData } from './make/shape'
import { makeServer } from './server'

const port = Number(process.env.PORT ?? 8080)
/** The sample accounts are no secret: other machines get in only when asked for. */
const host = process.env.HOST || '127.0.0.1'
const path = process.env.DATABASE ?? `data/workbench-${port}.db`

/** Whoever holds the port is the only one at work here: a lock that is left is one of a killed process. */
function openFile(file: string): Database {
  rmSync(`${file}.lock`, { recursive: true, force: true })
  return new Database(file)
}

/** The stored data, made anew when there are none or when they were made from other definitions. Whoever is signed in stays so. */
function open(): Database {
  mkdirSync(dirname(path), { recursive: true })
  const shape = shapeOfData()
  let db = openFile(path)
  const made = db.get("select name from sqlite_master where name = 'made'") && db.get('select shape from made')
  if (made?.shape !== shape) {
    if (made) console.log('表单定义有变化，重新生成演示数据')
    // The old ones stay until the new ones are whole: another change may break this off.
    const unfinished = `${path}.new`
    rmSync(unfinished, { force: true })
    const next = openFile(unfinished)
    next.together(() => {
      fill(next)
      next.define('create table made (shape text)')
      next.run('insert into made values (?)', shape)
    })
    if (made) takeAccounts(db, next)
    next.close()
    db.close()
    renameSync(unfinished, path)
    db = openFile(path)
  }
  addFunctions(db)
  return db
}

let site: { fetch: (request: Request, env: any) => Response | Promise<Response> } | undefined
const server = createAdaptorServer({ fetch: (request, env) => site?.fetch(request, env) ?? new Response('', { status: 503 }) })
server.on('error', ({ message }) => {
  console.error(message)
  process.exit(1)
})
server.listen(port, host, () => {
  site = makeServer(open(), readSettings(String(port))).app
  console.log(`云桥工作台  http://localhost:${process.env.PUBLIC_PORT ?? port}\n账号 demo（可批量审批）或 clerk，密码 demo1234`)
})
