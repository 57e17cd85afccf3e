import { rows, value } from '@gateway/lookup'

/** The newest listing of a material, valid or not. */
export const latestPrice = (material: string, platform: string, companies: string[]) => rows('price', 'priceno')`
  from uf_price_b where MATERIALSCODE = ${material} and platform = ${platform} and companyCode in ${companies}
  order by createDate desc limit 1`

/** Whether a material was ever listed under this number. */
export const listing = (priceno: string, material: string, platform: string, companies: string[]) => value`
  select priceno from uf_price_b
  where priceno = ${priceno} and MATERIALSCODE = ${material} and platform = ${platform} and companyCode in ${companies}`

/** The listing that is valid today; of several, the newest. It shows by the number under which it was approved. */
export const currentPrice = (material: string, platform: string, company: string) =>
  rows(
    'p.priceno as bjd',
    'a.flowno as bjd_name',
    'p.price',
    'p.SUPPLIERcode as gysbm',
    's.FLOWNO as gysbm_name',
    'p.SUPPLIERName as gysmc',
  )`
  from uf_price_b p left join uf_supplier s on s.requestid = p.SUPPLIERcode left join uf_bnonproduct a on a.requestid = p.priceno
  where p.MATERIALSCODE = ${material} and p.platform = ${platform} and p.companyCode = ${company}
    and date('now', 'localtime') between p.BEGINDATE and p.ENDDATE
  order by p.createDate desc limit 1`

export const approvalNumber = (priceno: string) => value`select flowno from uf_bnonproduct where requestid = ${priceno}`
