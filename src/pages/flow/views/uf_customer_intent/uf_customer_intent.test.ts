import { expect, it } from 'vitest'
import { openLayout } from '@/flow/testing'
import form from '.'

it.each([
  ['8a8ad0944d944697014d94deca4b0690', '联系人：王强 联系电话：139'],
  ['8a8ad0944d944697014d94deca4b0692', ' 联系电话：139'],
  ['8a8ad0944d944697014d94deca4b0691', '客户名称：金陵'],
  ['other', '原文'],
])('shows option %s as "%s", and saves nothing of it', async (pcck, summary) => {
  const main = { pcck, pcck_name: '原文', connector: '王强', iphoneno: '139', customername: '金陵' }
  const { formData, submit, saved } = await openLayout(form, '8a8ace5884376bc901843ceb36df07cb', { main })
  expect([formData.pcck_name, await submit(), saved]).toEqual([summary, true, []])
})

it.each([
  [{ reqdept: '8a8ad0c371af7e7b0171be436d823d93' }, '8a8ad0a039765e1401397b6d55d809c0'],
  [{ reqdept: 'other', isnotdians: '8a8ad0955df90915015e09358d0b599a' }, '8a8ad0a039765e1401397b6d55d809c0'],
  [{ reqdept: 'other', customerattribute: 'chosen' }, '8a8ad0a039765e1401397b6d55d809bf'],
])('saves the attribute that follows from %j', async (main, customerattribute) => {
  const { submit, saved } = await openLayout(form, '8a8ace5884376bc901843ce79c0d0753', { main: { connector: '王强', ...main } })
  await submit()
  expect(saved[0]![0]!.columns).toContainEqual(expect.objectContaining({ customerattribute }))
})
