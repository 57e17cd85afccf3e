import { beside, field, holds, keysOf, type PageOf, refuseAnswers, requireWhen, showBy } from '@/flow'
import { departments, isVerdict, labelNotFeasible, needsRemark, refusing } from '../shared/packagingReview'
import { fields, origins, points, review } from './fields'

type Page = PageOf<typeof review>
type Key = keyof typeof fields

const groupOf = (department: keyof typeof points) => Object.keys(points[department]) as Key[]
const allGroups = keysOf(points).flatMap(groupOf)

function showChosenGroups({ formData: { hqbmxz }, show }: Page) {
  for (const department of keysOf(points)) {
    const excluded = department === 'technical' && holds(hqbmxz, departments.secondTechnical)
    if (holds(hqbmxz, departments[department]) && !excluded) show(groupOf(department))
  }
}

/** The quality points about the container itself, which the safety mark's reviewer never sees. */
const container: Key[] = ['packespeciall', 'bzggqt', 'packmaterial', 'bzczqtt', 'storey', 'cgqt', 'netcontent', 'jhlqt']

/** That reviewer sees every group until departments are chosen. */
function switchGroups({ formData: { hqbmxz }, show }: Page) {
  for (const department of ['trade', 'securities', 'legal', 'quality'] as const)
    show(
      groupOf(department).filter(key => !container.includes(key)),
      !hqbmxz || holds(hqbmxz, departments[department]),
    )
  const bothTechnical = holds(hqbmxz, departments.technical) && holds(hqbmxz, departments.secondTechnical)
  show([...groupOf('research'), ...groupOf('technical')], !bothTechnical)
}

const reading = { hide: allGroups, doAfterGetData: showChosenGroups }
/** A node that gives these verdicts, with their remarks. They show whoever was chosen. */
function judging(own: Key[]) {
  const verdicts = refusing(own.filter(key => isVerdict(fields[key])))
  return {
    hide: allGroups.filter(key => !own.includes(key)),
    edit: own,
    doAfterGetData: showChosenGroups,
    submitBefore: refuseAnswers(verdicts, '不可行，请退回发起人！', 'alert'),
  }
}

/** These three ask for the remark that goes with a verdict. */
const watchlegalrisk = requireWhen('legalrisk', needsRemark, 'flfxqt')
const watchecontrol = requireWhen('econtrol', needsRemark, 'zywqt')
const watchzqbsh = requireWhen('zqbsh', needsRemark, 'qtzqb')

/** The chosen departments review the design of a package. */
export default review.workflow('8a8ad0944c016be2014c0d26b7f50871', '包装设计评审', {
  '*': {
    hide: ['flonum', 'flonumbro'],
    doAfterGetData: showBy('lclx', { [origins.numbered]: 'flonum', [origins.chosen]: 'flonumbro' }, 'keep'),
  },
  '8a8ad0944ca72d40014cb1e679b96c39': { ...judging(groupOf('trade')), watchers: { econtrol: watchecontrol } },
  '8a8ad0944cca5e8c014cd00529646a2f': { ...judging(groupOf('securities')), watchers: { zqbsh: watchzqbsh } },
  '8a8ad0944ca72d40014cb1e7c93b6c87': { ...judging(groupOf('legal')), watchers: { legalrisk: watchlegalrisk } },
  '8a8ad0944ca72d40014cb1eca5016cd5': judging(groupOf('technical')),
  '8a8ad0944ca72d40014cb1f1051f6d23': judging(groupOf('quality')),
  '8a8acee27393b36401739467bab426af': { ...judging([...groupOf('quality'), ...groupOf('technical')]), hide: allGroups },
  '8a8ad0944ca72d40014cb1f42f2e6d72': judging(['cpqhb']),
  '8a8ad0944ca72d40014cb1f4a4eb6dc0': judging(['zxzj']),
  '8a8acee27f53b720017f6392924736df': {
    fields: { securityidentity: field.checks('安全标识意见', beside(labelNotFeasible)) },
    hide: container,
    edit: ['securityidentity', 'aqbzqt'],
    doAfterGetData: switchGroups,
    submitBefore: refuseAnswers({ securityidentity: labelNotFeasible }, '不可行,退回发起人!'),
  },
  '8a8ad0944c016be2014c2679a9985582': reading,
  '8a8ad0944ca72d40014cb1e584e96bea': reading,
  '8a8ad02050b83d740150d10f7d6e263a': reading,
  '8a8ad0944c016be2014c2667d3fb5526': reading,
  '8a8ad0944ca72d40014cb1e4bf186b9b': reading,
  '8a8ad0944ca72d40014cb1f5a5636e0e': reading,
  '8a8ad0944df9c57f014dff1a2c97774f': reading,
})
