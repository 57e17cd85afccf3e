import { updateIfAny } from '@gateway/lookup'
import type { Change } from './fields'

export { changePurchasingTerms } from '../shared/supplierMaster.server'

export const changeSupplier = (change: Change) => updateIfAny`
  update uf_supplier set
    edittime = datetime('now', 'localtime'), suppname = ${change.supnamen}, bankcode = ${change.bankcoden}, isdraft = ${change.isdraft},
    draftbankcode = ${change.newdraftbankcode}, draftbanknumber = ${change.newdraftbanknumber}, draftowner = ${change.newdraftowner},
    draftbankno = ${change.newdraftbankno}, draftbank = ${change.newdraftbank},
    owner = ${change.banknamen}, bank = ${change.bcodenamen}, bankno = ${change.bannon},
    payterms = ${change.paytermsn}, payterms1 = ${change.payterm1n}, banknumber = ${change.banknumbern},
    abcpccode = ${change.abcpccoden}, abcpcname = ${change.abcpcnamen}, drafpercent = ${change.drafpercent}
  where requestid = ${change.suppno}`

/** Every account with which the supplier signs in bears its name. */
export const renameAccounts = (supplier: string, name: string) => updateIfAny`
  update humres set objname = ${name} where id in (select userid from uf_supp_userid where suppname = nullif(${supplier}, ''))`

export const changeCompanyTerms = (supplier: string, company: string, terms: string, name: string) =>
  updateIfAny`update uf_supp_sub5 set ZTERM = ${terms}, ZTERM1 = ${name} where requestid = ${supplier} and bukrs = ${company}`
