import { rows } from '@gateway/lookup'

/** The transport zones in SAP that have one of these texts, the county's first. */
export const transportZone = (county: string, city: string) => rows('zone1 as tranarea', 'vtext as tranareaname')`
  from Z_OSAP_GET_TZONE where land1 = 'CN' and vtext in ${[county, city]} order by vtext <> ${county}`
