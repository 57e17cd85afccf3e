import { assumed, defineForm, field, type PageOf } from '@/flow'
import { lists } from '../shared/ids'
import type * as lookups from './lookups.server'

const form = defineForm('uf_pay_change', {
  companyname2: field.checks('公司名称2', lists.companies),
  companycode: field.text('公司代码'),
  flowno: field.text('单号'),
  appman: field.person('申请人'),
  appdept: field.department('申请部门'),
  appdate: field.date('申请日期'),
  changeman: field.person('修改人'),
  changedate: field.date('修改日期'),
  changetype: field.select('账期变更类型', '8a8ad0944da2cfbb014db1be4438435a'),
  gysinfo: field.records('供应商信息'),
  zterm: field.text('原付款条件2'),
  drafpercent: field.text('原汇票使用比例2'),
  newpayterms: field.record('新付款条件'),
  newpayterms1: field.text('新付款条件名称'),
  newdrafpercent: field.integer('新汇票使用比例2'),
  // Known only as the server's fields 8a8ad0de697f9eee01698ace702c6b19 and 8a8ad0f86913ed7101692e35298b43f5.
  ...assumed({ taxrate: field.text('税率'), tlfns: field.text('会计员电话') }),
  appreason: field.longText('申请原因'),
  status: field.select('流程状态', lists.requestStates),
}).asks<typeof lookups>()

/** Writes the new terms into the master data of every supplier, for each of the companies that this field lists. What the request leaves empty stays there. */
const writeTerms =
  (companies: 'companyname2' | 'companycode') =>
  ({ formData, updateList }: PageOf<typeof form>) => {
    const terms = formData.newpayterms || null
    // The old name never stays beside new terms.
    const name = terms && formData.newpayterms1
    return updateList(ask =>
      formData.gysinfo
        .split(',')
        .flatMap(supplier => [
          ask.changeSupplierTerms(supplier, terms, name, formData.newdrafpercent || null, formData.taxrate || null),
          ...formData[companies]
            .split(',')
            .flatMap(company => [
              ...(terms ? [ask.changePurchasingTerms(supplier, company, terms, formData.newpayterms1)] : []),
              ask.changeCompanyTerms(supplier, company, terms, name, formData.tlfns || null),
            ]),
        ]),
    )
  }

const elsewhere = {
  changeSupplierTerms: '供应商的付款条件和汇票使用比例',
  changePurchasingTerms: '供应商在各公司的付款条件',
  changeCompanyTerms: '供应商在各公司的付款条件',
}
const reading = { hide: ['taxrate', 'tlfns'] } as const

/** Changes the payment terms and the share of bills of exchange for suppliers. */
export default form.workflow('8a8ad094426f7ba8014274c4785a4d68', '供应商信息付款条件变更流程', {
  '*': { hide: ['changeman', 'changedate'] },
  '8a8ad0944da2cfbb014db1c5f6bd43df': { ...reading, edit: ['companycode'] },
  '8a8ad094426f7ba8014274bb57034d2e': reading,
  '8a8ad0944da2cfbb014db1c6533543ec': reading,
  '8a8ad0de683181f2016855ecb8a77a34': { submitBefore: writeTerms('companyname2'), elsewhere },
  '8a8ad094426f7ba8014274bd176f4d45': { submitBefore: writeTerms('companycode'), elsewhere },
  '8a8ad094426f7ba8014274b66d614cf5': reading,
  '8a8ad0de6628dc2c016689e3ea035f5a': reading,
})
