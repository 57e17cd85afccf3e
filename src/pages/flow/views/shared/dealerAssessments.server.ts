/*
 * Sample data for dealer assessments, with the query behind `contactSummary`. Contact kinds and
 * grades are keyed by the ids that the forms compare.
 */
import { rows } from '@gateway/lookup'
import { contactKinds, highGrade, plainGrade, topGrade } from './dealerAssessments'

export const customerContact = (customer: string) =>
  rows('connector', 'iphoneno', 'pcck', 'customername')`from uf_customerinfo where requestid = ${customer}`

/** The master record of a sample dealer. */
export const dealer = (requestid: string, customername: string, connector: string, iphoneno: string) => ({
  requestid,
  customername,
  connector,
  iphoneno,
  pcck: contactKinds.person,
})
export const contactKindNames = { [contactKinds.person]: '联系人及电话', [contactKinds.phone]: '联系电话', [contactKinds.name]: '客户名称' }

export const gradeNames = { [topGrade]: 'AAA级', [highGrade]: 'AA级', [plainGrade]: 'A级' }

/** Texts of more than 50 characters. */
export const fullOpinion =
  '客户经营建材十二年，在当地有两家门店和稳定的油工资源，资金充足，认同公司的经营理念，愿意投入专职团队主推我司产品，建议合作。'
export const visits = [
  { bfnr: '实地走访了客户的门店和仓库，门店位于建材市场主入口，面积约一百二十平方米，仓库整洁，与老板商谈了首批进货计划和年度销售目标。' },
]
/**
 * The added text has 13 characters, so `visitsTold` with its minimum of 50 refuses this table,
 * while the 62 characters in `visits` pass.
 */
export const briefVisits = [...visits, { bfnr: '电话回访，客户有合作意向。' }]
