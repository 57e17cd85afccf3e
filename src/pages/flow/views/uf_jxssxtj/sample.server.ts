import type { Sample } from '@gateway/sample'
import { creditTypes, saleTypes } from '../shared/creditSales'
import { codesOf, customer } from '../shared/customerAccounts.server'

const shrinking = customer('nanjing-jinling', 'KH300456', '南京金陵建筑安装有限公司')
const line = (sellcredittype: string, creditline: number) => ({
  financeaccountrequestid: shrinking.finance,
  credittype: creditTypes.formal,
  sellcredittype,
  creditline,
})

export const sample: Sample = {
  main: {
    distrcode: shrinking.finance,
    distrname: '南京金陵建筑安装有限公司',
    zstjed: 150000,
    lstjed: 20000,
    zstjedxy: 100000,
    zstjeddy: 50000,
    reason: '近半年提货量下降，调减授信额度',
  },
  choices: { distrcode: codesOf('finance', shrinking) },
  others: {
    uf_customer_finance: [{ ...shrinking.financeRecord, lineofcredit: 600000, creditline: 80000 }],
    uf_cust_finance_detail: [line(saleTypes.unsecured, 400000), line(saleTypes.secured, 200000)],
  },
}
