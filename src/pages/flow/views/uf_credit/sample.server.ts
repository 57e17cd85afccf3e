import { inDays, type Sample } from '@gateway/sample'
import { codesOf, customer } from '../shared/customerAccounts.server'
import { barred, exemptTypes } from './options'

const listed = customer('guangzhou-yuehai', 'KH300402', '广州粤海装饰材料商行')

export const sample: Sample = {
  main: { distrcode: listed.finance, dsfsxed: 500000, yjsxed: 800000, reason: '旺季备货，申请第三方融资授信' },
  layouts: {
    '8a8acee26f1c00c2016f1c2299a605c6': { main: { dsfsxed: 900000 } },
  },
  choices: { distrcode: codesOf('finance', listed), creditorgtype: { company: '公司授信', [exemptTypes[1]!]: '银行授信' } },
  others: {
    uf_customer_finance: [listed.financeRecord],
    uf_blackcredit: [
      { customerid: listed.id, blacklisttime: inDays(-400), cuoshi: 'watched' },
      { customerid: listed.id, blacklisttime: inDays(-45), cuoshi: barred },
    ],
  },
}
