import { recruitmentSeries, timeSlots } from '../../src/config/talks'
import { today } from '../../src/utils/dates'
import { asMarkup } from '../../src/utils/markup'
import { type Call, type Endpoint, type Endpoints, Refusal } from '../call'
import { readFiled } from '../filed'
import { numberFrom, oneOf } from '../make/chance'
import { pageOf } from '../paging'
import { takeRequest } from '../selfService/filing'

/** The talks that the user has booked or gives; with a column, those that have a text in it. */
const myTalks =
  (column?: 'evaluation' | 'saying'): Endpoint =>
  ({ conditions = '', ...page }, { db, user }) =>
    db
      .all(
        `select t.id, t.syr, b.objname as syr_name, t.yydx, h.id as yydx_id, h.objname as yydx_name, t.yyrq, s.objname as yysj_name,
           iif(t.syr = ?1, h.headerurl, b.headerurl) as headimg, iif(t.yyrq < ?2, '已完成', '已预约') as state,
           t.rating as bcdhmyd_name, ${column ?? "''"} as content
         from talk t join tutor u on u.id = t.yydx join humres h on h.id = u.userid join humres b on b.id = t.syr
           join selectitem s on s.id = t.yysj
         where ?1 in (t.syr, h.id) ${column ? "and content <> ''" : ''} and instr(b.objname || ' ' || h.objname || ' ' || content, ?3)
         order by t.yyrq desc, s.objname desc limit ?4 offset ?5`,
        user.id,
        today(),
        String(conditions),
        ...pageOf(page),
      )
      .map(talk => ({ ...talk, content: asMarkup(talk.content) }))

/** The booking of a slot; the user's own is no obstacle to him. */
function bookingOf({ yydx = '', yyrq = '', yysj = '' }, { db, user }: Call) {
  const found = db.get('select id, syr from talk where yydx = ? and yyrq = ? and yysj = ?', String(yydx), String(yyrq), String(yysj))
  if (found && found.syr !== user.id) throw new Refusal('该时间段已被预约，请选择其他时间', 400)
  return found
}

const submitFlowPavilionRoom: Endpoint = (body, call) => {
  const { db, user } = call
  const { id: filed, content: reservation } = readFiled(body, call)
  const { yydx = '', yyrq = '', yysj = '', xzxl = '' } = reservation
  const offered = (typeid: string, id: string) => db.get('select 1 from selectitem where typeid = ? and id = ?', typeid, id)
  if (!offered(timeSlots, yysj) || !offered(recruitmentSeries, xzxl)) throw new Refusal('请填写完整后再提交')
  if (!/^\d{4}-\d\d-\d\d$/.test(yyrq) || yyrq < today()) throw new Refusal('请选择今天或以后的日期')
  if (!db.get('select 1 from tutor where id = ? and userid <> ?', yydx, user.id)) throw new Refusal('不能预约这位导师')
  // A slot can't be booked twice: booked anew, it stays the same booking.
  const { id = filed } = bookingOf(reservation, call) ?? {}
  db.together(() => {
    takeRequest('talk', 'final', id, reservation, call)
    db.insert('talk', [{ id, syr: user.id, yydx, yyrq, yysj, xzxl }], 'or replace')
  })
}

const getEmployeeOtherInfo: Endpoint = (_, { db, user: { id } }) => ({
  yjbm: db.get('select extrefobjfield12Desc as name from v_person where id = ?', id)!.name,
  byxx: oneOf(['华东理工大学', '上海财经大学', '四川大学', '华南理工大学'], 'school', id),
  sqrxl: oneOf(['本科', '硕士研究生'], 'degree', id),
  sqrjg: oneOf(['江苏南通', '浙江绍兴', '四川德阳', '湖南株洲'], 'home', id),
  extdatefield0: `${new Date().getFullYear() - 1 - (numberFrom('entry', id) % 8)}-07-01`,
})

export const talks: Endpoints = {
  obtainCollegeStudentGroup: (_, { db }) =>
    db.all(
      `select t.id, h.objname, h.headerurl as headimg, h.genderdesc as gender, t.userid
       from tutor t join humres h on h.id = t.userid order by t.rowid`,
    ),
  getMyReservation: myTalks(),
  getMyEvaluation: myTalks('evaluation'),
  getMyPavilionSayingsByYydx: myTalks('saying'),
  getEmployeeOtherInfo,
  haveAppointmentCurrentTime: (slot, call) => void bookingOf(slot, call),
  submitFlowPavilionRoom,
}
