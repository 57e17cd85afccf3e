import { updateIfAny } from '@gateway/lookup'
import { lists } from '../shared/ids'

export { changePurchasingTerms } from '../shared/supplierMaster.server'

/* What is not given stays as it is stored. */

export const changeSupplierTerms = (
  supplier: string,
  terms: string | null,
  name: string | null,
  billRatio: string | null,
  taxRate: string | null,
) => updateIfAny`
  update uf_supplier set drafpercent = coalesce(${billRatio}, drafpercent), payterms = coalesce(${terms}, payterms),
    payterms1 = coalesce(${name}, payterms1), taxrate = coalesce(${taxRate}, taxrate), edittime = datetime('now', 'localtime')
  where requestid = ${supplier}`

export const changeCompanyTerms = (
  supplier: string,
  company: string,
  terms: string | null,
  name: string | null,
  phone: string | null,
) => updateIfAny`
  update uf_supp_sub5 set ZTERM = coalesce(${terms}, ZTERM), ZTERM1 = coalesce(${name}, ZTERM1), tlfns = coalesce(${phone}, tlfns)
  where requestid = ${supplier} and bukrs in (${company}, (select objdesc from selectitem
    where id = ${company} and typeid = ${lists.companies}))`
