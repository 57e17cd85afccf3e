import type { Table } from '../table'
import { banks } from './uf_banknum'

const shanghai = { banknumber: 'pudong', bankcode: '103', bank: '中国农业银行', abcpccode: '09', abcpcname: '上海市' }
const jiangsu = { banknumber: 'changzhou', bankcode: '102', bank: '中国工商银行', abcpccode: '10', abcpcname: '江苏省' }
const payee = (receiptobjno: string, receiptobjname: string, bankaccount: string, bankname = receiptobjname) => ({
  receiptobjno,
  receiptobjname,
  bankaccount,
  bankname,
})

/** Whom the company pays, and to which account. */
const payees = {
  charity: { ...payee('QT00021', '滨江区慈善基金会', '6200348810012'), ...shanghai },
  payroll: { ...payee('QT00035', '员工工资代发专户', '6200348810388', '恒澜达涂料有限公司'), ...shanghai },
  packaging: { ...payee('200136', '常州立新包装制品有限公司', '6200560120047'), ...jiangsu },
  // Its bank is not among the numbered ones.
  machines: { ...payee('200188', '苏州恒泰机电设备有限公司', '6200710930256'), ...jiangsu, banknumber: '', bank: '苏州农村商业银行' },
}

export const table: Table = { rows: Object.entries(payees).map(([requestid, row]) => ({ requestid, ...row })) }

/** A payee's data as a form holds them. */
export const accountOf = (name: keyof typeof payees) => ({ ...payees[name], banknumber: banks[payees[name].banknumber] ?? '' })
