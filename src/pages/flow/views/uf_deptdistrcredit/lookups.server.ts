import { rows, thisRequest, value } from '@gateway/lookup'
import { creditStates, creditTypes } from '../shared/creditSales'

const { valid } = creditStates

/** This year's terms for dealers of a level. */
export const creditParameters = (level: string, division: string, saleType: string) => rows('p.creditmaxtime', 'p.creditcalcrule')`
  from uf_deptdistrcreditparam p join formbase b on b.id = p.requestid and b.isdelete = 0
  where p.year = strftime('%Y', 'now', 'localtime') and p.distrlevel = ${level} and p.dept = ${division} and p.sellcredittype = ${saleType}
  order by p.rowid`

export const overdueDebt = (dealer: string, division: string) => value`
  select round(total(d.currentcredit), 4) from uf_creditdetails d join formbase b on b.id = d.requestid and b.isdelete = 0
  where d.custname = ${dealer} and d.dept = ${division} and nullif(d.overdueday, '') <= strftime('%Y%m%d', 'now', 'localtime')`

const signing = rows('a.ifsign', 's.isfinish', 's.signrtncode', 's.persigncode')
export const linkedAgreement = () => signing`
  from uf_deptdistrcreditcon a join electrsigninfo s on s.htcano = a.flowno and s.isdelete = 0
  where a.requestid in (select relateprintno from uf_deptdistrcredit where requestid = ${thisRequest}) order by s.rowid`
export const numberedAgreement = (flowno: string) => signing`
  from uf_deptdistrcreditcon a join electrsigninfo s on s.htcano = a.flowno and s.isdelete = 0
  where a.flowno = nullif(${flowno}, '') order by s.rowid`

export const ratingRatio = (division: string, rating: string) =>
  value`select dypl from uf_khxypjblsz where dept = ${division} and xypj = ${rating} order by rowid`
export const ratioOfLevel = (division: string, level: string) =>
  value`select fhzsl from uf_khdjfhzsl where dept = ${division} and custlevel = nullif(${level}, '') order by rowid`
export const ratioOfQuantity = (division: string, quantity: number) => value`
  select fhzsl from uf_khdjfhzsl where dept = ${division} and cast(nullif(contractity, '') as real) = ${quantity} order by rowid`
/** Of the smallest band that holds the quantity. */
export const ratioOfBand = (division: string, quantity: number) => value`
  select fhzsl from uf_khdjfhzsl where dept = ${division} and cast(nullif(contractity, '') as real) >= ${quantity}
  order by cast(contractity as real)`

/** The dealer's finance records whose formal credit is in force. */
export const liveAccounts = (dealer: string, division: string) => rows('f.requestid')`
  from uf_customer_finance f join formbase b on b.id = f.requestid and b.isdelete = 0
  where f.custname = ${dealer} and f.underdept = ${division} and f.state = ${valid} and f.isuse = ${valid}
    and date('now', 'localtime') between nullif(f.effectdate, '') and f.enddate
  order by f.rowid`
/** Of several lines of one kind only the first counts. */
export const formalLine = (account: string, saleType: string) => value`
  select creditline from v_cust_finance_detail
  where financeaccountrequestid = ${account} and credittype = ${creditTypes.formal} and sellcredittype = ${saleType}
    and date('now', 'localtime') between nullif(startdate, '') and enddate`
export const temporaryLine = (dealer: string, division: string) => value`
  select f.creditline from uf_customer_finance f join formbase b on b.id = f.requestid and b.isdelete = 0
  where f.custname = ${dealer} and f.underdept = ${division} and f.state = ${valid} and f.isuse = ${valid}
    and date('now', 'localtime') between nullif(f.temporarydate, '') and f.temporaryfailure
  order by f.rowid`
