import { inDays, type Sample } from '@gateway/sample'
import { creditEnd, divisionNames, organisationNames, province, requestsOf } from '../shared/creditSales.server'
import { customer, division } from '../shared/customerAccounts.server'

const dealer = customer('shaoxing-yuecheng', 'KH300538', '绍兴越城建材有限公司')
const account = { ...dealer.financeRecord, cashaccount: 86400.5 }
const order = (orderno: string, currentcredit: number, daysAgo: number) => ({
  requestid: `credit-${orderno}`,
  orderno,
  custname: dealer.id,
  dept: division,
  currentcredit,
  ordercreateday: inDays(-daysAgo).replaceAll('-', ''),
})
// Today's order lies after the cut-off.
const orders = [order('SO26080342', 412000, 70), order('SO26112750', 58000, 0)]

export const sample: Sample = {
  main: {
    province,
    applycreditamount: 3000000,
    validenddate: creditEnd,
    remark: '',
    reason: '省内新签六家经销商，申请提高省区赊销总额度',
  },
  choices: { dept: divisionNames, creditorgtype: organisationNames },
  others: {
    requestbase: [...requestsOf('客户财务账户', [account]), ...requestsOf('订单赊销', orders)],
    uf_customer_finance: [account],
    uf_customer_services: [{ ...dealer.accountRecord, servicemanagement: division, region: province }],
    uf_creditdetails: orders,
  },
}
