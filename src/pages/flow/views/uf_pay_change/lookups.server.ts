import { updateIfAny } from '@gateway/lookup'
import { lists } from '../shared/ids'

export { changePurchasingTerms } from '../shared/supplierMaster.server'

/** Without a tax rate the stored one stays. */
export const changeSupplierTerms = (
  supplier: string,
  terms: string,
  name: string,
  billRatio: string,
  taxRate: string | null,
) => updateIfAny`
  update uf_supplier set drafpercent = ${billRatio}, payterms = ${terms}, payterms1 = ${name}, taxrate = coalesce(${taxRate}, taxrate),
    edittime = datetime('now', 'localtime')
  where requestid = ${supplier}`

/** Without a clerk's telephone the stored one stays. */
export const changeCompanyTerms = (supplier: string, company: string, terms: string, name: string, phone: string | null) => updateIfAny`
  update uf_supp_sub5 set ZTERM = ${terms}, ZTERM1 = ${name}, tlfns = coalesce(${phone}, tlfns)
  where requestid = ${supplier} and bukrs in (${company}, (select objdesc from selectitem
    where id = ${company} and typeid = ${lists.companies}))`
