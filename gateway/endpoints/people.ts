import type { Contact, PersonCard } from '../../src/utils/replies'
import { type Call, type Endpoints, Refusal } from '../call'
import type { Database } from '../database'
import { unitPath } from '../functions'
import { sections } from './initials'
import { idFrom } from '../make/chance'

/** What stands above the company in the book, under the id that the app starts with. */
const everything = { id: '0', name: '全部' }
const person = "h.id, h.objname as name, 'personal' as type, h.headerUrl as imgUrl, h.mainstationDesc"

const unitsBelow = (db: Database, pid: string) =>
  db.all<Contact>(
    `select o.id, o.objname as name, 'organization' as type, (
       select count(*) from humres where isdelete = 0 and (orgid = o.id or orgid in (select oid from orgunitlink where pid = o.id))
     ) as num
     from orgunit o where o.pid = ? order by o.dsporder`,
    pid === everything.id ? '' : pid,
  )

const getContactBook: Endpoints['getContactBook'] = ({ pid }, { db }) => {
  const units = unitsBelow(db, pid)
  const people = db.all<Contact>(`select ${person} from v_person h where h.orgid = ? and h.isdelete = 0 order by h.objno`, pid)
  const dataList = units.length ? [{ name: '', list: [...units, ...people] }] : sections(people)
  return { dataList, size: units.length + people.length, organdperson: units.length > 0 }
}

/** The units from the very top down to this one; those above the company's centres can be left out. */
const getFullOrgNameByOrgId: Endpoints[string] = ({ pid, excludeFlag }, { db }) => {
  const path = unitPath(db, pid)
  if (excludeFlag !== 'true') return [everything, ...path]
  return path.length > 1 ? path.slice(1) : path
}

/** The people that chosen entries stand for: people themselves, everybody in an organisation's branch, the members of one's own groups. */
function peopleOf(contactList: Contact[], { db, user }: Call) {
  const found = new Map<string, Contact>()
  for (const { id } of contactList) {
    const people = db.all<Contact>(
      `select ${person} from v_person h where h.isdelete = 0 and (
         h.id = ?1 or h.orgid = ?1 or h.orgid in (select oid from orgunitlink where pid = ?1)
         or h.id in (select m.userid from forwardgroupmember m join forwardgroup g on g.id = m.groupid where g.id = ?1 and g.person = ?2)
       ) order by h.objno`,
      id,
      user.id,
    )
    for (const one of people) found.set(one.id, one)
  }
  return [...found.values()]
}

const getAllHumresByOrgId: Endpoints['getAllHumresByOrgId'] = ({ contactList, pageNo, pageSize }, call) => {
  const people = peopleOf(contactList, call)
  return { dataList: people.slice((pageNo - 1) * pageSize, pageNo * pageSize), size: people.length }
}

const getPersonInfo: Endpoints['getPersonInfo'] = ({ id = '' }, { db, user }) => {
  const found = db.get<PersonCard>(
    `select h.id, h.objname as name, h.headerUrl as headPic, h.genderDesc as gender, h.objno as jobNum, h.tel2 as phone, h.email,
       h.orgidDesc, h.extrefobjfield12Desc, h.mainstationDesc,
       exists (select 1 from personfavor where person = ? and favoruserid = h.id) as isfavor
     from v_person h where h.id = ? and h.isdelete = 0`,
    user.id,
    id,
  )
  if (!found) throw new Refusal('未找到该人员')
  return found
}

const getMyFavorList: Endpoints[string] = (_, { db, user }) => {
  const people = db.all<Contact>(
    `select ${person}, h.id as favoruserid from v_person h join personfavor f on f.favoruserid = h.id
     where f.person = ? and h.isdelete = 0 order by h.objno`,
    user.id,
  )
  return { dataList: sections(people), size: people.length }
}

const setMyFavor: Endpoints[string] = ({ favoruserid, operatetype }, { db, user }) => {
  if (operatetype === 'D') db.run('delete from personfavor where person = ? and favoruserid = ?', user.id, favoruserid)
  else db.run('insert or ignore into personfavor select ?, id from humres where id = ?', user.id, favoruserid)
}

const getMyForwardsThePacket: Endpoints[string] = (_, { db, user }) =>
  db.all('select id, groupname from forwardgroup where person = ? order by rowid', user.id)

const getMyForwardsThePacketDetail: Endpoints[string] = ({ groupid }, { db, user }) => {
  const members = db.all<Contact>(
    `select m.groupid || m.userid as id, m.userid, h.objname as name, h.headerUrl as headimg, h.mainstationDesc
     from forwardgroupmember m join forwardgroup g on g.id = m.groupid join v_person h on h.id = m.userid
     where g.id = ? and g.person = ? and h.isdelete = 0 order by h.objno`,
    groupid,
    user.id,
  )
  return { dataList: sections(members) }
}

const addMyForwardsThePacketDetail: Endpoints[string] = ({ groupname, humresid }, { db, user }) => {
  if (!groupname || !humresid) throw new Refusal('分组名称和人员不能为空')
  const members = String(humresid).split(',')
  // The same group has the same id: a repeat after a lost answer adds nothing.
  const groupid = idFrom(user.id, groupname, ...members.toSorted())
  db.together(() => {
    db.run('insert or ignore into forwardgroup values (?, ?, ?)', groupid, user.id, groupname)
    for (const member of members) db.run('insert or ignore into forwardgroupmember select ?, id from humres where id = ?', groupid, member)
  })
}

const deleteMyForwardsThePacketDetail: Endpoints[string] = ({ groupid }, { db, user }) => {
  db.together(() => {
    if (db.run('delete from forwardgroup where id = ? and person = ?', groupid, user.id))
      db.run('delete from forwardgroupmember where groupid = ?', groupid)
  })
}

export const people: Endpoints = {
  getContactBook,
  getFullOrgNameByOrgId,
  getAllHumresByOrgId,
  getPersonInfo,
  getMyFavorList,
  setMyFavor,
  getMyForwardsThePacket,
  getMyForwardsThePacketDetail,
  addMyForwardsThePacketDetail,
  deleteMyForwardsThePacketDetail,
}
