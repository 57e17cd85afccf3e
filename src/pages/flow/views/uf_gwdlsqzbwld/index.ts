import { assumed, defineForm, each, field, type Key, num, type PageOf } from '@/flow'

const note = (label: string) => field.text(label, { saved: false })

const application = defineForm('uf_gwdlsqzbwld', {
  nowgwzj: field.text('现岗位职级'),
  sqgwzj: field.record('申请岗位职级'),
  educate2: field.integer('学历得分'),
  age: field.integer('年龄得分'),
  experience: field.integer('工作经验得分'),
  innerexperience: field.integer('内部经验得分'),
  jxzx: field.integer('绩效得分'),
  totalgrades: field.text('总分'),
  vote: field.select('表决结果'),
  ...assumed({
    educate2note: note('学历评分说明'),
    agenote: note('年龄评分说明'),
    experiencenote: note('工作经验评分说明'),
    innerexperiencenote: note('内部经验评分说明'),
    jxzxnote: note('绩效评分说明'),
    votenote: note('表决说明'),
  }),
  passornot: field.text('是否通过'),
  pjdf: field.integer('评价得分'),
  sfhe: field.text('是否合格'),
  dlgwzjsjsp: field.select('代理岗位直接上级审批'),
  suggest3: field.longText('直接上级建议'),
  dgdate2: field.date('上级建议到岗日期'),
  dlgwszbmfzrsp: field.select('代理岗位部门负责人审批'),
  suggest4: field.longText('部门负责人建议'),
  dgdate3: field.date('部门建议到岗日期'),
  xtzxfzrpj: field.select('中心负责人评价'),
  suggest7: field.longText('中心负责人建议'),
  finaldgdate: field.date('最终到岗日期'),
  dszsp: field.select('董事长审批'),
  suggest6: field.longText('董事长建议'),
  dgdate4: field.date('董事长建议到岗日期'),
}).outline()
type Page = PageOf<typeof application>
type Approval = Key<typeof application.fields>

const junior = ['M1', 'M2', 'M3', 'P1', 'P2', 'P3', 'P4', 'P5', 'S1', 'S2', 'S3-I', 'S3-II']
const lower = [...junior, 'M4', 'M5', 'M6', 'P6', 'P7', 'P8']
const middle = ['M7', 'M8', 'M9', 'P9', 'P10', 'P11']
const upper = ['M10', 'M11', 'M12', 'P12', 'P13']

const superior = ['dlgwzjsjsp', 'suggest3', 'dgdate2'] as const
const department = ['dlgwszbmfzrsp', 'suggest4', 'dgdate3'] as const
const centre = ['xtzxfzrpj', 'suggest7', 'finaldgdate'] as const
const chairman = ['dszsp', 'suggest6', 'dgdate4'] as const

/** Hides the approvals that the applied grade does not need; for the lower grades some nodes hide one more date. */
const chooseElemHide =
  (...dates: Approval[]) =>
  ({ formData: { sqgwzj_name: grade }, show }: Page) => {
    if (lower.includes(grade)) show([...chairman, ...dates], false)
    if (middle.includes(grade)) show([...superior, 'dgdate4'], false)
    if (upper.includes(grade)) show([...superior, ...department, ...centre], false)
  }

const scores = ['educate2', 'age', 'experience', 'innerexperience', 'jxzx'] as const
const scored = [...scores, 'vote'] as const
const verdict = (passed: boolean) => (passed ? '是' : '否')

/** While a score is missing there is no total, and nobody passes. */
function assess({ formData, opening, returned }: Page) {
  const { pjdf, nowgwzj } = formData
  const total = scores.reduce((sum, key) => sum + parseInt(formData[key], 10), 0)
  if (!isNaN(total)) formData.totalgrades = String(total)
  else if (!opening || returned) formData.totalgrades = ''
  formData.passornot = verdict(total >= 90 && formData.vote_name === '通过')
  if (num(pjdf)) formData.sfhe = verdict(parseInt(pjdf, 10) >= (junior.includes(nowgwzj) ? 75 : 80))
  else if (returned) formData.sfhe = ''
}

const early = { doAfterGetData: chooseElemHide('dgdate2') }
const late = { doAfterGetData: chooseElemHide() }

/** An application for a post, scored and then approved as its grade demands. */
export default application.workflow('8a8acee27b144aa3017b15d1f05c13e2', '岗位代理申请', {
  // The application is scored.
  '8a8acee27b33d562017b33f08e881d91': {
    edit: scored,
    doAfterGetData: [assess, chooseElemHide('dgdate3')],
    watchers: each(scored, assess),
  },
  '8a8acee27bc33f8b017bc34932d0025a': early,
  '8a8acee27bc33f8b017bc349b2aa02a4': early,
  '8a8acee27bc33f8b017bc34a9f22039a': early,
  '8a8acee27bc33f8b017bc34b385203e3': early,
  '8a8acee27bc33f8b017bc34bb771043b': early,
  '8a8acee27bc33f8b017bc34c3c260484': early,
  '8a8acee27bc33f8b017bc34ca89e04cd': early,
  '8a8acee27bc33f8b017bc34d227c0537': early,
  '8a8acee27bc33f8b017bc34da5c8059f': late,
  '8a8acee27bc33f8b017bc34e455305e8': late,
  '8a8acee27bc33f8b017bc34ebfa80636': late,
  '8a8acee27bc33f8b017bc34f27f0067f': late,
  '8a8acee27bc33f8b017bc34faa5e06c9': late,
  '8a8acee27bc33f8b017bc35025b8074b': late,
})
