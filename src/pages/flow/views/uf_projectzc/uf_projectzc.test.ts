import { expect, it } from 'vitest'
import { openLayout, silence, valuesOf } from '@/flow/testing'
import form from '.'

const refused = () => Promise.reject(new Error('refused'))
const stored = { relateprocess: 'flats', projectno: 'XM1', supplydate: '2024-05-01' }
const open = (main: object, projectDates: (project: string) => unknown) =>
  openLayout(form, '8a8ad0945548e36a0155ddc1818f2d8e', { main: { ...stored, ...main }, lookups: { projectDates } })

it.each([
  ['a date has moved', {}, () => [{ projectno: 'XM1', supplydate: '2024-06-01' }], [{ id: 'main', supplydate: '2024-06-01' }]],
  ['the server refuses to tell', {}, refused, []],
  ['no answer comes', {}, () => Promise.reject(silence), []],
  ['no project is linked', { relateprocess: '' }, () => [], []],
])('saves what the register says when %s', async (_, main, projectDates, changes) => {
  const { submit, saved } = await open(main, projectDates)
  expect([await submit(), saved.flat().map(valuesOf)]).toEqual([true, changes])
})

it('saves nothing of the former project under one that the server refuses to tell', async () => {
  const { edit, submit, saved } = await open({}, refused)
  await edit({ relateprocess: 'hospital' })
  await submit()
  expect(saved.flat().map(valuesOf)).toEqual([{ id: 'main', relateprocess: 'hospital', projectno: '', supplydate: '' }])
})

it('follows the link to another project, and to none', async () => {
  const { edit, formData } = await open({}, project => (project ? [{ projectno: project }] : []))
  await edit({ relateprocess: 'hospital' })
  expect(formData.projectno).toBe('hospital')
  await edit({ relateprocess: '' })
  expect([formData.projectno, formData.supplydate]).toEqual(['', ''])
})
