import { rows } from '@gateway/lookup'

/** The product, if the discount table asks more than this rate for its category. */
export const belowLimit = (product: string, rate: string) => rows('b.requestid')`
  from uf_bom_info b
  where b.requestid = ${product} and exists (select 1 from uf_uf_zkspjc z where z.xlnum = b.xiaoleicode and z.sqmlv > ${rate})`

/** The product, if the discount table lacks its category. */
export const withoutLimit = (product: string) => rows('b.requestid')`
  from uf_bom_info b where b.requestid = ${product} and not exists (select 1 from uf_uf_zkspjc z where z.xlnum = b.xiaoleicode)`
