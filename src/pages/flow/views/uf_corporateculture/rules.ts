import { columnKeys, each, fixed, mean, num, onAnyFailure, pick, sumColumns } from '@/flow'
import { type Item, type Node, nodes, type Page } from './fields'

/** Where an empty cell of a node takes its score from: the first of these that has one. */
const carriedFrom: Partial<Record<Node, Node[]>> = { rlpg: ['sljpg', 'glrpg'], rlfp: ['rlpg', 'glrpg'] }
/** The first three nodes total their own column, and keep the average total. */
const nodeTotals = { sjpg: 'sjzf', glrpg: 'glrzf', sljpg: 'sljzf' } as const

const carry = (node: Node) => (_: Page, row: Item) => {
  const earlier = carriedFrom[node]?.map(column => row[column]).find(Boolean)
  if (earlier) row[node] = earlier
}
/** Follows the earlier scores only: one of this node that he deletes is not to come back while he types another. */
export const carryOver = (node: Node) => each(columnKeys('uf_assess_child', carriedFrom[node] ?? []), carry(node))
/** What he has deleted and not replaced is stored as it was carried over. It stays in sight, since he may be refused over it. */
export const fillLeft = (node: Node) => (page: Page) => {
  for (const row of page.rows('uf_assess_child')) if (!row[node]) page.keep(() => carry(node)(page, row))
}

/** Averages each row over the nodes so far, and then totals the columns. */
export const watchUfAssessChild = (node: Node) => (page: Page) => {
  const counted = nodes.slice(0, nodes.indexOf(node) + 1)
  for (const row of page.rows('uf_assess_child')) {
    const scores = counted.map(column => row[column]).filter(Boolean)
    if (node === 'sjpg') scores.push(row.zp)
    row.average = scores.length ? fixed(mean(...scores), 2) : ''
  }
  sumColumns('uf_assess_child', { rlfp: 'rlfpzf', average: 'average2' })(page)
  if (node !== 'rlpg' && node !== 'rlfp') sumColumns('uf_assess_child', { average: 'average', ...pick(nodeTotals, node) })(page)
}

export function warnOfHighTotal({ formData, toast }: Page) {
  if (num(formData.rlzf) > 95) toast('该员工的文化考评得分偏高,请再次确认是否客观.')
}

/** The first and last day of the half-year that is appraised now. */
function halfYear(): [string, string] {
  const now = new Date()
  const [year, month] = [now.getFullYear(), now.getMonth() + 1]
  if (month >= 3 && month <= 11) return [`${year}-01-01`, `${year}-06-30`]
  const appraised = month === 12 ? year : year - 1
  return [`${appraised}-07-01`, `${appraised}-12-31`]
}

/**
 * BMI records that add up to 28 cost the score for health. When a return has corrected them, the first node that looks scores it anew; by the
 * next, a 0 is somebody's entry.
 */
export const checkBmi =
  (node: Node) =>
  async ({ formData, returned, find, edit, clear }: Page) => {
    const found = await onAnyFailure(find.bmiSum(formData.jobno, ...halfYear()), undefined)
    if (num(found?.[0]?.bmi) >= 28) {
      formData.sjpg = '0'
      edit('sjpg', false)
    } else if (found && returned && node === 'glrpg' && formData.sjpg && !num(formData.sjpg)) clear('sjpg')
  }

interface Check {
  total: 'sjzf' | 'glrzf' | 'sljzf' | 'rlzf'
  question?: string
  /** The totals with which the bottom line is checked. */
  bottomLine: 'below 90' | 'from 90'
}
export const checkScores =
  (node: Node, { total, question = '该员工的文化考评评分偏高,请确认是否客观、合理', bottomLine }: Check) =>
  async ({ formData, rows, confirm, refuseIf }: Page) => {
    const high = num(formData[total]) >= 90
    if (high) await confirm(question)
    const checksBottomLine = high === (bottomLine === 'from 90')
    for (const [n, { module, grade, [node]: score }] of rows('uf_assess_child').entries()) {
      refuseIf(!!score && !!grade && num(score) > num(grade), `第(${n + 1})项存在评分大于赋分的情况,请检查填写的评分数值.`)
      refuseIf(checksBottomLine && module === '企业底线' && num(score) > 0, '企业底线评分不能大于0')
    }
  }

const results = [
  [90, '8a8acee272c501bf0172ca8371a608b7'],
  [80, '8a8acee272c501bf0172ca8371a608b8'],
  [70, '8a8acee272c501bf0172ca8371a608b9'],
  [60, '8a8acee272c501bf0172ca8371a608ba'],
] as const
const lowestResult = '8a8acee272c501bf0172ca8371a708bb'

/** Below level 60 the average is the final score, and decides the result. From there on, only an average that became it before a return goes. */
export function settleResult({ formData, originalFormData, returned, clear }: Page) {
  if (returned && num(formData.zzpf) === num(originalFormData.average)) clear(['zzpf', 'assessmentresults'])
  if (!(num(formData.aqjb) < 60)) return
  formData.zzpf = formData.average
  formData.assessmentresults = results.find(([least]) => num(formData.average) >= least)?.[1] ?? lowestResult
}
