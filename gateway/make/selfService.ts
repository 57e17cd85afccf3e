import { encodeQR } from 'qr'
import { findPerson } from '../accounts/sessions'
import type { Person } from '../call'
import type { Database } from '../database'
import { inDays } from '../sample'
import { file, filedTable, nodeAt, workflowOf } from '../selfService/filing'
import { type KindName, kinds } from '../selfService/kinds'
import { cities, factories, levels, modules, optionLists, places, points, staffTypes } from '../tables/selfServiceOptions'
import { divisions } from '../tables/viewuf_xzqx'
import { submit } from '../workflow'
import { idFrom, moment, numberFrom } from './chance'

function makeOptions(db: Database) {
  const option = (typeid: string, objname: string, n: number, id = idFrom(typeid, objname), pid = '') => {
    db.insert('selectitem', [{ id, typeid, objname, pid, dsporder: String(n).padStart(2, '0') }], 'or ignore')
    return id
  }
  for (const [typeid, list] of Object.entries(optionLists))
    for (const [n, one] of list.entries())
      option(typeid, typeof one === 'string' ? one : one[1], n, typeof one === 'string' ? undefined : one[0])
  for (const [n, [province, towns]] of Object.entries(cities).entries()) {
    const pid = option(places, province, n)
    for (const [order, town] of Object.keys(towns).entries()) option(places, town, order, idFrom(pid, town), pid)
  }
  db.insert(
    'browserecord',
    divisions.map(({ id, objname }) => ({ typeid: 'viewuf_xzqx', id, objname })),
    'or ignore',
  )

  const level = (name: string) => idFrom(levels, name)
  const type = (name: string) => idFrom(staffTypes, name)
  db.run(
    `update humres set extselectitemfield8 = case when seclevel >= 80 then ? when seclevel >= 60 then ? else ? end,
       extselectitemfield12 = iif(mainstationdesc glob '*业务*' or mainstationdesc glob '*渠道*', ?, ?)`,
    ...['总监级', '经理级', '员工级'].map(level),
    ...['营销人员', '职能人员'].map(type),
  )
}

function makePoints(db: Database) {
  const inUse = '8a8ad0945334e792015396ec4ea36266'
  db.define('create table checkpoint (id text primary key, objname text, factory text, module text, state text, keeper text)')
  for (const factory of optionLists[factories] as string[]) {
    const heads = db.all('select o.manager from orgunit o join orgunit f on f.id = o.pid where f.objname = ? order by o.dsporder', factory)
    for (const [n, [module, names]] of Object.entries(points).entries()) {
      const place = { factory: idFrom(factories, factory), module: idFrom(modules, module), state: inUse, keeper: heads[n]!.manager }
      db.insert(
        'checkpoint',
        names.map(objname => ({ id: idFrom(factory, objname), objname, ...place })),
      )
    }
  }
}

const companies = {
  恒澜达涂料有限公司: '上海市青浦区工业大道66号',
  恒澜达防水科技有限公司: '上海市青浦区工业大道68号',
  '恒澜达涂料（成都）有限公司': '成都市新都区兴业路118号',
  '恒澜达涂料（广州）有限公司': '广州市黄埔区滨河西路9号',
}
function makeInvoiceTitles(db: Database) {
  db.define('create table invoicetitle (id, objname, taxno, address, phone, bank, account, QRCodeImgUrl)')
  for (const [n, [objname, address]] of Object.entries(companies).entries()) {
    const id = idFrom('invoice title', objname)
    const title = {
      objname,
      taxno: `91000000MA0HLD0${n + 1}0X`,
      address,
      phone: `1540000200${n}`,
      bank: `中国农业银行${address.slice(0, 2)}分行`,
      account: `620034881000${n}`,
    }
    const content = encodeQR(Object.values(title).join('\n'), 'gif', { scale: 8, border: 4 })
    db.insert('attach', [{ id, objname: `${objname}.gif`, type: 'image/gif', content }])
    db.insert('invoicetitle', [{ id, ...title, QRCodeImgUrl: `/${id}/${encodeURIComponent(objname)}.gif` }])
  }
}

const trips = [
  ['成都', '参加成都工厂年终盘点'],
  ['广州', '华南大区费用制度宣讲'],
  ['杭州', '与物流供应商对账'],
]
const claims = ['成都出差差旅费', '部门办公用品', '客户接待餐费', '市内交通费', '继续教育培训费']

/** Trips, leave and claims of the demonstration's two people, who approve them for each other. */
function makeRequests(db: Database) {
  const people = ['demo', 'clerk'].map(name => findPerson(db, 'loginname', name)!)
  function add(kind: KindName, writer: Person, content: object, daysAgo: number, approved: boolean) {
    const at = moment(daysAgo, writer.id + kind)
    const id = idFrom(kind, writer.id, JSON.stringify(content))
    file(db, kind, writer, id, content, at)
    submit(db, writer, id, nodeAt(kind, 0), '')
    if (approved)
      submit(
        db,
        people.find(other => other !== writer)!,
        id,
        nodeAt(kind, 1),
        '同意',
      )
    db.run("update requeststep set receivedate = ?1, submitdate = iif(submitdate = '', '', ?1) where requestid = ?2", at, id)
    db.run('update requestlog set operatedate = ?, operatetime = ? where requestid = ?', ...at.split(' '), id)
  }
  for (const writer of people) {
    for (const [n, [city, reason]] of trips.entries()) {
      const dates = { begintime: inDays(5 - 8 * n), endtime: inDays(7 - 8 * n) }
      add('trip', writer, { title: `出差申请单-${writer.objname}-${city}`, city, reason, ...dates }, 3 + 8 * n, n > 0)
    }
    add('homeVisit', writer, { city: '长沙', begintime: inDays(20), endtime: inDays(24) }, 6, true)
    const afternoon = { begintime: `${inDays(2)} 13:30`, endtime: `${inDays(2)} 17:30`, qjss: '4' }
    add('leave', writer, { qjlx: '事假', reason: '办理证件', ...afternoon }, 2, true)
    for (const [n, reason] of claims.entries()) {
      const chance = numberFrom(writer.id, reason)
      const daysAgo = 4 + 17 * n
      const flowno = `BX${inDays(-daysAgo).replaceAll('-', '')}${100 + (chance % 900)}`
      add(
        'claim',
        writer,
        { title: `费用报销-${writer.objname}-${reason}`, flowno, reason, paymoney: (80 + (chance % 24_000) / 10).toFixed(2) },
        daysAgo,
        n > 1,
      )
    }
  }
}

/** What the pages of attendance, travel, finance and the staff's own requests offer and keep. */
export function makeSelfService(db: Database) {
  db.define(filedTable)
  makeOptions(db)
  makePoints(db)
  makeInvoiceTitles(db)
  for (const kind of Object.keys(kinds) as KindName[]) {
    const workflowid = workflowOf(kind)
    db.insert('workflowinfo', [{ id: workflowid, maintable: '', objname: kinds[kind].name }])
    db.insert(
      'nodeinfo',
      ['发起申请', '部门审批'].map((objname, dsporder) => ({ id: nodeAt(kind, dsporder), objname, workflowid, dsporder })),
    )
  }
  makeRequests(db)
}
