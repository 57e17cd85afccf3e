import { num } from '@/flow'
import { bandOf, meanOf, roundNums, writeBand } from '../shared/scoreBands'
import { appraisal, categories, dimensions, type Page, performanceGrades, presenceGrades, reverseChecks, type ScoredItem } from './fields'

const combinedMean = ({ formData }: Page, items: ScoredItem[]) => meanOf(items.map(({ combined }) => formData[combined]))

/** The performance result. */
function grpljg(page: Page) {
  const checkresult = combinedMean(page, dimensions)
  page.fill({ checkresult, checkresultdesc: bandOf(performanceGrades, checkresult)?.word ?? '' })
}
/** Grades a performance dimension. */
function plyj(page: Page, grade: string, score: string) {
  writeBand(page.formData, grade, bandOf(performanceGrades, score))
  grpljg(page)
}

/** The reverse check, told by category. */
const zhjg2 = (page: Page) =>
  categories
    .map(({ name, items }) => {
      const mean = num(roundNums(combinedMean(page, items)))
      return `${name}：${mean >= 100 ? '不存在' : mean >= 85 ? '一定程度存在' : '存在'}`
    })
    .join('，')
/** The result of the reverse check. */
function grpljqfx(page: Page) {
  const reversecheckresult = combinedMean(page, reverseChecks)
  page.fill({ reversecheckresult, reversecheckresultdesc: num(reversecheckresult) > 0 ? zhjg2(page) : '' })
}
/** Grades an item of the reverse check. */
function gbbx(page: Page, grade: string, score: string) {
  writeBand(page.formData, grade, bandOf(presenceGrades, score))
  grpljqfx(page)
}

/** What an item's scores come to; nothing while one that counts is missing. A 0 is a score that nobody has given. */
function combine({ formData }: Page, item: ScoredItem) {
  const [hr, higher, cantonal] = [formData[item.hr], formData[item.higher], formData[item.cantonal]]
  if (!num(higher) && !num(cantonal)) return hr
  const scores = num(cantonal) ? [hr, higher, cantonal] : [hr, higher]
  return scores.every(score => num(score)) ? roundNums(meanOf(scores)) : undefined
}

const watchHumanresources = (item: ScoredItem) => (page: Page) => {
  const { formData } = page
  const isDimension = !reverseChecks.includes(item)
  if (isDimension && num(formData[item.hr]) > 100) formData[item.hr] = '100'
  const combined = combine(page, item)
  if (combined === undefined) return
  formData[item.combined] = combined
  // Work results alone are graded by what human resources gave.
  if (isDimension) plyj(page, item.grade, item.hr === 'humanresourcesworkresults' ? formData[item.hr] : combined)
  else gbbx(page, item.grade, combined)
}

const all = [...dimensions, ...reverseChecks]
const scoring = (items: ScoredItem[]) => ({
  edit: items.map(({ hr }) => hr),
  watchers: Object.fromEntries(items.map(item => [item.hr, watchHumanresources(item)])),
})

/** Rates a cadre on ten dimensions of performance and fifteen items of the reverse check. */
export default appraisal.workflow('8a8acee27a13e56c017a14138977082f', '干部个人考评', {
  '*': { view: 'instead' },
  // Human resources score every item.
  '8a8acee27a1906a4017a192f5cf30ee1': scoring(all),
  // They score two of them.
  '8a8acee27a1906a4017a1a995ab87c0d': scoring(
    all.filter(({ hr }) => hr === 'humanresourcesworkresults' || hr === 'humanresourcescultural1'),
  ),
  '8a8acee27a13e56c017a1798e43454e5': {},
  '8a8acee27a1906a4017a1ac885c406fb': {},
  '8a8acee27b37e003017b386b3e4b425c': {},
})
