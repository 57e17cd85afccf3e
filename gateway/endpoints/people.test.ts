import { beforeAll, expect, test } from 'vitest'
import type { Call } from '../call'
import { Database } from '../database'
import { makeCompany } from '../tables/company'
import { people } from './people'

let db: Database
const ids = (entries: { id: string }[]) => entries.map(({ id }) => id)
const as = (loginname: string) => ({ db, user: db.get('select * from humres where loginname = ?', loginname) }) as Call
const unit = (name: string) => db.get('select id, objname as name from orgunit where objname = ?', name)!
const ask = (name: string, body: object, login = 'demo') => people[name]!(body, as(login)) as any

beforeAll(() => {
  db = new Database()
  makeCompany(db)
})

test('chosen people, organisations and groups stand for everybody in them, each once', () => {
  const section = unit('制漆车间')
  const inSection = ids(db.all('select id from humres where orgid = ?', section.id))
  const [group] = ask('getMyForwardsThePacket', {})
  const members = ask('getMyForwardsThePacketDetail', { groupid: group.id }).dataList.flatMap(({ list }: any) => list)
  const resolve = (...contactList: object[]) => ask('getAllHumresByOrgId', { contactList, pageNo: 1, pageSize: 99999 })

  expect(ids(resolve({ id: inSection[2] }, section).dataList).toSorted()).toEqual(inSection.toSorted())
  expect(ids(resolve(group).dataList).toSorted()).toEqual(members.map(({ userid }: any) => userid).toSorted())
  expect(resolve(unit('上海工厂')).size).toBeGreaterThan(inSection.length)
  expect(ask('getAllHumresByOrgId', { contactList: [group], pageNo: 1, pageSize: 40 }, 'clerk').dataList).toEqual([])
})

test('a long list of people comes in sections, units and people mixed in one', () => {
  const department = ask('getContactBook', { pid: unit('费用结算部').id })
  expect(department.organdperson).toBe(false)
  expect(department.dataList.find(({ name }: any) => name === 'Z').list).toContainEqual(expect.objectContaining({ name: '周敏' }))
  const centre = ask('getContactBook', { pid: unit('财务中心').id })
  expect(centre.dataList).toHaveLength(1)
  expect(centre.dataList[0].list[0]).toMatchObject({ name: '费用结算部', type: 'organization', num: department.size })
})

test('every step of the way down to a unit opens what is below it', () => {
  const way = (excludeFlag: string) => ask('getFullOrgNameByOrgId', { pid: unit('费用结算部').id, excludeFlag })
  const path = way('false')
  expect(path.map(({ name }: any) => name)).toEqual(['全部', '恒澜达', '财务中心', '费用结算部'])
  expect(way('true')).toEqual(path.slice(2))
  path.slice(0, -1).forEach(({ id }: any, n: number) => {
    expect(ids(ask('getContactBook', { pid: id }).dataList[0].list)).toContain(path[n + 1].id)
  })
})

test('a group that is sent twice is stored once', () => {
  const [first, second] = ids(db.all('select id from humres limit 2'))
  for (const humresid of [`${first},${second}`, `${second},${first}`])
    ask('addMyForwardsThePacketDetail', { groupname: '项目组', humresid })
  const stored = ask('getMyForwardsThePacket', {}).filter(({ groupname }: any) => groupname === '项目组')
  expect(stored).toHaveLength(1)
  ask('deleteMyForwardsThePacketDetail', { groupid: stored[0].id }, 'clerk')
  expect(ask('getMyForwardsThePacketDetail', { groupid: stored[0].id }).dataList.flatMap(({ list }: any) => list)).toHaveLength(2)
})

test('the page of nobody is refused', () => {
  expect(() => ask('getPersonInfo', {})).toThrow('未找到该人员')
})
