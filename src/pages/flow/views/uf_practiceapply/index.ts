import { defineForm, field, holds, isNo, isYes, type Layout, onAnyFailure, type PageOf, requireWhen, showWhen } from '@/flow'
import { criteria, scoreNotes } from '../shared/improvement'
import { factories, type Factory, factoryList, groupOf, groups, prefixes } from './factories'

const application = defineForm('uf_practiceapply', {
  practicename: field.text('最佳实践名称'),
  bptype: field.select('最佳实践类型'),
  applynumber: field.text('申请单号'),
  proposer: field.person('申请人'),
  belongsfactory: field.department('所属职能/工厂'),
  department: field.department('所属部门'),
  applicationdate: field.date('申请日期'),
  bpevaluationdep: field.department('评估部门'),
  bpfinetype: field.select('细分类型'),
  updatetime: field.text('更新时间'),
  practicedescription: field.longText('实践描述'),
  beforesituation: field.longText('改善前情况'),
  aftersituation: field.longText('改善后情况'),
  estbenefits: field.longText('预计收益'),
  ...criteria,
  selfscores: field.text('自评总分'),
  note: field.longText('备注'),
  attachment: field.files('附件'),
  iftermination: field.yesNo('是否终止', 'staff'),
  applicabledep: field.checks('适用工厂/职能', factoryList),
  sigopinion: field.select('签批意见'),
  ...groups,
  uf_bpteammembers: field.table('团队成员', {
    serialnum: field.text('序号'),
    name: field.person('姓名'),
    worknum: field.text('工号'),
    station: field.post('岗位'),
  }),
})
type Page = PageOf<typeof application>
type Node = Layout<typeof application.fields>

/** Shows the answer of each chosen factory that the server still lists, under its name there. What shows stays. */
async function showChosenFactories({ formData, find, show, label }: Page) {
  for (const { id, objname } of await onAnyFailure(find.optionsOf(factoryList), [])) {
    const factory = prefixes.find(prefix => factories[prefix].option === id)
    if (!factory || !holds(formData.applicabledep, id)) continue
    show(groupOf(factory))
    label(Object.fromEntries(groupOf(factory).map(key => [key, objname + groups[key].label])))
  }
}

const watchApply =
  (factory: Factory) =>
  ({ formData, show, require }: Page) => {
    const [apply, reason, person, date] = groupOf(factory)
    // This one factory is asked nothing until it has answered.
    if (factory === 'pt' && !formData[apply]) return
    const declined = isNo(formData[apply])
    show(reason, declined)
    require(reason, declined)
    show(factory === 'hbyc' ? person : [person, date], !declined)
    require([person, date], !declined)
  }

const answers = prefixes.flatMap(groupOf)
const reading: Node = { hide: [...answers, ...scoreNotes] }

const answering = (factory: Factory): Node => ({
  hide: [...prefixes.filter(other => other !== factory).flatMap(groupOf), `${factory}reason`, 'sigopinion', ...scoreNotes],
  edit: groupOf(factory),
  watchers: { [`${factory}apply`]: watchApply(factory) },
})

const opinionIfTerminated = showWhen('iftermination', isYes, 'sigopinion')
const opinionOrFactories = showWhen('iftermination', isYes, 'sigopinion', 'applicabledep')
const factoriesUnlessTerminated = requireWhen('iftermination', isYes, [], 'applicabledep')
const deciding = (...watchIftermination: ((page: Page) => unknown)[]): Node => ({
  ...reading,
  edit: ['iftermination', 'sigopinion', 'applicabledep'],
  watchers: { iftermination: watchIftermination },
})

const showOutcome = (page: Page) =>
  isYes(page.formData.iftermination) ? page.show(['sigopinion', 'applicabledep'], false) : showChosenFactories(page)

/** A best practice is described and scored, and then offered to the factories, each of which answers for itself. */
export default application.workflow('8a8acee272de7e430172e0215c696224', '最佳实践申请', {
  '8a8acee272e51bca0172e5bc3eef3b7e': { hide: answers, doAfterGetData: showOutcome },
  '8a8acee272e64e500172e962260e1789': { hide: answers },
  '8a8acee272e64e500172ea15a9d81dff': reading,
  '8a8acee272e64e500172ea1964051e65': reading,
  '8a8acee272e64e500172ea1caa391e92': reading,
  '8a8acee272e64e500172ea216a791ecd': deciding(opinionIfTerminated, factoriesUnlessTerminated),
  '8a8acee272e64e500172ea2f090c201d': deciding(opinionOrFactories, factoriesUnlessTerminated),
  ...Object.fromEntries(prefixes.map(factory => [factories[factory].layout, answering(factory)])),
  '8a8acee272e64e500172ea39506220a4': deciding(opinionOrFactories, showChosenFactories),
  '8a8acee272e64e500172ea3db14520df': { ...deciding(opinionIfTerminated, showChosenFactories), edit: ['iftermination', 'sigopinion'] },
  '8a8acee2783f5323017843f0646d2bd7': { ...reading, doAfterGetData: showOutcome },
})
