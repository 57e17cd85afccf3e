import { defineForm, type PageOf, pick } from '@/flow'
import { type Change, fields } from './fields'
import type * as lookups from './lookups.server'

const form = defineForm('uf_supfinchange', fields).outline().asks<typeof lookups>()

/** All four or none, so that a supplier never has the new account beside the old terms. */
function writeBack({ formData, updateList }: PageOf<typeof form>) {
  const change = pick(formData, ...(Object.keys(fields) as (keyof Change)[]))
  const { suppno, supnamen, companycode, paytermsn, payterm1n } = change
  return updateList(ask => [
    ask.changeSupplier(change),
    ask.renameAccounts(suppno, supnamen),
    ask.changePurchasingTerms(suppno, companycode, paytermsn, payterm1n),
    ask.changeCompanyTerms(suppno, companycode, paytermsn, payterm1n),
  ])
}

/** Changes a supplier's name, bank accounts and payment terms. */
export default form.workflow('8a8ad094436d1fda014388ff32140161', '供应商财务信息变更', {
  '8a8ad094436d1fda0143890933f80218': {
    submitBefore: writeBack,
    elsewhere: {
      changeSupplier: '供应商的名称、银行账户和付款条件',
      renameAccounts: '供应商登录账号的名称',
      changePurchasingTerms: '供应商在各公司的付款条件',
      changeCompanyTerms: '供应商在各公司的付款条件',
    },
  },
  '8a8ad094436d1fda01438909015f0201': {},
  '8a8ad094436d1fda01438909f9d8022f': {},
  '8a8ad0944a70420c014a806213c119f3': {},
  '8a8ad0944db3d3e3014dbc9787b60985': {},
  '8a8ad0944db3d3e3014dbc97c83a0a24': {},
})
