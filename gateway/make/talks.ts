import { recruitmentSeries, timeSlots } from '../../src/config/talks'
import type { Database } from '../database'
import { inDays } from '../sample'
import { personId } from '../tables/company'
import { idFrom } from './chance'

const tables = `
  create table tutor (id text primary key, userid text);
  create table talk (
    id text primary key, syr text, yydx text, yyrq text, yysj text, xzxl text,
    rating text default '', evaluation text default '', saying text default '', unique (yydx, yyrq, yysj)
  );
`
const options = {
  [timeSlots]: ['10:00-11:00', '12:30-13:30', '15:00-16:00', '17:30-18:30'],
  [recruitmentSeries]: ['营销序列', '技术序列', '生产序列', '职能序列'],
}
const held = [
  { rating: '五星', evaluation: '聊了职业规划，建议很具体，回去就能用上。', saying: '先把手头的事做出样子，机会自然会来找你。' },
  { rating: '四星', evaluation: '气氛很轻松，就是时间有点短。', saying: '跨部门沟通，先听懂对方在担心什么。' },
  { rating: '五星', evaluation: '导师讲了自己轮岗的经历，很受鼓舞。', saying: '成长像刷漆，一遍干透了再刷下一遍。' },
]

/** The talk programme: its tutors, the talks that `demo` has had, and a slot that is taken on each of the next days. */
export function makeTalks(db: Database) {
  db.define(tables)
  for (const [typeid, names] of Object.entries(options))
    db.insert(
      'selectitem',
      names.map((objname, n) => ({ id: idFrom(typeid, objname), typeid, objname, dsporder: String(n) })),
    )
  const option = (typeid: string, n: number) => idFrom(typeid, options[typeid as keyof typeof options][n]!)

  const tutors = db
    .all("select id from humres where mainstationdesc in ('培训讲师', '招聘专员', '产品经理') order by objno limit 6")
    .map(({ id }) => ({ id: idFrom('tutor', id), userid: id }))
  db.insert('tutor', tutors)

  const talk = (person: number, tutor: number, days: number, slot: number) => ({
    id: idFrom('talk', String(days)),
    syr: personId(person),
    yydx: tutors[tutor]!.id,
    yyrq: inDays(days),
    yysj: option(timeSlots, slot),
    xzxl: option(recruitmentSeries, 3),
  })
  db.insert('talk', [
    ...held.map((words, n) => ({ ...talk(2, n + 1, -9 - 21 * n, n + 1), ...words })),
    ...[0, 1, 2].map(days => talk(3, 0, days, 0)),
  ])
}
