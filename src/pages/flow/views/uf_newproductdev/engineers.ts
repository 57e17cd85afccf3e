import { given, showBy } from '@/flow'
import { areaProject, companyProject } from '../shared/research'
import { areaEngineers, companyEngineers, type Page } from './fields'

const engineers = [...areaEngineers, ...companyEngineers]
const project = ['productname', 'projectname', 'projectno', 'areaflag'] as const

const hideEngineer = showBy('areaflag', { [areaProject]: areaEngineers, [companyProject]: companyEngineers })
const watchAreaflag = showBy('areaflag', {
  [areaProject]: [...areaEngineers, 'enareaid', 'enheadid', 'endeptid'],
  [companyProject]: companyEngineers,
})

const confirmsAll = '402881e70be6d209010be75668750014'
/** Who else must give each confirmation. */
const confirmers = [
  [
    'confirm1',
    [
      '8a8ad0de579db67b0157acbacecf7b31',
      '8a8ad0954cb08506014cc5424fc454cf',
      '8a8adb1d3929f74401392a0e9bbb12a0',
      '8a8adb1d3929f74401392a0e9bda12a8',
    ],
  ],
  ['confirm2', ['8a8ad0f85673a52c015673d8d5f921b6']],
  ['confirm3', ['8a8adb1d3929f74401392a0ea5c9147a']],
  ['confirm4', ['8a8ad0de601536aa01604df74c091b9e']],
] as const

function askConfirmations({ userInfo, show, require }: Page) {
  for (const [key, people] of confirmers) {
    if (![confirmsAll, ...people].includes(userInfo.id)) continue
    show(key)
    require(key)
  }
}

/** The project's record decides; without one, nobody is named. */
async function copyProjectPeople({ formData, find, fill, clear }: Page) {
  const [people] = await find.projectPeople(formData.projectname)
  if (people) fill(people)
  else clear(['areaflag', ...engineers])
}

function needApprover({ formData, refuseIf }: Page) {
  refuseIf(formData.areaflag !== areaProject && !formData.engineerdept1, '否区域项目时技术部门部门审批不能为空!')
}

const reading = { show: [...project, ...engineers], doAfterGetData: hideEngineer }

/** The nodes that name and confirm a project's engineers. We know neither their ids nor their workflows. */
export const engineerLayouts = {
  'area-flag': {
    show: [...project, 'engineerarea', 'enareaid', 'engineerhead', 'enheadid', 'engineerdept', 'endeptid', ...companyEngineers],
    edit: ['areaflag', ...engineers],
    watchers: { areaflag: watchAreaflag },
  },
  'engineer-assignment': { show: reading.show, watchers: { areaflag: hideEngineer } },
  'engineer-review': reading,
  'engineer-approval': reading,
  'engineer-confirmation': { ...reading, edit: confirmers.map(([key]) => key), doAfterGetData: [hideEngineer, askConfirmations] },
  'project-engineers': {
    show: reading.show,
    doAfterGetData: copyProjectPeople,
    submitBefore: [given('areaflag', '是否区域不能为空,请联系技术中心郑可欣维护!'), needApprover],
  },
} as const
