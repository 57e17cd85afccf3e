import { inDays } from '@gateway/sample'
import { unitId } from '@gateway/tables/company'
import { today } from '../../../../utils/dates'
import { creditTypes, organisedBy, saleTypes } from './creditSales'
import { customer, division } from './customerAccounts.server'

export const [bigRegion, province] = [unitId(3), unitId(6)]
export const year = today().slice(0, 4)
/** Credit runs to the 25th of December: late in the year, it is asked for the next. */
export const creditEnd = `${inDays(45).slice(0, 4)}-12-25`
export const creditDealer = customer('hangzhou-qianjiang', 'KH300512', '杭州钱江涂料销售有限公司')

export const divisionNames = { [division]: '工程直销部' }
export const levelNames = { 'level-gold': '金牌经销商', 'level-silver': '银牌经销商' }
export const organisationNames = {
  [organisedBy.province]: '省区赊销',
  [organisedBy.bigRegion]: '大区赊销',
  [organisedBy.division]: '事业部赊销',
}
export const termNames = {
  credittype: { [creditTypes.formal]: '正式授信', [creditTypes.temporary]: '临时授信' },
  sellcredittype: { [saleTypes.unsecured]: '信用', [saleTypes.secured]: '抵押' },
}

/** The requests behind records, without which those don't count. */
export const requestsOf = (requestname: string, records: { requestid: string }[]) =>
  records.map(({ requestid }) => ({ id: requestid, requestname, isfinished: 1 }))
