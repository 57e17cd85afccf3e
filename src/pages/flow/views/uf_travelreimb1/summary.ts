import { asMarkup, fixed, keysOf, minus, neededOnceReturned, plus, sum } from '@/flow'
import { transportReduction } from './allowance'
import { costs, ifAnswered, type Page } from './fields'

export const explanation =
  '2.实际支付金额=报销金额合计-商旅平台垫付-核减合计 核减合计=市内交通费核减金额+财务核减金额 市内交通费核减金额=（市内交通费+平台用车费）- 实际可报销交通费（按差旅制度执行）'
/** Names no transport reduction: it suits the settling node alone, which shows that in a field. */
export const remark =
  '备注：实际支付金额=报销金额合计-商旅平台垫付-财务核减金额<br/> 其中：平台垫付金额=机票+住宿+平台用车（按差旅制度执行）'
const costColumns = keysOf(costs)

/** Shortens the platform's booking details for display. */
export function initPlatformResult({ rows }: Page) {
  for (const day of rows('uf_feereimb2')) {
    const detail = day.platformdetail
    Object.assign(day, { platformdetail_name: detail.length > 8 ? `${detail.slice(0, 8)}...` : detail })
  }
}

/** Where a node shows the summary. */
type Place = (page: Page, summary: string) => void
export const asHintOf =
  (key: 'stafftype' | 'flowno'): Place =>
  ({ hint }, summary) =>
    hint({ [key]: `${summary}\n${explanation}` })
export const asFields =
  (below: string): Place =>
  ({ fill, show }, summary) => {
    fill({ platform_div: asMarkup(summary), platform_div2: below })
    show(['platform_div', 'platform_div2'])
  }

/** What is paid out. The settling node counts two more costs and two more reductions, and records the transport reduction. */
export const showPlatformAmount = (place: Place, settling?: 'settling') => async (page: Page) => {
  const { formData, rows, find } = page
  const asked = find.applicantProfile(formData.applier)
  const profiles = await (settling ? neededOnceReturned(page, asked) : ifAnswered(asked))
  // Taken for an applicant without an allowance, he would lose all his transport costs.
  if (!profiles) return

  const days = rows('uf_feereimb2')
  const columns = settling ? ([...costColumns, 'fpzsf', 'markcard'] as const) : costColumns
  const byFinance = sum(days, 'overamount')
  const transport = transportReduction(days, profiles[0])
  const total = minus(plus(...columns.map(column => sum(days, column))), byFinance)
  const reductions = plus(byFinance, transport, ...(settling ? [formData.clfhjje, formData.zsfsehj] : []))
  const advanced = formData.platformamount
  const paid = minus(total, plus(advanced, reductions))

  if (settling) formData.pthjamount = transport
  place(page, `1.报销金额合计：${fixed(total, 2)}, 其中商旅平台垫付：${advanced}, 核减合计：${reductions},实际支付金额：${fixed(paid, 2)}`)
}
