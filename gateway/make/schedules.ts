import type { Database } from '../database'
import { inDays } from '../sample'
import { personId } from '../tables/company'
import { idFrom, moment, numberFrom, oneOf } from './chance'

const tables = `
  create table schedule (
    id text primary key, creator text, begdate text, mwork text, awork text, ework text, understand text, summary text,
    unique (creator, begdate)
  );
  create table schedulelike (schedule text, person text, primary key (schedule, person));
  create table schedulecomment (id text primary key, schedule text, answers text default '', person text, created text, content text);
  create index schedulecomment_schedule on schedulecomment (schedule);
`

const words = {
  mwork: ['部门晨会，确认本周重点事项', '审核华东大区的差旅报销单', '与供应商核对上月对账单', '整理月度经营分析材料', '参加预算执行沟通会'],
  awork: ['跟进逾期未核销的借款', '到上海工厂参加存货盘点', '编制下周付款计划', '给新同事讲解报销制度', '与信息中心讨论流程优化'],
  ework: ['整理会议纪要', '学习新的发票管理办法', '回复各办事处的咨询', '准备明天的汇报'],
  understand: ['先把问题问清楚，再动手。', '数字对不上时，回到原始单据最快。', '多替一线想一步，就少退回一张单。', '当天的事当天了结。'],
  summary: ['计划内的事项均已完成。', '还有两笔差异待对方确认，明天继续跟进。', '进度正常，下周一提交初稿。'],
}
const remarks = ['安排得很清楚，辛苦了。', '有结果后请同步给我。', '这个做法值得在部门里推广。']

/** A week of schedules of `demo`'s department and of the people he follows. His own of today is his to write. */
export function makeSchedules(db: Database) {
  db.define(tables)
  const demo = personId(2)
  const ids = (statement: string) => db.all(statement, demo).map(({ id }) => id as string)
  const colleagues = ids('select id from humres where orgid = (select orgid from humres where id = ?) order by objno limit 7')
  const followed = ids('select favoruserid as id from personfavor where person = ?')
  const fans = colleagues.filter(id => id !== demo)

  for (const creator of new Set([...colleagues, ...followed]))
    for (let ago = creator === demo ? 1 : 0; ago < 7; ago++) {
      const begdate = inDays(-ago)
      const id = idFrom('schedule', creator, begdate)
      const plan = Object.fromEntries(Object.entries(words).map(([key, list]) => [key, oneOf(list, key, creator, ago)]))
      db.insert('schedule', [{ id, creator, begdate, ...plan }])

      const readers = fans.filter(person => person !== creator).slice(0, numberFrom(creator, ago) % 4)
      db.insert(
        'schedulelike',
        readers.map(person => ({ schedule: id, person })),
      )
      if (readers.length < 2) continue
      const said = { schedule: id, created: moment(ago, id) }
      const comment = idFrom('comment', id)
      db.insert('schedulecomment', [
        { ...said, id: comment, person: readers[1], content: oneOf(remarks, id) },
        { ...said, id: idFrom('reply', id), answers: comment, person: creator, content: '收到，谢谢！' },
      ])
    }
}
