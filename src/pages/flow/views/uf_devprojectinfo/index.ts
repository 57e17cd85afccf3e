import { assumed, defineForm, field, keysOf, type PageOf, showBy } from '@/flow'
import { areaEngineers, areaflag, areaProject, companyEngineers, companyProject, engineers } from '../shared/research'

// The form is known by its columns only, which are those of this table; the workflow's name stands in for its id.
const project = defineForm('uf_devprojectinfo', {
  ...assumed({ projectname: field.text('项目名称') }),
  projectno: field.text('项目编号'),
  areaflag,
  ...engineers,
  ...assumed({
    enareaid: field.text('区域工程师编号'),
    enheadid: field.text('总部工程师编号'),
    endeptid: field.text('区域技术负责人编号'),
    confirm1: field.text('确认意见（一）'),
    confirm2: field.text('确认意见（二）'),
    confirm3: field.text('确认意见（三）'),
    confirm4: field.text('确认意见（四）'),
  }),
}).outline()

const numbers = ['enareaid', 'enheadid', 'endeptid'] as const

/** Shows the engineers of an area or those of the company; without a flag, nobody. */
const hideEngineer = showBy('areaflag', { [areaProject]: areaEngineers, [companyProject]: companyEngineers })
const watchAreaflag = showBy('areaflag', { [areaProject]: [...areaEngineers, ...numbers], [companyProject]: companyEngineers })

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

function askConfirmations({ userInfo, show, require }: PageOf<typeof project>) {
  for (const [key, people] of confirmers) {
    if (![confirmsAll, ...people].includes(userInfo.id)) continue
    show(key)
    require(key)
  }
}

const confirmations = confirmers.map(([key]) => key)
const reading = { hide: numbers, doAfterGetData: hideEngineer }

/** Names and confirms the engineers of a development project. */
export default project.workflow('engineer-assignment', '研发项目工程师指派', {
  '*': { hide: confirmations },
  any: reading,
  'area-flag': { task: '选择是否区域，指派各级工程师', edit: ['areaflag', ...keysOf(engineers)], watchers: { areaflag: watchAreaflag } },
  'engineer-assignment': { task: '查看工程师指派', hide: numbers, watchers: { areaflag: hideEngineer } },
  'engineer-review': { ...reading, task: '审核工程师指派' },
  'engineer-approval': { ...reading, task: '批准工程师指派' },
  'engineer-confirmation': {
    task: '工程师填写确认意见',
    ...reading,
    edit: confirmations,
    doAfterGetData: [hideEngineer, askConfirmations],
  },
})
