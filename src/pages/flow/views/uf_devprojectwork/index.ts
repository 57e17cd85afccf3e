import { defineForm, field, given, keysOf, type PageOf } from '@/flow'
import { areaflag, areaProject, engineers } from '../shared/research'
import type * as lookups from './lookups.server'

const work = defineForm('uf_devprojectwork', { projectname: field.record('项目名称'), areaflag, ...engineers })
  .outline()
  .asks<typeof lookups>()
type Page = PageOf<typeof work>

/** The project's record decides; without one, nobody is named. */
async function copyProjectPeople({ formData, find, fill, clear }: Page) {
  const [people] = await find.projectPeople(formData.projectname)
  clear(['areaflag', ...keysOf(engineers)])
  fill(people)
}

function needApprover({ formData, refuseIf }: Page) {
  refuseIf(formData.areaflag !== areaProject && !formData.engineerdept1, '否区域项目时技术部门部门审批不能为空!')
}

/** A matter of a development project, which goes to the engineers of that project. */
export default work.provisional().workflow('development-project', '研发项目审批', {
  'project-engineers': {
    task: '带出项目的工程师和技术部门审批人',
    doAfterGetData: copyProjectPeople,
    submitBefore: [given('areaflag', '是否区域不能为空,请联系技术中心郑可欣维护!'), needApprover],
  },
})
