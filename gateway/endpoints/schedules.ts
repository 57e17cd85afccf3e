import { now } from '../../src/utils/dates'
import { type Call, type Endpoint, type Endpoints, Refusal } from '../call'
import { readFiled } from '../filed'
import { idFrom } from '../make/chance'
import { pageOf } from '../paging'
import { inDays } from '../sample'

const plan = ['mwork', 'awork', 'ework', 'understand', 'summary']
/** For so many days a schedule may still be written. */
const daysOpen = 3
const isClosed = (begdate: string) => begdate < inDays(-daysOpen)

/** Schedules as the person ?1 sees them. Only those of his own department may he like and comment, and read their reflections. */
const seen = `
  select id, creator, objname, begdate, mwork, awork, ework, summary, canOperate, iif(canOperate, understand, '') as understand
  from (
    select s.*, h.objname, h.extrefobjfield12 = (select extrefobjfield12 from humres where id = ?1) as canOperate
    from schedule s join humres h on h.id = s.creator
  )`

function scheduleOf(id: unknown, { db, user }: Call) {
  const schedule = db.get(`${seen} where id = ?2`, user.id, String(id))
  if (!schedule) throw new Refusal('该日程不存在')
  return schedule
}
function toOperate(id: unknown, call: Call): string {
  const schedule = scheduleOf(id, call)
  if (!schedule.canOperate) throw new Refusal('只能点评本部门的日程')
  return schedule.id
}

const getScheduleinfoList: Endpoint = ({ type, keyword = '', ...page }, { db, user }) =>
  db.all(
    `select s.*,
       (select count(*) from schedulelike where schedule = s.id) as thumbsAll,
       (select count(*) from schedulelike where schedule = s.id and person = ?1) as thumbsMe,
       (select count(*) from schedulecomment where schedule = s.id and answers = '') as dpAll,
       (select count(*) from schedulecomment where schedule = s.id and answers = '' and person = ?1) as dpMe
     from (${seen}) s
     where instr(objname || ' ' || mwork || ' ' || awork || ' ' || ework, ?3) and case ?2
       when 'mine' then creator = ?1
       when 'followed' then creator in (select favoruserid from personfavor where person = ?1)
       else canOperate end
     order by begdate desc, creator limit ?4 offset ?5`,
    user.id,
    String(type),
    String(keyword),
    ...pageOf(page),
  )

const getScheduleinfoDetail: Endpoint = ({ requestid }, call) => {
  const { db, user } = call
  const { id, objname: name, ...schedule } = scheduleOf(requestid, call)
  const likes = db.all(
    'select h.id, h.objname from schedulelike l join humres h on h.id = l.person where schedule = ? order by l.rowid',
    id,
  )
  const said = (answers: string) =>
    db.all(
      `select c.id, h.id as dpuser, h.objname as dpuserName, substr(c.created, 1, 16) as dpdate, c.content as ${answers ? 'dpremark' : 'dpcontent'}
       from schedulecomment c join humres h on h.id = c.person where c.schedule = ? and c.answers = ? order by c.rowid`,
      id,
      answers,
    )
  return {
    ...schedule,
    requestid: id,
    name,
    isDp: Number(likes.some(like => like.id === user.id)),
    usernames: likes.map(({ objname }) => objname).join(),
    scheduleDpList: schedule.canOperate ? said('').map(comment => ({ ...comment, replyList: said(comment.id) })) : [],
  }
}

/** Keeps a comment, or an answer to one. Its writer may change the words until somebody has answered them. */
function say(id: string, schedule: string, answers: string, words: unknown, { db, user }: Call) {
  const content = String(words ?? '').trim()
  if (!content) throw new Refusal('内容不能为空')
  const stands = db.get('select content from schedulecomment where id = ?', id)
  if (stands?.content === content) return
  if (!stands) return db.insert('schedulecomment', [{ id, schedule, answers, person: user.id, created: now(), content }])
  if (db.get('select 1 from schedulecomment where answers = ?', id)) throw new Refusal(`您的评论“${stands.content}”已有回复，不能再修改`)
  db.run('update schedulecomment set content = ? where id = ?', content, id)
}

const saveScheduleinfo: Endpoint = (body, { db, user }) => {
  const begdate = String(body.begdate)
  if (!/^\d{4}-\d\d-\d\d$/.test(begdate)) throw new Refusal('请选择日程日期')
  if (isClosed(begdate)) throw new Refusal(`只能填写或修改最近${daysOpen}天以来的日程`)
  const stands = db.get<Record<string, string>>('select * from schedule where creator = ? and begdate = ?', user.id, begdate)
  const texts = Object.fromEntries(plan.map(key => [key, String(body[key] ?? stands?.[key] ?? '')]))
  const id = stands?.id ?? idFrom('schedule', user.id, begdate)
  db.insert('schedule', [{ id, creator: user.id, begdate, ...texts }], 'or replace')
}

export const schedules: Endpoints = {
  getScheduleinfoList,
  getScheduleinfoDetail,
  getMyScheduleByDate: ({ begdate }, { db, user }) => ({
    ...db.get<object>(`select ${plan.join()} from schedule where creator = ? and begdate = ?`, user.id, String(begdate)),
    closed: isClosed(begdate),
  }),
  saveScheduleinfo,
  scheduleDp(body, call) {
    const { id, content } = readFiled(body, call)
    say(id, toOperate(content.requestid, call), '', content.dpcontent, call)
  },
  scheduleReply(body, call) {
    const { id, content } = readFiled(body, call)
    const comment = call.db.get("select schedule from schedulecomment where id = ? and answers = ''", String(content.id))
    say(id, toOperate(comment?.schedule, call), content.id, content.dpremark, call)
  },
  thumbsUpSet({ requestid, operate }, call) {
    const like = { schedule: toOperate(requestid, call), person: call.user.id }
    if (operate === '1') call.db.insert('schedulelike', [like], 'or ignore')
    else call.db.run('delete from schedulelike where schedule = ? and person = ?', like.schedule, like.person)
  },
}
