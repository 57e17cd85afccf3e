import { expect, it } from 'vitest'
import { openLayout } from '@/flow/testing'
import form from '.'

it('adds up the plan by month', async () => {
  const uf_contract_quantize = [
    { id: 'a', march: '10', amount: '0.1' },
    { id: 'b', march: '5.5', amount: '0.2' },
  ]
  const { formData, edit } = await openLayout(form, 'volume-plan', { tables: { uf_contract_quantize } })
  expect(formData).toMatchObject({ total1: '0', total3: '15.5', total13: '0.3' })
  await edit({ march: '', december: '7' }, formData.uf_contract_quantize[0])
  expect(formData).toMatchObject({ total3: '5.5', total12: '7' })
})

it('offers the children of a category at both lower levels, and keeps what was chosen there', async () => {
  const children = [{ id: 'latex', objname: '乳胶漆' }]
  const { page, formData, edit } = await openLayout(form, 'volume-plan', {
    main: { bomsmall: 'stone' },
    endpoints: { getUnderSelectCodeInfoByPidList: () => ({ inside: children }) },
  })
  await edit({ bombig: 'inside' })
  expect([page.sheet.item('bommiddle').list, page.sheet.item('bomsmall').list, formData.bomsmall]).toEqual([children, children, 'stone'])
})

it('is submitted although the lower categories do not come', async () => {
  const { submit } = await openLayout(form, 'volume-plan', {
    main: { bombig: 'inside' },
    endpoints: { getUnderSelectCodeInfoByPidList: () => Promise.reject(new Error('refused')) },
  })
  expect(await submit()).toBe(true)
})
