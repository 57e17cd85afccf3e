import form from '.'
import { testUpdates } from '../updates.server'

const dealer = {
  params: ['dealer', '100.1'],
  table: 'uf_customer_finance',
  where: { requestid: 'dealer' },
  before: { lineofcredit: 600, creditline: 300 },
}

testUpdates(form, {
  lowerFormalLine: { ...dealer, after: { lineofcredit: 499.9 } },
  lowerTemporaryLine: { ...dealer, after: { creditline: 199.9 } },
  lowerFormalDetail: {
    params: ['dealer', 'secured', '100.1'],
    table: 'uf_cust_finance_detail',
    where: { financeaccountrequestid: 'dealer', credittype: '8a8ad09440f21a920140f78bf8f82390', sellcredittype: 'secured' },
    before: { creditline: 300 },
    after: { creditline: 199.9 },
  },
})
