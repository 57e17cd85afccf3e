import { unitId } from '@gateway/tables/company'

export const division = unitId(16)

/** A sample customer: the ids of his master, service and finance records, and those records. */
export function customer(key: string, code: string, name: string) {
  const [id, account, finance] = [`customer-${key}`, `account-${key}`, `finance-${key}`]
  return {
    id,
    account,
    finance,
    code,
    name,
    masterRecord: { requestid: id, custid: code, customername: name },
    accountRecord: { requestid: account, custid: code, customername: id },
    financeRecord: { requestid: finance, custname: id, customercode: code, underdept: division },
  }
}
export type Customer = ReturnType<typeof customer>

export const ningbo = customer('ningbo-anju', 'KH300118', '宁波安居装饰工程有限公司')
export const chengdu = customer('chengdu-jinxiu', 'KH300245', '成都锦绣建材经营部')

/** A line of a receipt or a refund. */
export const lineOf = ({ account, name }: Customer, usedtype: string, amount: number) => ({
  customercode: account,
  customername: name,
  belongorg: division,
  usedtype,
  amount,
})
/** What a picker of finance or service records offers. */
export const codesOf = (record: 'finance' | 'account', ...customers: Customer[]) =>
  Object.fromEntries(customers.map(one => [one[record], one.code]))
