import { assumed, defineForm, field, given, type PageOf, requireWhen, showWhen } from '@/flow'
import { decision, lead, no } from '../shared/staffMarketing'

const takeOver = defineForm('uf_businesstake', {
  ...assumed({ introducer: field.person('介绍人'), businessprief: field.longText('业务简介') }),
  istake: decision('是否承接'),
  notakeexp: field.longText('不承接说明'),
  ...lead,
  jsxz: field.select('建设性质'),
  accordingqk: field.longText('跟进情况'),
  payattention: field.longText('注意事项', { saved: false }),
}).outline()
type Page = PageOf<typeof takeOver>

const takenData = ['customercode', 'customername', 'address', 'man', 'phone', 'projectname', 'condeno', 'jsxz', 'xmchl'] as const
const projectData = ['projectname', 'jsxz', 'projectnum', 'competitors', 'advantage', 'province'] as const

/** Without an answer the business counts as taken. */
function showAnswer({ formData, show }: Page) {
  show('notakeexp', formData.istake === no)
  if (formData.istake !== no) show(takenData)
}
const review = { hide: takenData, doAfterGetData: showAnswer }

/** A department takes over a business that an employee introduced, or says why not. */
export default takeOver.workflow('8a8ad094528c6a5e015307a400b41b29', '全员营销业务承接', {
  '*': { doAfterGetData: ({ formData, show }) => show('payattention', !!formData.payattention) },
  '8a8ad094528c6a5e015307a1e3c01ad6': {
    edit: ['istake', 'notakeexp', 'customercode', 'projectname', 'jsxz'],
    watchers: { istake: [showAnswer, requireWhen('istake', no, 'notakeexp', ['customercode', 'projectname', 'jsxz'])] },
    submitBefore: given('accordingqk', '请提交全员营销跟进流程后再提交流程!'),
  },
  '8a8acee278d35eea0178d9c34fb47de2': {
    ...review,
    submitBefore: given('accordingqk', '请联系业务承接人提交全员营销跟进流程后再提交流程!'),
  },
  '8a8acee281d63fa10181d6cc58f121a7': {
    edit: ['istake', 'notakeexp', 'customercode', ...projectData],
    watchers: { istake: showWhen('istake', no, 'customercode', projectData) },
  },
  '8a8acee273500fe80173518fef7c60ee': {
    ...review,
    submitBefore: ({ toast }) => toast('若项目落地成功，请待项目首次出量当月，再发起全员营销介绍报备流程!'),
  },
  '8a8ad02053843e50015397e959b80191': review,
  '8a8ad094528c6a5e0153078f61a71a8b': review,
  '8a8ad094528c6a5e015307a216b71aeb': review,
  '8a8ad094528c6a5e015307a31e431b14': review,
})
