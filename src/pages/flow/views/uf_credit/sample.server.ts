import { inDays, type Sample } from '@gateway/sample'
import { creditTypes, saleTypes } from '../shared/creditSales'
import { codesOf, customer } from '../shared/customerAccounts.server'
import { barred, exemptTypes } from './options'

const listed = customer('guangzhou-yuehai', 'KH300402', '广州粤海装饰材料商行')
const shrinking = customer('nanjing-jinling', 'KH300456', '南京金陵建筑安装有限公司')
const line = (sellcredittype: string, creditline: number) => ({
  financeaccountrequestid: shrinking.finance,
  credittype: creditTypes.formal,
  sellcredittype,
  creditline,
})

export const sample: Sample = {
  main: { distrcode: listed.finance, dsfsxed: 500000, yjsxed: 800000, reason: '旺季备货，申请第三方融资授信' },
  layouts: {
    '8a8acee26f1c00c2016f1c2299a605c6': { main: { dsfsxed: 900000 } },
    'lower-lines': {
      main: {
        distrcode: shrinking.finance,
        zstjed: 150000,
        lstjed: 20000,
        zstjedxy: 100000,
        zstjeddy: 50000,
        reason: '近半年提货量下降，调减授信额度',
      },
    },
  },
  choices: { distrcode: codesOf('finance', listed, shrinking), creditorgtype: { company: '公司授信', [exemptTypes[1]!]: '银行授信' } },
  others: {
    uf_customer_finance: [listed.financeRecord, { ...shrinking.financeRecord, lineofcredit: 600000, creditline: 80000 }],
    uf_cust_finance_detail: [line(saleTypes.unsecured, 400000), line(saleTypes.secured, 200000)],
    uf_blackcredit: [
      { customerid: listed.id, blacklisttime: inDays(-400), cuoshi: 'watched' },
      { customerid: listed.id, blacklisttime: inDays(-45), cuoshi: barred },
    ],
  },
}
