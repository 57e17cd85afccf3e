import { expect, it } from 'vitest'
import { openLayout } from '@/flow/testing'
import form from '.'
import { labelNotFeasible, notFeasible } from '../shared/packagingReview'

const quality = '8a8acee281d63fa10181d78e8b433f52'

it.each([
  [quality, { netcontent: labelNotFeasible }, ['不可行,请退回发起人!']],
  [quality, { shelflife: `other,${notFeasible}`, prnam: notFeasible, storey: labelNotFeasible }, ['不可行,请退回发起人!']],
  [quality, { netcontent: notFeasible, shelflife: labelNotFeasible }, []],
  ['8a8acee27f53b720017f6334c4f73052', { safepoint: labelNotFeasible }, ['不可行,请退回发起人!']],
  ['8a8ad0944b573a24014be38c97963174', { prodate: notFeasible }, ['不可行,请退回发起人!']],
  ['8a8ad0944b573a24014be38bbeda3114', { legalrisk: notFeasible }, ['不可行,请退回发起!']],
  ['8a8ad0944de79247014dea8ce4780fbd', { yfbyj: notFeasible }, ['不可行，请退回发起人']],
])('refuses each open verdict by its own option, and none of another node: %s %j', async (layout, verdicts, refusals) => {
  const { shown, edit, submit, said } = await openLayout(form, layout, { main: { productname: '底漆', centerpo: notFeasible } })
  expect(shown()).toEqual(expect.arrayContaining(Object.keys(verdicts).map(key => `${key}?`)))
  await edit(verdicts)
  expect([await submit(), said]).toEqual([!refusals.length, refusals])
})
