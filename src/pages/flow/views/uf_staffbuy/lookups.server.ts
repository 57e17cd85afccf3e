import { rows } from '@gateway/lookup'

/** The greater of a colour's two prices, from its newest record. `+ 0` keeps an empty text from outranking every number. */
export const colourPrice = (colour: string) => rows('max(coalesce(wprice + 0, 0), coalesce(oprice + 0, 0)) as price')`
  from uf_bom_colorinfo where colorno = ${colour} order by coalesce(updatedate, '') desc limit 1`

export const basePrice = (bom: string) => rows('p.baseprice')`
  from v_price_gather p join uf_bom_info b on b.requestid = p.prodid where b.bomid = ${bom} order by p.rowid limit 1`
