import { updateIfAny } from '@gateway/lookup'
import type { Sample } from '@gateway/sample'
import { lists } from './ids'

/** A supplier's payment terms with one purchasing organisation, which goes by the code of its company. Forms name that, or the company's option. */
export const changePurchasingTerms = (supplier: string, company: string, terms: string, name: string) => updateIfAny`
  update uf_supp_sub4 set ZTERM = ${terms}, TEXT1 = ${name}
  where requestid = ${supplier} and ekorg in (${company}, (select objdesc from selectitem
    where id = ${company} and typeid = ${lists.companies}))`

export const supplierNames = {
  'master-resin': '南通华建树脂有限公司',
  'master-titanium': '四川攀岭钛业有限公司',
  'master-pigment': '佛山彩丰颜料有限公司',
}
const suppliers = Object.entries(supplierNames)
const companyCodes = ['1000', '2000']
const perCompany = (row: (company: string) => Record<string, string>) =>
  suppliers.flatMap(([requestid]) =>
    companyCodes.map(company => ({ id: `${requestid}-${company}`, requestid, ZTERM: 'Z030', ...row(company) })),
  )
const accounts = [
  ['resin-sales', 'master-resin'],
  ['resin-finance', 'master-resin'],
  ['titanium-sales', 'master-titanium'],
] as const

/** For samples: three suppliers with their terms at two companies, and with two accounts, one and none. */
export const supplierMaster: Sample['others'] = {
  uf_supplier: {
    columns: `bankcode bank bankno owner banknumber abcpccode abcpcname edittime
      isdraft draftbankcode draftbanknumber draftowner draftbankno draftbank`.split(/\s+/),
    rows: suppliers.map(([requestid, suppname]) => ({
      requestid,
      suppname,
      payterms: 'Z030',
      payterms1: '月结30天',
      drafpercent: '30',
      taxrate: '9%',
    })),
  },
  uf_supp_sub4: perCompany(ekorg => ({ ekorg, TEXT1: '月结30天' })),
  uf_supp_sub5: perCompany(bukrs => ({ bukrs, ZTERM1: '月结30天', tlfns: '021-58001100' })),
  uf_supp_userid: accounts.map(([userid, supplier]) => ({ id: userid, userid, requestid: supplier, suppname: supplier })),
  humres: accounts.map(([id, supplier]) => ({ id, objname: supplierNames[supplier] })),
}
