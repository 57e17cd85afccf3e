import { inDays, type Sample, type Values } from '@gateway/sample'
import { personId } from '@gateway/tables/company'
import { nodes } from './fields'

const items = [
  { module: '客户至上', grade: 40, zp: 35 },
  { module: '团队协作', grade: 30, zp: 26 },
  { module: '持续奋斗', grade: 30, zp: 25 },
  { module: '企业底线', grade: '', zp: 0 },
]
const [excellent, good] = ['8a8acee272c501bf0172ca8371a608b7', '8a8acee272c501bf0172ca8371a608b8']
const totals = ['sjzf', 'glrzf', 'sljzf', 'rlzf', 'rlfpzf']

/** A request that so many nodes have scored, all alike. */
function scoredBy(count: number, scores = items.map(({ zp }) => zp)): Values {
  const total = scores.reduce((sum, score) => sum + score)
  const soFar = (keys: readonly string[], score: number) => Object.fromEntries(keys.map((key, n) => [key, n < count ? score : '']))
  const result = count ? { zzpf: total, assessmentresults: total >= 90 ? excellent : good } : { zzpf: '', assessmentresults: '' }
  return {
    main: { ...soFar(totals, total), average: total, average2: total, ...result },
    tables: { uf_assess_child: items.map((item, n) => ({ ...item, ...soFar(nodes, scores[n]!), average: scores[n]!.toFixed(2) })) },
  }
}
const complete = scoredBy(5)
const year = Number(inDays(0).slice(0, 4))
const employee = (n: number) => ({ applier: personId(n), jobno: String(10_000 + n) })
const high = scoredBy(4, [39, 29, 28, 0])

export const sample: Sample = {
  main: { ...complete.main, ...employee(46), reason: '半年度文化考评', remark: '', attach: '', sjpg: 5, aqjb: 40 },
  tables: complete.tables,
  layouts: {
    '8a8acee272c165af0172c17984a20437': scoredBy(0),
    '8a8acee272c501bf0172cb9a05fc5266': { ...scoredBy(1), main: { ...scoredBy(1).main, ...employee(47) } },
    '8a8acee272c501bf0172cb9f8c4a5517': scoredBy(2),
    '8a8acee272c501bf0172cba39bf2566c': scoredBy(3),
    '8a8acee27495c4d1017499a6ea0f602d': high,
  },
  refused: {
    '8a8acee272c165af0172c17984a20437': scoredBy(1, [30, 32, 20, 0]),
    '8a8acee272c501bf0172cb9f8c4a5517': scoredBy(3, [34, 25, 21, 2]),
  },
  choices: {
    assessmentresults: {
      [excellent]: '优秀',
      [good]: '良好',
      '8a8acee272c501bf0172ca8371a608b9': '一般',
      '8a8acee272c501bf0172ca8371a608ba': '待改进',
      '8a8acee272c501bf0172ca8371a708bb': '不合格',
    },
  },
  others: {
    // One record in each half-year that may be appraised now.
    uf_ygbmi: [`${year - 1}-09-15`, `${year}-03-15`, `${year}-09-15`].flatMap(drrq => [
      { yggh: employee(46).jobno, drrq, BMI: 22.4 },
      { yggh: employee(47).jobno, drrq, BMI: 28.6 },
    ]),
  },
}
