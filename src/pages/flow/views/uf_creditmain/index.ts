import { num, onRefusalOnly, sum } from '@/flow'
import { countTotalInterest, makeDetails, querycurrentinterest, setmxtime, subinterestOverAllInterest } from './details'
import { type Detail, type Page, relief } from './fields'

/** The rows that arrive were made at an earlier node; the check before submitting tells whether they still hold. */
function countStoredRows({ formData, rows }: Page) {
  formData.globalvar = rows('uf_creditdetail').length
}

async function checkCurrentInterestChange(page: Page) {
  const { formData, rows, returned, refuse, refuseIf, toast, confirm } = page
  const entries = await onRefusalOnly(querycurrentinterest(page), [])
  refuseIf(formData.globalvar !== entries.length, '授信利息已经变更,请重新点击明细按钮生成订单明细!')
  const isCurrent = ({ flowno, currentinterest }: Detail) =>
    entries.some(({ orderno, interest }) => orderno === flowno && num(interest) === num(currentinterest))
  const messages = rows('uf_creditdetail').flatMap((row, n) =>
    isCurrent(row) ? [] : `第${n + 1}笔订单的当前授信利息发生变化请重新点击明细按钮生产订单明细!`,
  )
  const last = messages.pop()
  for (const message of messages) toast(message)
  if (last) refuse(last)
  // The rows may still spread the relief that was applied for before the return.
  if (returned && num(sum(rows('uf_creditdetail'), 'changeinterest')) !== num(sum(entries, 'adjustinterest')))
    await confirm('订单明细的调整利息合计与应减免的利息不一致，可重新点击明细按钮生成订单明细。确定要提交吗？')
}

async function checkDealer(page: Page) {
  const { formData, find, refuseIf } = page
  if (!formData.distrcode || !formData.distrdept) return
  const running = await onRefusalOnly(find.runningPayments(formData.distrcode, formData.distrdept), [])
  refuseIf(running.length > 0, `${running.length}存在客户打款流程未结束，不能进行调账。`)
  formData.isvalid = (await subinterestOverAllInterest(page)) ? '' : '1'
  await checkCurrentInterestChange(page)
}

const checkParts = ({ rows, refuseIf }: Page) =>
  refuseIf(
    rows('uf_creditdetail').some(row => num(row.changeinterest) > parseFloat(row.currentinterest)),
    '调整利息必须小于等于当前利息',
  )

/** Relieves a dealer of credit interest, order by order. */
export default relief.workflow('8a8acea86711d84f01672765e04b28e5', '授信利息减免', {
  '*': {
    hide: ['isvalid'],
    edit: ['makeDetails', 'uf_creditdetail.changeinterest'],
    doAfterGetData: countStoredRows,
    buttonFn: { makeDetails },
    watchers: { 'uf_creditdetail.changeinterest': setmxtime },
    submitBefore: [checkDealer, checkParts],
  },
  '8a8acea86711d84f0167278fd92d2a3b': { doAfterGetData: countTotalInterest },
  'relief-review': { task: '审核利息减免' },
})
