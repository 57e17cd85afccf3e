import { rows } from '@gateway/lookup'

/** The material of a stock code, which the master may hold with one suffix in full-width brackets. */
export const materialCode = (stockCode: string, size: string, colour: string) => rows('bomid')`
  from uf_bom_info
  where ${stockCode} <> ''
    and (storeid = ${stockCode} or (instr(storeid, ${stockCode} || '（') = 1 and storeid not like '%（%（%'))
    and coalesce(prodstyle, '') = ${size}
    and case when ${colour} = '' then coalesce(colorid, '') = ''
      else colorid in (select requestid from uf_bom_colorinfo where colorno = ${colour}) end`
