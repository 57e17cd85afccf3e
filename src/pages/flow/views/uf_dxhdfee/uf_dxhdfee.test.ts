import { expect, it } from 'vitest'
import { openLayout } from '@/flow/testing'
import form, { notListed } from '.'

const main = { custno: 'KH1', custtype: 'stored', flname: 'subject', flname_name: '旧名', amount: '9' }

it.each([
  ['listed', () => [{ custtype: 'gold' }], 'gold'],
  ['listed without a type', () => [{ custtype: null }], '0'],
  ['not listed', () => [], notListed],
  ['not told', () => Promise.reject(new Error('refused')), 'stored'],
])('takes the type of a customer who is %s', async (_, vipType, custtype) => {
  const { formData, submit, saved } = await openLayout(form, 'approval', { main, lookups: { vipType } })
  expect([formData.custtype, formData.flname_name, await submit(), saved.length]).toEqual([
    custtype,
    '旧名',
    true,
    Number(custtype !== 'stored'),
  ])
})

it('leaves the type of another customer open when the list refuses, and holds nothing up', async () => {
  const { formData, edit, submit, said } = await openLayout(form, 'application', {
    main,
    lookups: { vipType: () => Promise.reject(new Error('refused')) },
  })
  await edit({ custno: 'KH2' })
  expect([formData.custtype, await submit(), said]).toEqual(['', true, []])
})

it('names the rebate subject', async () => {
  const { formData } = await openLayout(form, 'approval', {
    main,
    lookups: { rebateSubject: (id: string) => [{ flname_name: `${id}返利` }] },
  })
  expect(formData.flname_name).toBe('subject返利')
})
