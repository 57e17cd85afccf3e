/*
 * Fills the tables for contracts that wait for approval and for those signed electronically.
 * `makeContracts` defines the tables, then `makeWaiting` and `makeSignings` write the rows. Units
 * and people are looked up in `orgunit` and `humres`, and files go into `attach`, so these must be
 * filled or defined beforehand. Ids and numbers are hashed from names, while dates count back from
 * today.
 */
import type { Database } from '../database'
import { personId } from '../tables/company'
import { phoneOf } from '../tables/companyPeople'
import { makeFile } from './attachments'
import { idFrom, moment, numberFrom, oneOf } from './chance'

const tables = `
  create table leadercontract (
    id text primary key, approver text, creator text, name text, number text, party text, content text, amount text,
    application text, attach text, created text, isshield text, decision text default ''
  );
  create table leadercontractlog (contract text, node text, person text, action text, created text, remark text);
  create table signing (
    requestid text primary key, servicemanager text, signid text, createtime text, isfinish text, onfile text, customername text,
    custid text, ctrtype text, signphone text, linkurl text, signrtncode text, personemail text, personurl text, persigncode text
  );
`

/**
 * The fourth text is the name of a unit and must match an `objname` in `orgunit`. Position counts
 * too: it sets the age of a contract, and the last one is the one with `isshield` '1'.
 */
const waiting: [name: string, party: string, amount: string, unit: string, content: string][] = [
  ['包装桶采购补充协议', '江苏恒容制罐有限公司', '1,860,000.00', '采购部', '18L 马口铁桶单价下调 3%，年度采购量增加 12 万只，月结 60 天。'],
  ['华东区域仓储服务合同', '苏州安捷仓储有限公司', '2,340,000.00', '物流部', '租用丙类仓库 6,500 平方米及装卸服务，期限两年，按季度付款。'],
  [
    '滨江花园二期外墙涂装合同',
    '杭州滨晖置业有限公司',
    '5,728,400.00',
    '工程直销部',
    '12 栋住宅外墙真石漆供货及施工，按进度付款，质保金 3%。',
  ],
  [
    '钛白粉年度框架采购合同',
    '四川攀岭钛业有限公司',
    '12,600,000.00',
    '采购部',
    '金红石型钛白粉 800 吨，价格按月议定，六个月银行承兑汇票结算。',
  ],
  [
    '高铁站灯箱广告发布合同',
    '上海远景传媒有限公司',
    '960,000.00',
    '市场推广部',
    '华东六个车站共 24 块灯箱，发布六个月，验收后分两期付款。',
  ],
  [
    '灌装线自动化改造合同',
    '广州精衡机械有限公司',
    '3,150,000.00',
    '设备科',
    '改造两条灌装线，工期 90 天；预付 30%，验收后付 60%，质保一年。',
  ],
  ['常年法律顾问合同', '上海正谊律师事务所', '240,000.00', '审计法务部', '合同审查、合规咨询和每年两次培训，诉讼案件另行计费。'],
]

/** The contracts that wait for the top manager, and the same for `demo`. */
function makeWaiting(db: Database) {
  // The `!` takes the row for granted, so the units named in `waiting` and 审计法务部 all have to
  // exist.
  const unitOf = (name: string) => db.get('select id, manager from orgunit where objname = ?', name)!
  for (const approver of [1, 2].map(personId))
    for (const [n, [name, party, amount, unit, content]] of waiting.entries()) {
      // The approver is part of the id because both approvers get the same seven contracts;
      // without it the second round would repeat primary keys. The file's id follows from this one
      // and so differs as well.
      const id = idFrom('contract', approver, name)
      const { id: orgid, manager } = unitOf(unit)
      // Somebody of the unit other than its head, so that the first two steps of the log are done
      // by different people.
      const creator = db.get('select id from humres where orgid = ? and id <> ?', orgid, manager)!.id
      // The ages run 3, 5, 7 and so on up to 15 days.
      const created = moment(n * 2 + 3, name)
      // A contract created in 2025-03 gets HT202503- and three digits from 100 to 999. The seed is
      // the name alone, so both approvers see the same number.
      const number = `HT${created.slice(0, 7).replace('-', '')}-${100 + (numberFrom(name) % 900)}`
      const attach = idFrom('contract file', id)
      db.insert('attach', [
        { id: attach, ...makeFile(`${name}.pdf`, `合同编号：${number}\n乙方：${party}\n金额：${amount} 元\n${content}`) },
      ])
      // 常年法律顾问合同 becomes 常年法律顾问立项申请: the ending goes before the new one is added.
      const application = `${name.replace(/合同$|协议$/, '')}立项申请`
      const isshield = n === waiting.length - 1 ? '1' : '0'
      db.insert('leadercontract', [{ id, approver, creator, name, number, party, content, amount, application, attach, created, isshield }])
      const steps = [
        ['经办人发起', creator, '已与对方确认全部条款，请审批。'],
        ['部门负责人审核', manager, '同意，价格在预算之内。'],
        ['法务审核', unitOf('审计法务部').manager, '违约责任和争议解决条款已按公司范本修改。'],
      ]
      // Each step is a day later than the one before. The newest contract has steps 3, 2 and 1
      // days ago, so none falls on today, and the first step shares days and seed with `created`.
      db.insert(
        'leadercontractlog',
        steps.map(([node, person, remark], step) => ({
          contract: id,
          node,
          person,
          action: '提交',
          created: moment(n * 2 + 3 - step, name),
          remark,
        })),
      )
    }
}

/**
 * 13 cities by 4 trades make 52 customers with distinct names, which matters as `requestid` and
 * `signid` are hashed from the name.
 */
const cities = '苏州 杭州 宁波 南京 无锡 佛山 厦门 济南 青岛 成都 绵阳 重庆 温州'.split(' ')
const trades = ['鑫源建材有限公司', '宏达涂料经营部', '美居装饰材料有限公司', '永信五金油漆商行']

/** The dealers' contracts that are signed electronically: half of them still wait. */
function makeSignings(db: Database) {
  const rows = trades
    .flatMap(trade => cities.map(city => city + trade))
    .map((customername, n) => {
      // Even places wait, 26 of the 52. The place is also the age in days, and a signed contract
      // is archived from place 12 on: 11 is signed but not archived, 13 is both.
      const unsigned = n % 2 === 0
      const signid = idFrom('signid', customername)
      const link = (who: string) => `https://sign.henglanda.example/${who}/${signid.slice(0, 12)}`
      // Company and person share this mark, so the two signatures of a row agree.
      const mark = unsigned ? '未签署' : '已签署'
      return {
        requestid: idFrom('signing', customername),
        servicemanager: personId(2),
        signid,
        createtime: moment(n, customername).slice(0, 10),
        isfinish: unsigned ? '未完成' : '已完成',
        onfile: unsigned || n < 12 ? '未归档' : '已归档',
        customername,
        custid: `C${100_000 + (numberFrom(customername) % 900_000)}`,
        ctrtype: oneOf(['年度经销合同', '专卖店加盟合同', '工程授信协议'], customername),
        signphone: phoneOf(1000 + n),
        linkurl: link('company'),
        signrtncode: mark,
        ...(n % 3 === 0 && { personemail: phoneOf(2000 + n), personurl: link('person'), persigncode: mark }),
      }
    })
  // Rows differ in shape: the three person columns are there only when the place is divisible by
  // 3.
  db.insert('signing', rows)
}

/** What the contract system and the signing service hold. */
export function makeContracts(db: Database) {
  db.define(tables)
  makeWaiting(db)
  makeSignings(db)
}
