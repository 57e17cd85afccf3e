import { expect, it } from 'vitest'
import { openLayout, silence } from '@/flow/testing'
import form from '.'

const informed = '8a8ad0a038fb30300138ffe44c060029'
const tables = {
  uf_phstest_sub: [
    { id: '1', materialnm: '乳液', supplier: '华建' },
    { id: '2', materialnm: '钛白粉', supplier: '攀岭' },
  ],
}
const names = ['乳液', '华建', '钛白粉', '攀岭']
const masks = ['乳液', '******', '钛白粉', '******']
const refused = () => Promise.reject(new Error('refused'))

it.each([
  ['the applicant', 'me', () => 'other', names],
  ['a member of the department', 'buyer', () => informed, names],
  ['anybody else', 'buyer', () => 'other', masks],
  ['the applicant, department unknown', 'me', refused, names],
  ['anybody else, department unknown', 'buyer', refused, masks],
  ['anybody else, no answer', 'buyer', () => Promise.reject(silence), masks],
])('tells who sent the samples only to those who may know, and saves no mask: %s', async (_, applier, departmentId, seen) => {
  const { formData, shown, submit, saved } = await openLayout(form, 'any', {
    main: { applier },
    tables,
    lookups: { departmentId },
  })
  expect(formData.uf_phstest_sub.flatMap((row: Record<string, string>) => shown('uf_phstest_sub').map(key => row[key]))).toEqual(seen)
  expect([await submit(), saved]).toEqual([true, []])
})

it('shows no name before any rule has run', () => {
  const columns = form.open('any')!.items.find(({ key }) => key === 'uf_phstest_sub')!.subItemsList!
  expect(columns.find(({ key }) => key === 'supplier')!.isHidden).toBe(true)
})
