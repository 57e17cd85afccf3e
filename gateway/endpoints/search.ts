import type { Call, Endpoints } from '../call'

type Search = (pattern: string, call: Call, size: number, skipped: number) => object[]

/** What can be found, by kind; a kind's function gives one page of it. */
const kinds: Record<string, Search> = {
  contacts: (pattern, { db }, size, skipped) =>
    db.all(
      `select h.id, h.objname as name, 'personal' as type, h.headerUrl as imgUrl, h.orgidDesc || ' ' || h.mainstationDesc as mainstationDesc,
         h.tel2 as phone
       from v_person h
       where h.isdelete = 0 and (h.objname like ?1 escape '\\' or h.objno like ?1 escape '\\' or h.orgidDesc like ?1 escape '\\' or h.tel2 like ?1 escape '\\')
       order by h.objno limit ?2 offset ?3`,
      pattern,
      size,
      skipped,
    ),
}

const queryAll: Endpoints[string] = ({ count, page, queryParam, searchType }, call) => {
  const pattern = `%${String(queryParam).replace(/[\\%_]/g, '\\$&')}%`
  return Object.entries(kinds)
    .filter(([type]) => !searchType || type === searchType)
    .map(([type, search]) => ({ type, list: search(pattern, call, count, (page - 1) * count) }))
    .filter(({ list }) => list.length)
}

export const search: Endpoints = { queryAll }
