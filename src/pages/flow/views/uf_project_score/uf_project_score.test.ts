import { expect, it } from 'vitest'
import { openLayout, silence, valuesOf } from '@/flow/testing'
import form, { unratedGrade } from '.'

it.each([
  ['an account', () => [{ cuspf: 'new', cuspf_name: '安居装饰' }], ['new']],
  ['none', () => [], ['']],
  ['a refusal', () => Promise.reject(new Error('refused')), []],
  ['no reply', () => Promise.reject(silence), []],
])("names the customer's account as the rater: %s", async (_, customerAccount, written) => {
  const { submit, saved } = await openLayout(form, 'customer-rating', {
    main: { project: 'p', cuspf: 'old', khgtnl: '优秀' },
    lookups: { customerAccount },
  })
  expect([await submit(), saved.flat().map(changes => valuesOf(changes).cuspf)]).toEqual([true, written])
})

it('asks no abilities for one grade of project', async () => {
  const shownFor = async (xmdj: string) => (await openLayout(form, 'any', { main: { project: 'p', xmdj, khgtnl: '优秀' } })).shown()
  expect([await shownFor(unratedGrade), await shownFor('key')]).toEqual([
    ['project', 'xmdj'],
    ['project', 'xmdj', 'khgtnl'],
  ])
})
