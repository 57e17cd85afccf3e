import { inDays, type Sample } from '@gateway/sample'

export const sample: Sample = {
  main: {
    supplierno: '100268',
    begindate: inDays(-35),
    enddate: inDays(-5),
    openingbalance: 52000,
    invoiceamount: 30000,
    paidamount: 45000,
    closingbalance: 37000,
    remark: '双方余额一致',
  },
}
