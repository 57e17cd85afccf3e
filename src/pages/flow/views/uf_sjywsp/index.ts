import { assumed, defineForm, field, holds, isYes, onAnyFailure, type PageOf } from '@/flow'
import type * as lookups from './lookups.server'

const report = '8a8acee275b4eef60175b6609dc66640'
const withoutFindings = ['8a8acee275b4eef60175b6609dc6663d', '8a8acee275b4eef60175b6609dc6663e', '8a8acee275b4eef60175b6609dc66641']

const business = defineForm('uf_sjywsp', {
  lclx: field.select('流程类型'),
  ...assumed({ neirong: field.richText('内容及说明') }),
  hqr: field.people('会签人'),
  zqyjjssj: field.date('征求意见结束时间'),
  sfzhq: field.yesNo('是否再会签', 'staff'),
  zchqr: field.people('再次会签人'),
  gsqpyj: field.longText('公司签批意见', { saved: false }),
  bgqprq: field.date('报告签批日期', { saved: false }),
  chooseQuestion: field.records('审计发现问题', '', { saved: false }),
  choose: field.button('选择审计发现问题'),
  uf_sjywsp_mx: field.table('审计发现问题', {
    wtbh: field.text('问题编号'),
    title: field.text('问题标题'),
    wtlx: field.checks('问题类型'),
    sjjylx: field.checks('审计建议类型'),
    zgzrbm: field.records('整改责任部门', '8a8acee275b4eef60175b611c8d14d74'),
    sjjyms: field.longText('审计建议'),
  }),
})
  .outline()
  .asks<typeof lookups>()
type Page = PageOf<typeof business>

function showByType({ formData: { lclx }, show }: Page) {
  show('zqyjjssj', !holds(lclx, [report, ...withoutFindings]))
  show(['hqr', 'uf_sjywsp_mx'], !holds(lclx, withoutFindings))
}

/** A report that has been signed off shows the latest words of whoever signs, and their date. */
async function showSignOff({ formData, show, find, fill }: Page) {
  if (formData.lclx !== report) return
  show(['gsqpyj', 'bgqprq'])
  if (!formData.gsqpyj) return
  const [latest] = await onAnyFailure(find.signOffs(), [])
  if (latest) fill({ gsqpyj: latest.remark.replaceAll(/<[^>]*>|nbsp;|&/g, ''), bgqprq: latest.operatedate })
}

/** The chosen findings take the place of the table's rows. Further countersigners are asked for from the opening on. */
async function chooseQuestionWatch({ formData, require, find, setRows, clear }: Page) {
  require('zchqr', isYes(formData.sfzhq))
  if (!formData.chooseQuestion) return
  const findings = await onAnyFailure(find.findings(formData.chooseQuestion), [])
  if (findings.length) setRows('uf_sjywsp_mx', findings, 'delete')
  // A choice that brought nothing is forgotten, so that making it again asks again.
  else clear('chooseQuestion')
}

const reading = { hide: ['choose'] } as const

/** The papers of an audit, from its plan to its report, with the findings that they rest on. */
export default business.workflow('8a8acee275b4eef60175b62929a25553', '审计业务审批', {
  '*': { hide: ['chooseQuestion', 'gsqpyj', 'bgqprq'], doAfterGetData: showByType },
  '4028a18176274e4601762862d0931084': {
    edit: ['zchqr'],
    // Nobody is to replace rows that he can't see.
    doAfterGetData: ({ formData, show }) => show('choose', !holds(formData.lclx, withoutFindings)),
    buttonFn: { choose: ({ openPicker }) => openPicker('chooseQuestion') },
    watchers: { chooseQuestion: chooseQuestionWatch },
  },
  '4028a18176274e460176286edf1911f9': reading,
  '4028a18176274e4601762871beb4129f': reading,
  '4028a1817688fcee01768919a9740145': { ...reading, doAfterGetData: showSignOff },
  '8a8acee275b4eef60175b65978616554': reading,
})
