import { currentReviewer, defineForm, field, onAnyFailure, type PageOf, plus, sum } from '@/flow'
import type * as lookups from './lookups.server'

const check = defineForm('uf_mlxccheck', {
  currentman: field.person('当前考核人', { saved: false }),
  totalnum: field.number('总分'),
  othersTotal: field.memo<string>(),
  uf_mlxccheck_sub: field.table('考核评分', { sno: field.integer('序号'), checkman: field.person('考核人'), score: field.number('评分') }),
})
  .outline({ custname: field.customer('客户名称') })
  .asks<typeof lookups>()
type Page = PageOf<typeof check>

/** A checker who opens the request scores in his own row, whoever is stored as the current one. */
function takeTurn(page: Page) {
  if (page.rows('uf_mlxccheck_sub').some(({ checkman }) => checkman === page.userInfo.id)) return currentReviewer('currentman')(page)
}

function openOwnScore({ formData, rows, edit, require }: Page) {
  for (const row of rows('uf_mlxccheck_sub')) {
    const isOwn = row.checkman === formData.currentman
    edit('score', isOwn, row)
    require('score', isOwn, row)
  }
}

/** The others' scores count as the server holds them; one that cannot be had, as the request brought it. */
async function readOtherScores({ formData, rows, find }: Page) {
  const scores: (string | undefined)[] = []
  for (const row of rows('uf_mlxccheck_sub').filter(({ checkman }) => checkman !== formData.currentman)) {
    const [stored] = await onAnyFailure<{ score: string }[]>(find.storedScore(row.sno), [row])
    scores.push(stored?.score)
  }
  formData.othersTotal = plus(...scores)
}

function addUp({ formData, rows }: Page) {
  const checks = rows('uf_mlxccheck_sub')
  if (!checks.length || formData.othersTotal === undefined) return
  const own = checks.filter(({ checkman }) => checkman === formData.currentman)
  formData.totalnum = plus(formData.othersTotal, sum(own, 'score'))
}

/** Several checkers in turn score a customer of the rural programme. */
export default check.workflow('8a8ad0f8682c7f36016830faa836137d', '美丽乡村客户考核', {
  any: { hide: ['currentman'] },
  scoring: { task: '考核人依次评分', doAfterGetData: [takeTurn, openOwnScore, readOtherScores], watch: addUp },
})
