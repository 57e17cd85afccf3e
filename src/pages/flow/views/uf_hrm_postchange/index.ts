import { type Layout, type Rule, showBy, showWhen } from '@/flow'
import { officeStaff } from '../shared/staffing'
import { checkDepartment, copyAttributes, showPlace, warnOfProjects, watchNewplace, watchNewpost } from './application'
import { consent, type Keys, type Page, postChange } from './fields'
import type * as lookups from './lookups.server'
import {
  head,
  higher,
  hlead,
  human,
  indept,
  inlead,
  isFirstOfMonth,
  onTheFirst,
  outdept,
  outlead,
  ownPair,
  pair,
  type Party,
} from './opinions'
import { watchHeadidea, watchHigheridea, watchIndeptidea, watchOutdeptidea, watchOutleadidea } from './opinions'

const salesHandover = ['qdzmxkhs', 'mxkhssfjj', 'qkkhsfjj', 'xmzmxzc', 'mxxmsfjj', 'zczmxzcs', 'zczmxzcsfjj'] as const
const officeHandover = ['rwlcsfjj', 'gzgwsfjj', 'hqmxzcs', 'hqmxzc'] as const
const skills = ['jnsfbg', 'jnzt', 'jnd', 'tbysd'] as const
const pay = ['hleadrank', 'hleadsalary'] as const
const reviewer = ['curauditor', 'higherlevel2'] as const
const standing = ['seclevel', 'stafftype', 'matrixer', 'oldregion', 'jzgl', 'region', 'higherlevel'] as const
const routing = ['ispresident', 'isacrossc'] as const

/* What stays hidden at a stage: mostly the parties that come later. */
const leadersWords: Keys = ['outleadidea', 'outleadreason', ...inlead, 'hleadidea', 'hleadend', 'hleadreason']
const leaders: Keys = [...outlead, ...inlead, ...hlead, ...routing]
const afterIndept: Keys = [...leaders, 'isneed', ...human]
const afterOutdept: Keys = [...afterIndept, ...indept]
const afterHigher: Keys = [...outdept, ...leadersWords, ...indept, 'isneed', ...human, 'hleaddate', ...pay, 'ispresident']
const fromApplicant: Keys = [...higher, ...afterHigher, ...standing]
/** What goes with an opinion, and appears once that is chosen. */
const details = (party: Keys) => party.slice(1)

const heardOut = [pair(higher), pair(outdept)]
const heardIn = [...heardOut, pair(indept)]
/** The same, but the end of the trial shows whatever the receiving department thinks. */
const withTrialEnd = [...heardOut, showWhen('indeptidea', consent, 'indeptdate', 'indeptreason')]
const outleadDate = showWhen('outleadidea', consent, 'outleaddate')
const agreedDates = [...withTrialEnd, outleadDate, showWhen('hleadidea', consent, 'hleaddate')]
const customerChange = showBy('khzsjbg', { '8a8acee278d35eea0178d9761e916960': 'khxxbg', '8a8acee278d35eea0178d9761e916961': 'khgybg' })
const handover = showWhen('rysxa', officeStaff, officeHandover, salesHandover)

/** Hides these fields, or shows them. */
const showAndHideSfa =
  (keys: Keys, hidden: boolean) =>
  ({ show }: Page) =>
    show(keys, !hidden)

/** What is hidden is so from the start, and again after the rules that show. */
const node = (steps: Rule<Page>[], hide: Keys): Layout<typeof postChange.fields, typeof lookups> => ({
  hide,
  doAfterGetData: [...steps, showAndHideSfa(hide, true)],
})
/** Where a party gives its opinion. What goes with one that is stored shows at once: it may be of the round before, and be refused. */
const deciding = (party: Party, steps: Rule<Page>[], hide: Keys): ReturnType<typeof node> => ({
  hide,
  edit: party,
  doAfterGetData: [...steps, showAndHideSfa(hide, true), ownPair(party)],
})
/** The employee himself may stand at a node of which we know nothing. */
const withoutOpinions = node([handover], [...fromApplicant, 'outleaddate', 'isacrossc'])

const firstOnly = '对不起,建议转出日期只能选择1号,请修改后再提交,谢谢'
const firstOnlyUrged = '对不起,建议转出日期只能选择1号,请修改后再提交,谢谢!'

/** Moves an employee to another post, with the opinions of those whom he leaves and joins. */
export default postChange.workflow('8a8ad0a039765e1401399530853238dc', '转岗申请流程', {
  '*': {
    hide: [...salesHandover, ...officeHandover, ...skills, ...pay, ...reviewer, 'headidea', 'projectname', 'khxxbg', 'khgybg'],
    doAfterGetData: showPlace,
  },

  // The application.
  '8a8acee280885fc801808fca5dc51357': {
    ...node([copyAttributes], fromApplicant),
    edit: ['newpost', 'newdept', 'newregion', 'newplace', 'province', 'city', 'glaqjyk'],
    watchers: { newpost: watchNewpost, newplace: watchNewplace },
    submitBefore: checkDepartment,
  },
  '8a8acee280885fc801808fe691bd17f4': node([copyAttributes, handover], fromApplicant),
  '8a8ad0205c15b6b8015c4399826a2a53': node([handover, warnOfProjects], [...details(higher), ...afterHigher]),

  // The superior.
  '8a8ad0de69fb3c63016a25a751fe700f': {
    ...deciding(higher, [handover], [...details(higher), ...afterHigher]),
    watchers: { higheridea: watchHigheridea },
    submitBefore: onTheFirst(higher, firstOnly),
  },
  '8a8acea8699925150169992fb6230191': {
    ...node([pair(higher), handover], afterHigher),
    edit: higher,
    watchers: { higheridea: watchHigheridea },
  },
  '8a8ad0a039956314013995b2ef4e011e': node([pair(higher), handover], [...outdept, ...afterOutdept]),

  // The department that he leaves.
  '8a8ad0205c15b6b8015c43b749a623c0': {
    ...deciding(outdept, [pair(higher), handover], [...details(outdept), ...afterOutdept]),
    watchers: { outdeptidea: watchOutdeptidea },
    submitBefore: onTheFirst(outdept, firstOnlyUrged),
  },
  // The leader of that side.
  '8a8ad0205c15b6b8015c43b7a7302dd4': {
    ...node([...heardOut, handover], afterOutdept),
    edit: outlead,
    watchers: { outleadidea: watchOutleadidea },
  },

  // The department that he joins.
  '8a8acee272a3736a0172a6496e9a2745': {
    ...deciding(indept, [...heardOut, handover], [...details(indept), ...afterIndept]),
    edit: [...indept, 'higherdate'],
    watchers: { indeptidea: watchIndeptidea },
    submitBefore: onTheFirst(higher, firstOnlyUrged),
  },
  // Without the watcher nobody could reach the date that this node checks.
  '8a8ad0205c15b6b8015c43b80e6b393a': {
    ...deciding(indept, [...heardOut, handover], [...details(indept), ...afterIndept]),
    watchers: { indeptidea: watchIndeptidea },
    submitBefore: onTheFirst(indept, firstOnly),
  },
  '8a8ad0205c15b6b8015c43b851f041a0': node([...heardIn, handover], afterIndept),
  '8a8ad0205c15b6b8015c43b87cd646c8': node([...heardIn, handover], [...leaders, ...human]),

  // Human resources.
  '8a8ad0205c15b6b8015c43b8f07f54be': {
    ...node([...heardIn, handover], [...leadersWords, 'outleaddate']),
    edit: human,
    submitBefore: ({ formData, refuseIf }) =>
      refuseIf(!isFirstOfMonth(formData.humandate), '对不起,建议转岗日期只能选择1号,请修改后再提交,谢谢!'),
  },
  '8a8ad0205cf21814015cf2b400555b2f': node([...withTrialEnd, handover], leadersWords),
  '8a8ad0de66b3f20a0166f7f224373b2a': node(
    [showWhen('higheridea', opinion => !opinion, 'higherdate', 'higherreason'), pair(outdept), pair(indept), handover],
    leaders,
  ),

  // The head leader.
  '8a8ad0205c15b6b8015c43b9264e5b3a': {
    ...deciding(
      head,
      [...withTrialEnd, outleadDate, showAndHideSfa(['headidea', ...pay], false), handover],
      [...leadersWords, 'hleaddate', ...routing],
    ),
    watchers: { headidea: watchHeadidea },
  },
  '8a8ad0205c15b6b8015c43b9502b604a': node([...agreedDates, handover], [...leadersWords, ...routing]),
  '8a8ad0205c15b6b8015c43b9ab746aa1': node(
    [...agreedDates, showWhen('jnsfbg', '8a8acee27d74c44c017db1c570b213e3', skills), handover],
    [...leadersWords, ...routing],
  ),
  '8a8acee278d35eea0178d9acbc807664': node([customerChange, handover], [...leadersWords, 'hleaddate', ...routing]),
  '8a8acee278da037d0178da2e6bc30eff': node([customerChange, handover], leaders),

  '8a8acee278d35eea0178d96c5ef86653': withoutOpinions,
  '8a8acee280885fc801808fbbeead1116': withoutOpinions,
  '8a8acee280885fc801808fcdffb313bc': withoutOpinions,
  '8a8acee280885fc801808fdd81a415a6': withoutOpinions,
  '8a8ad0a039765e140139953c543539e1': withoutOpinions,
})
