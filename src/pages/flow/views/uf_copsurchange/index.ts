import { assumed, beside, defineForm, field, type Flags, holds, keysOf, type PageOf, refuseAnswers, showBy } from '@/flow'
import { copyTexts, qualityPoints, qualityVerdicts, technicalPoints } from '../shared/packagingCopy'
import { departments, notFeasible, point } from '../shared/packagingReview'
import { changedTexts } from './changes'

const change = defineForm('uf_copsurchange', {
  ...assumed({ productname: field.text('产品名称') }),
  sebzwa: field.checks('变更项目'),
  ...copyTexts,
  hqbm: field.checks('会签部门'),
  ...point('tracontrol', 'zyqt', '国贸部'),
  ...point('qtzqb', 'zqbsh', '证券部'),
  ...point('legalrisk', 'flqt', '法律风险'),
  ...point('yfbyj', 'qtyfb', '研发部'),
  ...technicalPoints,
  ...qualityPoints,
  cpqhpupose: field.select('产品企划部意见', beside(notFeasible)),
  chairman: field.select('董事长意见', beside(notFeasible)),
}).outline()
type Page = PageOf<typeof change>

function showChosenGroups({ formData: { hqbm }, show }: Page) {
  const chosen = (department: keyof typeof departments) => holds(hqbm, departments[department])
  show(['tracontrol', 'zyqt'], chosen('trade'))
  show(['qtzqb', 'zqbsh'], chosen('securities'))
  show(['legalrisk', 'flqt'], chosen('legal'))
  show(['yfbyj', 'qtyfb'], !hqbm || chosen('research'))
  show(keysOf(technicalPoints), chosen('technical') && chosen('secondTechnical'))
  show(keysOf(qualityPoints), chosen('quality'))
}

/** A node that gives these verdicts, each with the option that can't be submitted. They show whoever was chosen. */
const judging = <K extends string>(verdicts: Record<K, string>) => ({
  edit: keysOf(verdicts),
  doAfterGetData: ({ show }: Flags<K>) => show(keysOf(verdicts)),
  submitBefore: refuseAnswers(verdicts, '不可行，请退回发起人!'),
})

/** The chosen departments review a change to a product's technical data. */
export default change.workflow('8a8ad0944b573a24014be8bb87344957', '技术资料变更', {
  '*': { doAfterGetData: [showBy('sebzwa', changedTexts), showChosenGroups] },
  '8a8ad0944b573a24014be8aa142a442d': judging({ tracontrol: notFeasible }),
  '8a8ad0944cca5e8c014ccb6e82063cc8': judging({ qtzqb: notFeasible }),
  '8a8ad0944b573a24014be8aa27f04784': judging({ legalrisk: notFeasible }),
  '8a8ad0944de79247014deabe8e461a85': judging({ yfbyj: notFeasible }),
  '8a8ad0944b573a24014be8aa223446c6': judging(qualityVerdicts),
  '8a8ad0944b573a24014be8aa175644eb': judging({ cpqhpupose: notFeasible }),
  '8a8ad0944b573a24014be8aa192b454a': judging({ chairman: notFeasible }),
  '8a8ad0944b573a24014be8aa1534448c': {},
  '8a8ad0944b573a24014be8aa1b0045a9': {},
  '8a8ad0944b573a24014be8aa25024725': {},
  '8a8ad0944cca5e8c014cdfd224a642db': {},
})
