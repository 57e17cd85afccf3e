import { assumed, beside, currentReviewer, defineForm, field, fillAnew, type PageOf, requireWhen, showWhen } from '@/flow'
import { budgeted, centresWithLeader, leaderList, levels } from './ids'
import type * as lookups from './lookups.server'

const plan = defineForm('uf_fabplc', {
  reqdept: field.department('申请部门'),
  sszx: field.record('所属中心'),
  fangandengji: field.select('方案等级', beside(levels.byCentre)),
  fabplb: field.select('方案报批类别'),
  bpfax: field.select('报批方案类型', beside(budgeted[0])),
  ysje: field.money('预算金额'),
  ...assumed({ hqr: field.people('会签人') }),
  jcleader: field.record('决策委员会领导', leaderList),
  curauditor: field.person('当前审核人'),
  higherlevel: field.integer('上级安全级别'),
})
  .outline({ famc: field.text('方案名称'), fanr: field.longText('方案内容') })
  .asks<typeof lookups>()
type Page = PageOf<typeof plan>
type LeaderOf = (page: Page, unit: string) => Promise<{ jcleader: string; jcleader_name: string }[]>

/** Finds who decides on the plan: the leader of its centre or department, or else one of a unit above. Without any, the approver names him. */
const findLeader = (leaderOf: LeaderOf, leaderAbove: LeaderOf) => async (page: Page) => {
  const { formData, opening, returned, edit, require } = page
  const isStored = opening && !returned
  if (isStored && formData.jcleader) return
  const { fangandengji, sszx, reqdept } = formData
  const needsLeader = fangandengji !== levels.withoutLeader
  const byCentre = fangandengji === levels.byCentre && centresWithLeader.includes(sszx)
  async function search() {
    if (!needsLeader) return []
    const own = await leaderOf(page, byCentre ? sszx : reqdept)
    return own.length || byCentre ? own : leaderAbove(page, reqdept)
  }
  await fillAnew(page, 'jcleader', search(), formData)
  if (isStored) return
  const isMissing = needsLeader && !formData.jcleader
  edit('jcleader', isMissing)
  require('jcleader', isMissing)
}
/** Finds the leader by the plan's level. */
const watchFangandengji = findLeader(
  ({ find }, unit) => find.leader(unit),
  ({ find }, unit) => find.leaderOfParent(unit),
)
/** The same, but the leader of the unit itself must be the one for the plan's category. */
const djcg = findLeader(
  ({ find, formData }, unit) => find.leaderForCategory(unit, formData.fabplb),
  ({ find }, unit) => find.leaderOfAnyParent(unit),
)

const showBudget = showWhen('bpfax', budgeted, 'ysje')
/** A plan of a kind that has a budget must name it. */
const watchBpfax = [showBudget, requireWhen('bpfax', budgeted, 'ysje')]
const auditor = currentReviewer('curauditor', 'higherlevel', 'higherLevelM')
/** What he is asked to confirm, he can put right. */
const toConfirm = ['fangandengji', 'hqr', 'fanr'] as const
const askToConfirm = ({ toast }: Page) => toast('请确认方案等级、会签人和内容是否正确,如果有误请修改或退回.')

/** Submits a plan to the leader who decides on plans of its level. */
export default plan.workflow('8a8ad0205d9d515d015dac01fb3d3a3c', '方案报批', {
  '*': { hide: ['higherlevel'], doAfterGetData: showBudget },
  '8a8acee282c415ac0182c4db4da41d46': {
    edit: ['fangandengji', 'bpfax', 'ysje'],
    doAfterGetData: auditor,
    watchers: { bpfax: watchBpfax, fangandengji: watchFangandengji },
  },
  '8a8acee2828c420201828faed56d0e8b': {
    edit: [...toConfirm, 'fabplb'],
    doAfterGetData: [auditor, askToConfirm],
    watchers: { fangandengji: djcg, fabplb: djcg },
  },
  '8a8acee280274bb80180f43280891490': {
    edit: toConfirm,
    doAfterGetData: [auditor, askToConfirm],
    watchers: { fangandengji: watchFangandengji },
  },
  '8a8acee27f53b720017f6385aadc3559': { doAfterGetData: auditor },
  '8a8acee27d2297d3017d229c021e00dd': {},
  '8a8ad0205d9d515d015dab11c13475ce': {},
  '8a8ad0205d9d515d015dab14b37978bf': {},
})
