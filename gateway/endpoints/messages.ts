import { icons } from '../../src/config/icons'
import { noticeModules, toolColors, toolGlyphs } from '../../src/config/tools'
import { now } from '../../src/utils/dates'
import { type Call, type Endpoints, Refusal } from '../call'
import type { Record_ } from '../database'
import { systemOf } from '../sites/systemPage'

interface Item {
  content: string
  requestcreator: string
  requestnode: string
  requestreceivedate: string
  requestid: string
  messageType?: number
}
/** What was pushed at once. */
interface Message {
  messageCreateTime: string
  messageTitle: string
  messageType: number
  detailList: Item[]
}
const latestFirst = (a: Message, b: Message) => (a.messageCreateTime < b.messageCreateTime ? 1 : -1)
const types = { requests: 1, notices: 2, signature: 3 }

/** One message a day tells of what came, and names the latest. `rows` come with the day's number of them. */
function daily(rows: (Item & { total: number })[], messageType: number, title: (total: number) => string): Message[] {
  const days = new Map<string, Message>()
  for (const { total, ...item } of rows) {
    const day = item.requestreceivedate.slice(0, 10)
    const message = days.get(day) ?? {
      messageCreateTime: item.requestreceivedate,
      messageTitle: title(total),
      messageType,
      detailList: [],
    }
    days.set(day, message)
    message.detailList.push({ ...item, messageType })
  }
  return [...days.values()]
}
const ofDay = 'partition by substr(requestreceivedate, 1, 10)'
const namedOfDay = 3
const latestOfDay = (rows: string) =>
  `select content, requestcreator, requestnode, requestreceivedate, requestid, total from (
     select *, count(*) over (${ofDay}) as total, row_number() over (${ofDay} order by requestreceivedate desc, requestid) as place from (${rows})
   ) where place <= ${namedOfDay} order by requestreceivedate desc, requestid`

function requestMessages({ db, user }: Call): Message[] {
  const arrived = db.all<Item & { total: number }>(
    latestOfDay(
      `select r.requestname as content, c.objname as requestcreator, n.objname as requestnode,
         substr(s.receivedate, 1, 16) as requestreceivedate, r.id as requestid
       from requeststep s join requestbase r on r.id = s.requestid join nodeinfo n on n.id = s.nodeid join humres c on c.id = r.creater
       where s.operator = ? and r.creater <> s.operator and r.isdelete = 0`,
    ),
    user.id,
  )
  const signatures = db.all<Item>(
    "select content, requestcreator, '待签署' as requestnode, substr(created, 1, 16) as requestreceivedate, id as requestid from signature",
  )
  const toSign = signatures.map(item => ({
    messageCreateTime: item.requestreceivedate,
    messageTitle: '您有一份合同等待签署',
    messageType: types.signature,
    detailList: [{ ...item, messageType: types.signature }],
  }))
  return [...daily(arrived, types.requests, total => `收到 ${total} 条待办事项`), ...toSign].toSorted(latestFirst)
}

const noticeMessages = ({ db }: Call): Message[] =>
  daily(
    db.all(
      latestOfDay(
        `select subject as content, unit as requestcreator, '' as requestnode, substr(created, 1, 16) as requestreceivedate, id as requestid
         from article where module in (${noticeModules})`,
      ),
    ),
    types.notices,
    total => `公司发布了 ${total} 条公告`,
  )

function logoOf(keyname: string): string {
  const { icon, color } = systemOf(keyname)!
  const glyph = icons[toolGlyphs[icon] ?? 'grid']
  return `data:image/svg+xml,${encodeURIComponent(
    `<svg xmlns="http://www.w3.org/2000/svg" viewBox="-10 -10 44 44"><path fill="${toolColors[color!]}" d="M-10-10h44v44h-44z"/><g fill="none" stroke="#fff" stroke-width="1.6" stroke-linecap="round" stroke-linejoin="round">${glyph}</g></svg>`,
  )}`
}
function systemMessage({ id, system, created, title, content, pushtype, route }: Record_, { settings }: Call) {
  const page = `${settings.app.veltomoaPath}/message/${id}`
  return {
    id,
    appName: systemOf(system)!.name,
    logo: logoOf(system),
    createdDate: created.slice(0, 16),
    title,
    content,
    pushType: pushtype,
    url: pushtype === 1 ? page : '',
    linkAddress: pushtype === 3 ? page : route,
    appKey: pushtype === 2 ? system : '',
  }
}
const fromSystems = ({ db }: Call, appId = '', size = -1, skipped = 0) =>
  db.all("select * from systemmessage where ?1 in ('', system) order by created desc limit ?2 offset ?3", appId, size, skipped)

/** What each category of the message centre holds, the latest first. */
const categories: Record<string, (call: Call) => { time: string; text: string }[]> = {
  0: call => requestMessages(call).map(({ messageCreateTime, messageTitle }) => ({ time: messageCreateTime, text: messageTitle })),
  1: call => noticeMessages(call).map(({ messageCreateTime, detailList }) => ({ time: messageCreateTime, text: detailList[0]!.content })),
  2: call => fromSystems(call).map(({ created, title }) => ({ time: created.slice(0, 16), text: title })),
}
/** Whoever has never looked has missed what came since yesterday. */
const lastRead = ({ db, user }: Call, type: string): string =>
  db.get(
    "select coalesce(max(readdate), date('now', 'localtime', '-1 day')) as at from messageread where person = ? and type = ?",
    user.id,
    type,
  )!.at

function overview(call: Call) {
  return Object.entries(categories).flatMap(([type, list]) => {
    const messages = list(call)
    if (!messages[0]) return []
    const since = lastRead(call, type)
    const messageNum = messages.filter(({ time }) => time > since).length
    return [{ type, data: { messageContent: messages[0].text, messageNum, messageCreateTime: messages[0].time } }]
  })
}

const setMessageRead: Endpoints[string] = ({ messageType }, { db, user }) => {
  if (!Object.hasOwn(categories, String(messageType))) throw new Refusal('未找到该类消息')
  db.insert('messageread', [{ person: user.id, type: String(messageType), readdate: now() }], 'or replace')
}

const getTodoMessagePushList: Endpoints[string] = ({ messageType, pageNo, pageSize }, call) => {
  const messages = String(messageType) === '1' ? noticeMessages(call) : requestMessages(call)
  return messages.slice((pageNo - 1) * pageSize, pageNo * pageSize)
}

const personalPageList: Endpoints[string] = ({ pageNum, pageSize }, { db }) => {
  const latest = db.all(
    'select system, title, max(created) as created from systemmessage group by system order by created desc limit ? offset ?',
    pageSize,
    (pageNum - 1) * pageSize,
  )
  const records = latest.map(({ system, title, created }) => {
    return { appId: system, appName: systemOf(system)!.name, logo: logoOf(system), sendDate: created.slice(0, 16), title }
  })
  return { records }
}

const thirdMsgList: Endpoints[string] = ({ pageNum, pageSize, appId }, call) => ({
  records: fromSystems(call, appId, pageSize, (pageNum - 1) * pageSize).map(row => systemMessage(row, call)),
})

export const messages: Endpoints = {
  getNotifyNum: (_, call) => overview(call).reduce((sum, { data }) => sum + data.messageNum, 0),
  getMessageList: (_, call) => overview(call),
  setMessageRead,
  getTodoMessagePushList,
  personalPageList,
  thirdMsgList,
}
