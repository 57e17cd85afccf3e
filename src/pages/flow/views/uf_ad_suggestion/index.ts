import { beside, defineForm, field, onAnyFailure, type PageOf, requireWhen } from '@/flow'

const adopted = '8a8ad09441c756ee0141edabe3186a1a'
const toBeEvaluated = '8a8ad09441c756ee0141edabe3186a1c'
const rewardedCategory = '8a8acee271725e5e01717cc1d96c7066'
const departmentNeeded = '8a8ad0944227ea0f01422c78107f1ee6'
const responsibleDepartment = '8a8ad0a0390e4304013925581f33087e'

const suggestion = defineForm('uf_ad_suggestion', {
  jylb: field.select('建议类别', beside(rewardedCategory)),
  gkbmyj: field.longText('归口部门意见', { saved: false }),
  isuse: field.select('董事长签批意见', beside(adopted)),
  isreward: field.select('是否奖励'),
  reward: field.money('奖励金额'),
  isneeddept: field.select('是否需要执行部门', beside(departmentNeeded)),
  zxbm: field.department('执行部门'),
  zxbmfzr: field.person('执行部门负责人'),
  wcqx: field.date('完成期限'),
}).outline({ jynr: field.longText('建议内容') })
type Page = PageOf<typeof suggestion>

/** Unlike `nodeOpinions`, a reply without a text leaves the field as it is. */
async function showOpinion({ formData, call, requestid }: Page) {
  const asked = call('getApproveLogByRequestIdAndNodeId', { nodeid: responsibleDepartment, requestid })
  const opinion = (await onAnyFailure(asked, undefined))?.data
  if (typeof opinion === 'string') formData.gkbmyj = opinion.replaceAll("'", '')
}

function warnIfToBeEvaluated({ formData, alert }: Page) {
  if (formData.isuse === toBeEvaluated) alert('该创智建议，陶董签批待评估，请确认归口部门是否已按签批意见执行!')
}

async function confirmIfToBeEvaluated({ formData, confirm }: Page) {
  if (formData.isuse === toBeEvaluated) await confirm('陶董签批意见为待评估，需按签批意见执行后再提交，请确认是否提交？')
}

/** Only an adopted suggestion is rewarded. */
function watchIsuse({ formData, edit, clear }: Page) {
  edit('reward', formData.isuse === adopted)
  if (formData.isuse !== adopted) clear('reward')
}

const rewarding = ['isreward', 'reward'] as const
function watchJylb({ formData, show, require, clear }: Page) {
  const rewarded = formData.jylb === rewardedCategory
  require('isreward', rewarded)
  if (rewarded) show(rewarding)
  else clear(rewarding)
}

const execution = [...rewarding, 'wcqx', 'zxbm'] as const
/** Where a department is to carry it out, it and its head must be named. */
const watchIsneeddept = requireWhen('isneeddept', departmentNeeded, ['zxbm', 'zxbmfzr'])

/** An employee's suggestion, which the chairman signs off and a department carries out. */
export default suggestion
  .workflow('8a8ad0a0390e43040139254589340839', '创智建议')
  .workflow('8a8ad0944d65f4e2014d661965830bf3', '员工创智建议')
  .layouts({
    '8a8ad0a0390e43040139255fb77908b9': {},
    '8a8ad0a0390e4304013927ed1cd30bcd': {},
    '8a8ad0a0390e4304013927fcca9e0c57': {},
    // The decision, on the opinion of the responsible department.
    '8a8ad0a0390e4304013927fd932e0c6b': { edit: ['isuse'], doAfterGetData: showOpinion, watchers: { isuse: watchIsuse } },
    '8a8ad0a0390e43040139280a37530d25': { submitBefore: confirmIfToBeEvaluated },
    // Names who carries the suggestion out.
    '8a8ad0944161912301416227417300ec': {
      edit: ['isneeddept', 'zxbm', 'zxbmfzr'],
      watchers: { isneeddept: watchIsneeddept },
    },
    '8a8ad094416191230141622eb5e60100': { doAfterGetData: showOpinion },
    // Classifies the suggestion, and rewards it.
    '8a8ad0f854e188c40154e5eea57a0324': {
      hide: rewarding,
      edit: ['jylb', ...rewarding],
      doAfterGetData: [warnIfToBeEvaluated, showOpinion],
      watchers: { jylb: watchJylb },
    },
    '8a8ad0c3677257fb0167880386d06237': {},
    '8a8ad0944d65f4e2014d660b1eca0af3': {},
    '8a8ad0944d65f4e2014d660c15ad0b21': {},
    '8a8ad0944d65f4e2014d660d16b20b42': {},
    '8a8ad0944d65f4e2014d660daecb0b82': {},
    '8a8ad0944d65f4e2014d660e0da50b9a': {},
    // The decision, with its reward and its deadline.
    '8a8ad0944d65f4e2014d660f2f320ba9': {
      edit: ['isuse', ...execution],
      watchers: { isuse: requireWhen('isuse', adopted, execution) },
    },
    '8a8ad0944d65f4e2014d6611a6e80bb8': {},
    '8a8ad0944d65f4e2014d661605800bd5': {},
    '8a8ad0944d65f4e2014d662d2cce0cf9': {},
  })
