import { currentReviewer, fillFrom, keysOf, nodeOpinions, num, onAnyFailure, showWhen } from '@/flow'
import { leavesAfterLastDay, officeStaff } from '../shared/staffing'
import { type Page, resignation } from './fields'

const isLeaver = ({ formData, userInfo }: Page) => formData.reqman === userInfo.id

/* Who may not see the approval history. These come first, before anything is waited for. */
const fromAll = (page: Page) => page.hideHistory()
const fromLeaver = (page: Page) => isLeaver(page) && page.hideHistory()
const fromOthers = (page: Page) => isLeaver(page) || page.hideHistory()

const showOwnField = (page: Page) => page.show('zcOption', isLeaver(page))

const salesHandover = ['wjjkhs', 'projectname', 'wjjzc'] as const
const officeHandover = ['rwlcsfjj', 'gznrsfjj', 'hqmxzc'] as const
const handover = showWhen('ygxz', officeStaff, officeHandover, salesHandover)

/** The node whose opinion each field shows. The readable keys stand in for ids that we don't know yet, and are not asked for. */
export const nodes = { superiorOpinion: 'resignation-superior', departmentOpinion: 'resignation-department' }
const opinionFields = keysOf(nodes)

function showGivenOpinions({ formData, show }: Page) {
  for (const key of opinionFields) show(key, !!formData[key])
}
/** Also for the leaver, who has these in place of the history. */
const opinions = [nodeOpinions(nodes, 'unquoted'), showGivenOpinions]

const transferFirst = '需跟进项目转移,待全部转移完成后,方可提交流程'
const projectsOf = async ({ formData, find }: Page) => (await onAnyFailure(find.openProjects(formData.reqman), []))[0]?.num

async function countProjects(page: Page) {
  const count = await projectsOf(page)
  if (count) page.formData.projectname = count
  if (!num(count)) return
  page.hideButton('submit')
  page.toast(transferFirst)
}

const countAssets = fillFrom(
  ({ formData, find }: Page) => (formData.ygxz === officeStaff ? onAnyFailure(find.assetCards(formData.reqman), undefined) : ''),
  'hqmxzc',
)
const findReferral = fillFrom(
  ({ formData, find }: Page) => onAnyFailure(find.referral(formData.reqmanno, formData.reqman), undefined),
  ['ntjr', 'tjfs'],
)

const dates = ['lastdate', 'ckleavedate'] as const
/** The leaver himself may stand at a node of which we know nothing. */
const reading = { doAfterGetData: [fromLeaver, handover] }

/** An employee leaves the company. */
export default resignation.workflow('8a8ad0a03999b14b01399a42040201f4', '员工离职流程', {
  '*': { hide: [...salesHandover, ...officeHandover, ...opinionFields, 'zcOption', 'curauditor', 'higherlevel2'] },
  '8a8ad09440626af601406af5cd2b16b5': reading,
  '8a8ad09440626af601406af7969116d4': reading,
  // Open projects must have been handed over.
  '8a8ad0f856de34d90156e9b1049a6985': {
    doAfterGetData: [handover, currentReviewer('curauditor', 'higherlevel2', 'higherLevelM2'), ...opinions, countProjects],
    submitBefore: async page => page.refuseIf(num(await projectsOf(page)) > 0, transferFirst),
  },
  // The dates are settled.
  '8a8ad09440626af601406afff8611711': {
    edit: dates,
    doAfterGetData: [handover, ...opinions],
    submitBefore: leavesAfterLastDay('离职日期不能小于或等于最后工作日期,只能大于最后工作日期,请修改后再提交'),
  },
  // The same, with who referred the leaver.
  '8a8ace58842da75a018430cb06cb007e': {
    edit: dates,
    doAfterGetData: [handover, ...opinions, findReferral],
    submitBefore: leavesAfterLastDay(),
  },
  '8a8ace58842da75a018430cbafa000ae': { doAfterGetData: handover },
  // His assets are counted.
  '8a8acee280df64860180e05b5d2a0f1f': { doAfterGetData: [showWhen('ygxz', officeStaff, officeHandover), countAssets] },
  '8a8ad09440626af601406aecd2d41678': { doAfterGetData: [fromLeaver, showOwnField, handover, ...opinions] },
  '8a8ad09446a2db9a0146b31785895e47': { doAfterGetData: [fromAll, showOwnField, handover, ...opinions] },
  '8a8ad09446f19a4c0146fb423d313d95': { doAfterGetData: [fromAll, handover, ...opinions] },
  '8a8ad09446f19a4c0146fb440e763dd3': { doAfterGetData: [fromOthers, handover, ...opinions] },
  '8a8acee27b520f1d017b521ce2720c47': reading,
  '8a8acee27bf76620017bf7ab51c617d9': reading,
  '8a8ad09440626af601406b01fe241730': reading,
  '8a8ad09440626af601406b02dbb2174f': reading,
  '8a8ad09440626af601406b03b99f176e': reading,
  '8a8ad09440626af601406b049b54178d': reading,
  '8a8ad09440626af601406b054c2617ac': reading,
  '8a8ad09454756711015479d39f870918': reading,
})
