import type { Sample } from '@gateway/sample'
import { codesOf, customer, division } from '../shared/customerAccounts.server'

const partner = customer('changzhou-lixin', 'KH300602', '常州立新包装制品有限公司')

export const sample: Sample = {
  main: {
    supplier: partner.name,
    supplierdepart: division,
    isused: 0,
    owe: 86400,
    ekorg: '包装材料采购组织',
    subamount: 52000,
    applyreason: '该供应商同时向我司购货，双方同意以应收货款抵减应付款。',
  },
  choices: { suppliercode: { 'supplier-lixin': '200316' }, customercode: codesOf('finance', partner) },
}
