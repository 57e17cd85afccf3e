import { expect, it } from 'vitest'
import { openLayout, valuesOf } from '@/flow/testing'
import { areaProject, companyProject } from '../shared/research'
import form from '.'

it.each([
  ['an area project', [{ areaflag: areaProject, engineerdept1: null }], [], [{ id: 'main', areaflag: areaProject, engineerdept1: '' }]],
  ['a new approver', [{ areaflag: companyProject, engineerdept1: 'new' }], [], [{ id: 'main', engineerdept1: 'new' }]],
  ['no approver', [{ areaflag: 'other', engineerdept1: null }], ['否区域项目时技术部门部门审批不能为空!'], []],
  ['no record', [], ['是否区域不能为空,请联系技术中心郑可欣维护!'], []],
])('takes the people from the project: %s', async (_, found, refusals, changes) => {
  const main = { projectname: 'project', areaflag: companyProject, engineerdept1: 'old' }
  const { submit, said, saved } = await openLayout(form, 'project-engineers', { main, lookups: { projectPeople: () => found } })
  expect([await submit(), said, saved.flat().map(valuesOf)]).toEqual([!refusals.length, refusals, changes])
})
