import { type Endpoints, Refusal } from '../call'
import { flowFiles } from './flowFiles'

/** Counted back from the newest article: a demonstration's news don't grow old. */
const lastMonth = "a.created >= (select date(max(created), '-1 month') from article)"
const dates = 'substr(a.created, 1, 10) as createDate, substr(a.created, 12, 5) as createTime'
const readings = 'a.readings + (select count(*) from articleread where article = a.id) as readvolumn'

/** The articles of some modules, whose ids are joined by ",". */
const getNewsOneMonthByModuleid: Endpoints[string] = ({ id, current = 1, size = 20, conditions = '' }, { db, user }) =>
  db.all(
    `select a.id, a.subject, ${dates}, ${readings},
       cast(exists (select 1 from articleread where article = a.id and person = ?1) as text) as isReaded
     from article a where instr(',' || ?2 || ',', ',' || a.module || ',') and ${lastMonth} and instr(a.subject, ?3)
     order by a.created desc, a.id limit ?4 offset ?5`,
    user.id,
    String(id),
    String(conditions),
    Number(size),
    (Number(current) - 1) * Number(size),
  )

/** An article; whoever opens it has read it. */
const getDocById: Endpoints[string] = async ({ id }, call) => {
  const { db, user } = call
  db.run('insert or ignore into articleread select ?, id from article where id = ?', user.id, String(id))
  const found = db.get(
    `select a.subject, h.objname as creator, h.headerurl as headimg, ${dates}, ${readings}, a.content, a.attachids
     from article a join orgunit o on o.objname = a.unit join humres h on h.id = o.manager where a.id = ?`,
    String(id),
  )
  if (!found) throw new Refusal('该文章已被删除或撤回')
  const { attachids, ...article } = found
  return { ...article, attachList: await flowFiles.getAttachByIds!({ attachids }, call) }
}

export const news: Endpoints = { getNewsOneMonthByModuleid, getDocById }
