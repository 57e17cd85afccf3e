import { assumed, defineForm, field, orElse, type PageOf, plus } from '@/flow'
import type * as lookups from './lookups.server'

const check = defineForm('uf_mlxccheck', {
  ...assumed({ custname: field.customer('客户名称') }),
  currentman: field.person('当前考核人'),
  totalnum: field.number('总分'),
  uf_mlxccheck_sub: field.table('考核评分', { sno: field.integer('序号'), checkman: field.person('考核人'), score: field.number('评分') }),
})
  .outline()
  .asks<typeof lookups>()
type Page = PageOf<typeof check>

function openOwnScore({ formData, rows, edit, require }: Page) {
  for (const row of rows('uf_mlxccheck_sub')) {
    const isOwn = row.checkman === formData.currentman
    edit('score', isOwn, row)
    require('score', isOwn, row)
  }
}

/** The others' scores count as the server holds them. When one of them cannot be had, the stored total stays. */
async function addUp({ formData, rows, find }: Page) {
  const scores: (string | undefined)[] = []
  for (const row of rows('uf_mlxccheck_sub')) {
    const found = row.checkman === formData.currentman ? [row] : await orElse(find.storedScore(row.sno), undefined, 'failed')
    if (!found) return
    scores.push(found[0]?.score)
  }
  if (scores.length) formData.totalnum = plus(...scores)
}

/** Several checkers in turn score a customer of the rural programme. */
export default check.workflow('8a8ad0f8682c7f36016830faa836137d', '美丽乡村客户考核', {
  scoring: { doAfterGetData: [openOwnScore, addUp] },
})
