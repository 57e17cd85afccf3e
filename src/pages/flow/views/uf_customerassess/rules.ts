import { each, onAnyFailure, onRefusalOnly, type Rule, showWhen, whole } from '@/flow'
import { contactSummary, highGrade, plainGrade, topGrade } from '../shared/dealerAssessments'
import { type Page, provincialScores, supervisorScores } from './fields'

type Grade = 'sqpd' | 'dqpd' | 'gspd' | 'bzpd' | 'zxpd'

const callsForMore: Record<Grade, (grade: string) => boolean> = {
  sqpd: grade => grade === topGrade || grade === highGrade,
  dqpd: grade => grade !== plainGrade,
  gspd: grade => grade === topGrade,
  bzpd: grade => grade === topGrade,
  zxpd: grade => grade === topGrade,
}

/** Checks that hold only while a level's grade calls for its opinion or visits. */
export const whenCalledFor = (grade: Grade, ...checks: Rule<Page>[]) =>
  checks.map(check => (page: Page) => callsForMore[grade](page.formData[grade]) && check(page))

/** Each level writes its opinion only while its grade calls for one: province, the two divisions, channel department. */
export const watchSqpd = showWhen('sqpd', callsForMore.sqpd, ['sqjlpgyj', 'sqjlfj'])
export const watchGspd = showWhen('gspd', callsForMore.gspd, ['sybpgyj', 'sybfj', 'uf_customerassess_syb'])
export const watchBzpd = showWhen('bzpd', callsForMore.bzpd, ['sybpgyj', 'sybfj', 'uf_customerassess_syb2'])
export const watchZxpd = showWhen('zxpd', callsForMore.zxpd, ['zxqdbpgyj', 'zxqdbfj'])

type Score = (typeof supervisorScores | typeof provincialScores)[number]

/** Adds up the whole points of a level. */
const addUp =
  (scores: readonly Score[], total: 'fbzgpfzf' | 'sqjlpfzf') =>
  ({ formData }: Page) => {
    formData[total] = String(scores.reduce((sum, score) => sum + whole(formData[score]), 0))
  }
const watchFbzgpf1 = addUp(supervisorScores, 'fbzgpfzf')
const watchSqjlpf2 = addUp(provincialScores, 'sqjlpfzf')

/** The total is saved, so it follows each of the scores, in whatever order they are entered. */
export const supervisorTotal = each(supervisorScores, watchFbzgpf1)
export const provincialTotal = each(provincialScores, watchSqjlpf2)

async function lookUpNames({ formData, rows, find, value }: Page) {
  for (const row of rows('uf_customerassess_sub')) {
    row.servicemanager_name = (await onRefusalOnly(value.personName(row.servicemanager), '')) || row.servicemanager_name
    for (const unit of ['region', 'bigregion', 'servicemanagement'] as const)
      row[`${unit}_name`] = (await onRefusalOnly(value.unitName(row[unit]), '')) || row[`${unit}_name`]
  }
  const [customer] = await onRefusalOnly(find.customerContact(formData.custname), [])
  if (!customer) return
  for (const row of rows('uf_customerassess_sub')) row.custid_name = customer.customername
  formData.pcck_name = contactSummary(customer)
}

/** The names are only shown, so the request can go on without them. */
export const showNames = (page: Page) => onAnyFailure(lookUpNames(page), undefined)
