import { noticeModules } from '../../src/config/tools'
import type { Call, Endpoints } from '../call'
import { editableTools, fixedTools } from '../tables/tools'
import { news } from './news'

type Search = (word: string, call: Call, size: number, skipped: number) => object[]

/** What can be found, by kind: each gives one page of it. */
const kinds: Record<string, Search> = {
  app: (word, _, size, skipped) =>
    [...fixedTools, ...editableTools].filter(({ name, descript }) => `${name} ${descript}`.includes(word)).slice(skipped, skipped + size),
  notice: (word, call, size, skipped) =>
    news.getNewsOneMonthByModuleid!({ id: noticeModules, conditions: word, size, current: skipped / size + 1 }, call) as object[],
  contacts: (word, { db }, size, skipped) =>
    db.all(
      `select h.id, h.objname as name, 'personal' as type, h.headerUrl as imgUrl, h.orgidDesc || ' ' || h.mainstationDesc as mainstationDesc,
         h.tel2 as phone
       from v_person h
       where h.isdelete = 0 and instr(h.objname || ' ' || h.objno || ' ' || h.orgidDesc || ' ' || h.tel2, ?)
       order by h.objno limit ? offset ?`,
      word,
      size,
      skipped,
    ),
}

const queryAll: Endpoints[string] = ({ count, page, queryParam, searchType }, call) =>
  Object.entries(kinds)
    .filter(([type]) => !searchType || type === searchType)
    .map(([type, search]) => ({ type, list: search(String(queryParam), call, count, (page - 1) * count) }))
    .filter(({ list }) => list.length)

export const search: Endpoints = { queryAll }
