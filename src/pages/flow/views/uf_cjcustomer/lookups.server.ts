import { rows, thisRequest } from '@gateway/lookup'

/** The profit centre that somebody's staff record names. */
export const profitCentre = (person: string) =>
  rows('p.codeid as profitcentre', 'p.name as profitcentre_name', 'p.describe as profitname')`
  from humres h join uf_profitcenterbisync p on p.describe = nullif(h.exttextfield9, '') where h.id = ${person}`

/** The record that this very request made is no duplicate. */
export const customersNamed = (name: string) => rows('c.requestid')`
  from uf_customerinfo c join formbase f on f.id = c.requestid
  where f.isdelete = 0 and c.customername = ${name} and c.requestid <> ${thisRequest}`
export const prospectsNamed = (name: string) => rows('requestid')`from uf_intent where customername = ${name}`
