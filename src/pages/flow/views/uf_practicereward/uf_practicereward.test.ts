import { expect, it } from 'vitest'
import { yesNoLists } from '@/flow'
import { openLayout, valuesOf } from '@/flow/testing'
import form from '.'

const { yes, no } = yesNoLists.staff

it.each([
  ['8a8acee272e64e500172f99330014d24', { isagree: yes }, { factoryauditor: 'me' }],
  ['8a8acee273040c270173087230046877', { isagree: no }, { depapprover: 'me', appresults: '不同意' }],
  ['8a8acee273040c270173087335be6886', { isagree: no }, { appresults: '不同意' }],
  ['8a8acee273500fe8017350a9835c31f3', {}, { appresults: '同意' }],
])('%s records who answered and the outcome', async (layout, entered, recorded) => {
  const { edit, submit, saved } = await openLayout(form, layout, { main: { rewardamount: 3000 } })
  await edit(entered)
  await submit()
  expect(saved.flat().map(valuesOf)).toEqual([{ id: 'main', ...entered, ...recorded }])
})
