import { assumed, currentReviewer, defineForm, field, fillFrom, onAnyFailure, type PageOf } from '@/flow'
import type * as lookups from './lookups.server'

const evaluation = defineForm('uf_humres_eva', {
  reqman: field.person('被评估人'),
  firstmonth: field.integer('试用第几个月'),
  summary: field.longText('工作总结'),
  uf_humres_evadetails: field.table('评估明细', assumed({ item: field.text('评估项目'), score: field.number('得分') })),
  uf_humres_pro: field.table('问题与建议', assumed({ problem: field.longText('问题描述') })),
  attachment: field.files('附件'),
  evasults: field.select('评估结果'),
  evasults1: field.select('试用期评估结果'),
  manageremark: field.longText('管理评价'),
  raterfile: field.files('评价附件'),
  threecompereva: field.longText('360综合评价'),
  threefile: field.files('360评估附件'),
  present: field.person('当前审批人'),
  prelevel: field.text('审批人上级'),
})
  .outline()
  .asks<typeof lookups>()
type Page = PageOf<typeof evaluation>

const managerLevel = 50

const ofManagers = ['manageremark', 'raterfile', 'threecompereva', 'threefile'] as const

/** Fits the form to the month, and then to the employee's level; an unknown level is neither below a manager's nor that of one. */
async function setVisible({ formData, find, show, label }: Page) {
  const first = Number(formData.firstmonth) === 1
  show(first ? 'uf_humres_evadetails' : ['uf_humres_pro', 'attachment', ...ofManagers], false)
  if (!first) label({ evasults: '2月评估结果' })

  const [employee] = await onAnyFailure(find.person(formData.reqman), [])
  const level = parseInt(employee?.seclevel ?? '', 10)
  if (first && level < managerLevel) label({ uf_humres_pro: '问题反馈' })
  if (!first && level >= managerLevel) {
    show(ofManagers)
    show('summary', false)
  }
}

/** Copies what human resources said of the employee's 360 assessment. */
const change = fillFrom(({ formData, find }: Page) => onAnyFailure(find.explanation(formData.reqman), undefined), 'threecompereva')
const reading = { doAfterGetData: setVisible }

/** Evaluates a new employee after his first and second month; he does not see the approval history. */
export default evaluation.workflow('8a8acea865f21a6f01660413078e005a', '试用期评估', {
  '*': {
    hide: ['present', 'prelevel'],
    doAfterGetData: ({ formData, userInfo, hideHistory }) => formData.reqman === userInfo.id && hideHistory(),
  },
  '8a8acee26cb54817016cd247165942fb': { doAfterGetData: [setVisible, change] },
  '8a8acee272364378017236590f5e0599': { doAfterGetData: [setVisible, currentReviewer('present', 'prelevel', 'higherLevelM2')] },
  '8a8acee2723643780172366038a5069f': reading,
  '8a8acee27236437801723660e6400704': reading,
  '8a8acee272364378017236612442072f': reading,
  '8a8acee2723643780172366163eb076f': reading,
  '8a8acee27236437801723662586b07d6': reading,
  '8a8acee2723643780172366f48f30c6d': reading,
  '8a8acee2734af28301734b13aa1d07e9': reading,
})
