/*
 * Fills the office pages beside the requests: news, messages, contracts, schedules and talks, then
 * the options for site supervision. Options go into `selectitem`, where `pid` ties a process to
 * its parent step.
 */
import { projects, steps } from '../../src/config/siteSupervision'
import type { Database } from '../database'
import { idFrom } from './chance'
import { makeContracts } from './contracts'
import { makeMessages } from './messages'
import { makeNews } from './news'
import { makeSchedules } from './schedules'
import { makeTalks } from './talks'

const subProjects = {
  外墙涂饰工程: ['基层处理', '底漆施工', '中涂施工', '面漆施工'],
  内墙涂饰工程: ['腻子找平', '底漆施工', '面漆施工'],
  地坪工程: ['基面打磨', '环氧中涂', '面层施工'],
}
const projectNames = ['滨江花园二期', '科创中心A座', '城东安置房']

/** What the pages of the office beside the requests keep and offer. */
export function makeOffice(db: Database) {
  makeNews(db)
  makeMessages(db)
  makeContracts(db)
  makeSchedules(db)
  makeTalks(db)
  db.define('create table officepaper (id text primary key, kind text, person text, created text, content text)')
  // Returns the id so that children can name it as `pid`. `more` is hashed too: 底漆施工 occurs under
  // two parents and would otherwise get the same id twice in one list.
  const option = (typeid: string, objname: string, dsporder: number, more = {}) => {
    const id = idFrom(typeid, objname + JSON.stringify(more))
    db.insert('selectitem', [{ id, typeid, objname, dsporder: String(dsporder).padStart(2, '0'), ...more }])
    return id
  }
  // A project names its product manager.
  const managers = db.all("select objname from humres where mainstationdesc = '产品经理' or loginname = 'clerk' order by objno")
  const pid = idFrom('options', projects)
  // Managers are dealt out in turn, so at least one must be found; with two, the third project
  // gets the first again.
  for (const [n, name] of projectNames.entries()) option(projects, name, n, { pid, objdesc: managers[n % managers.length]!.objname })
  for (const [n, [name, processes]] of Object.entries(subProjects).entries()) {
    const parent = option(steps, name, n)
    for (const [order, process] of processes.entries()) option(steps, process, order, { pid: parent })
  }
}
