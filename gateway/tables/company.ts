import { BOSS_HUMRES_ID, ORGANIZATION_ENTRANCE_ID } from '../../src/config/constants'
import type { Database } from '../database'
import { idFrom } from '../make/chance'
import { storedPassword } from '../accounts/passwords'
import { headPost, nameOf, phoneOf } from './companyPeople'
import { company, type Unit, unitTypes } from './companyUnits'

const tables = `
  create table orgunit (
    id text primary key, objname text, pid text, typeid text default '', dsporder integer default 0, manager text default ''
  );
  create table orgunitlink (oid text, pid text, col1 text);
  create table stationinfo (id text primary key, objname text, orgid text);
  create table humres (
    id text primary key, objname text, objno text, loginname text, password text, orgid text, extrefobjfield12 text,
    seclevel integer default 30, mainstation text default '', mainstationdesc text default '', headerurl text default '',
    tel1 text default '', tel2 text default '', email text default '', genderdesc text default '', isdelete integer default 0,
    hrstatus text default '4028804c16acfbc00116ccba13802935', extselectitemfield3 text default '', extselectitemfield8 text default '',
    extselectitemfield12 text default '', extselectitemfield14 text default '', exttextfield3 text default '',
    exttextfield4 text default '', exttextfield9 text default '', exttextfield17 text default '', exttextfield23 text default '',
    exttextfield26 text default '', exttextfield34 text default '', extintfield4 text default '', extdatefield0 text default '',
    clientid text default '', opstype text default ''
  );
  create index humres_orgid on humres (orgid);
  create index orgunitlink_oid on orgunitlink (oid);
  create index orgunitlink_pid on orgunitlink (pid);
  create table personfavor (person text, favoruserid text, primary key (person, favoruserid));
  create table oftentool (person text primary key, tools text);
  create table forwardgroup (id text primary key, person text, groupname text);
  create table forwardgroupmember (groupid text, userid text, primary key (groupid, userid));

  create view v_person as select
    h.id, h.objname, h.objno, h.loginname, h.seclevel, h.tel1, h.tel2, h.email, h.isdelete, h.orgid, o.objname as orgidDesc,
    h.extrefobjfield12, d.objname as extrefobjfield12Desc, h.mainstation, h.mainstationdesc as mainstationDesc,
    h.headerurl as headerUrl, h.genderdesc as genderDesc
  from humres h join orgunit o on o.id = h.orgid join orgunit d on d.id = h.extrefobjfield12;
`

const levels = [unitTypes.company, unitTypes.centre, unitTypes.department, unitTypes.section]
const headLevels = [100, 80, 60, 50]
const number = (n: number) => n.toString(16).padStart(6, '0')
/** The first unit and the first person have the ids that the app's constants name. */
export const unitId = (n: number) => ORGANIZATION_ENTRANCE_ID.slice(0, -6) + number(n)
export const personId = (n: number) => BOSS_HUMRES_ID.slice(0, -6) + number(n)

/** People whom the demonstration knows by name; they take the first staff numbers. */
const known: Record<string, object> = {
  '恒澜达/董事长': { n: 1, objname: '陶远山', genderdesc: '男' },
  '费用结算部/经理': { n: 2, objname: '周敏', genderdesc: '女', loginname: 'demo', seclevel: 70 },
  '费用结算部/费用会计': { n: 3, objname: '林浩', genderdesc: '男', loginname: 'clerk', seclevel: 40 },
}

/** The company's organisation and people: the same each time. Everybody signs in with his staff number and one password. */
export function makeCompany(db: Database) {
  db.define(tables)
  const password = storedPassword('demo1234')
  const people: Record<string, any>[] = []
  const posts = new Map<string, Record<string, string>>()
  const waiting = new Map(Object.entries(known))
  let units = 0
  let others = Object.keys(known).length

  function addPerson(unit: Unit, post: string, seclevel: number, orgid: string, extrefobjfield12: string): string {
    const role = `${unit.name}/${post}`
    const { n = ++others, ...special } = (waiting.get(role) ?? {}) as { n?: number }
    waiting.delete(role)
    const mainstation = idFrom('post', orgid, post)
    posts.set(mainstation, { id: mainstation, objname: post, orgid })
    const { objname, gender } = nameOf(n)
    const objno = String(10_000 + n)
    people.push({
      id: personId(n),
      objname,
      objno,
      loginname: objno,
      password,
      orgid,
      extrefobjfield12,
      seclevel,
      mainstation,
      mainstationdesc: post,
      tel2: phoneOf(n),
      email: `${objno}@henglanda.example`,
      genderdesc: gender,
      ...special,
    })
    return personId(n)
  }

  function addUnit(unit: Unit, above: string[], department: string) {
    const id = unitId(++units)
    const level = above.length
    const own = level < 3 ? id : department
    const manager = addPerson(unit, level ? headPost(unit) : '董事长', headLevels[level]!, id, own)
    db.insert('orgunit', [{ id, objname: unit.name, pid: above.at(-1) ?? '', typeid: levels[level]!, dsporder: units, manager }])
    db.insert(
      'orgunitlink',
      above.map(pid => ({ oid: id, pid, col1: [...above, id].join('/') })),
    )
    for (let n = 0; n < unit.staff; n++) addPerson(unit, unit.posts[n % unit.posts.length]!, n % 4 ? 30 : 40, id, own)
    for (const below of unit.units) addUnit(below, [...above, id], own)
  }

  addUnit(company, [], '')
  db.insert('stationinfo', [...posts.values()])
  db.insert('humres', people)
  addContacts(db)
}

/** What the demonstration's accounts have gathered: colleagues they follow, and groups to forward requests to. */
function addContacts(db: Database) {
  const leaders = db.all<{ id: string }>('select id from humres where seclevel between 60 and 80 order by objno').map(({ id }) => id)
  const groups = { 月度结算小组: leaders.slice(4, 9), 各中心负责人: leaders.slice(9, 14) }
  for (const person of [2, 3].map(personId)) {
    db.insert(
      'personfavor',
      leaders.slice(1, 6).map(favoruserid => ({ person, favoruserid })),
    )
    for (const [groupname, members] of Object.entries(groups)) {
      const groupid = idFrom('group', person, groupname)
      db.insert('forwardgroup', [{ id: groupid, person, groupname }])
      db.insert(
        'forwardgroupmember',
        members.map(userid => ({ groupid, userid })),
      )
    }
  }
}
