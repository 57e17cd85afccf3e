import { expect, it } from 'vitest'
import { openLayout } from '@/flow/testing'
import form, { answeredDirectly } from '.'

const routing = '8a8ad094430d5161014328986ecf2591'

it.each([
  [{}, [expect.stringContaining('是否选择归口')]],
  [{ isneedchk: answeredDirectly }, ['请输入反馈结果']],
  [{ isneedchk: answeredDirectly, deptopinion: '已采纳' }, []],
  [{ isneedchk: 'routed', deptopinion: '已采纳' }, ['请选择归口负责人']],
  [{ isneedchk: 'routed', staffno: 'li' }, []],
])('wants either an answer or somebody to give it: %o', async (values, refusals) => {
  const { edit, submit, said } = await openLayout(form, routing)
  await edit(values)
  expect([await submit(), said]).toEqual([!refusals.length, refusals])
})

it('names the departments of the responsible people', async () => {
  const unitOf = (people: string) => people.split(',').map(id => ({ id: `of-${id}`, objname: `${id}部` }))
  const { formData, edit } = await openLayout(form, routing, { main: { staffno: 'a,b' }, lookups: { unitOf } })
  expect(formData).toMatchObject({ staffdept: 'of-a,of-b', staffdept_name: 'a部,b部' })
  await edit({ staffno: 'c' })
  expect(formData).toMatchObject({ staffdept: 'of-c', staffdept_name: 'c部' })
})
