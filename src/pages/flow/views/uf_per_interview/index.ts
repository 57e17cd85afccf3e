import { BOSS_HUMRES_ID } from '@/config/constants'
import { beside, defineForm, field, type PageOf, requireWhen } from '@/flow'

const needed = '8a8ad0de65a6e4be01661f2203f50091'

const interview = defineForm('uf_per_interview', {
  reqman: field.person('被面谈人'),
  remounth: field.select('考核月份'),
  sfxymt: field.select('是否需要面谈', beside(needed)),
  interviewtype: field.select('面谈方式', '8a8acea865a4807b0165a4c478db0056'),
  byczwt: field.longText('本月存在问题'),
  summary: field.longText('面谈总结'),
  workplan: field.longText('工作计划'),
}).outline()
type Page = PageOf<typeof interview>

const record = ['byczwt', 'summary', 'workplan'] as const
/** An interview that is needed must be recorded. */
const watchSfxymt = requireWhen('sfxymt', needed, record)

/** The interview is due by the 5th of the next month; without a month there is no date to remind of. */
function remind({ formData: { reqman_name: name, remounth_name }, toast }: Page) {
  const month = Number(/\d+(?=\s*月)|^\d+$/.exec(remounth_name)?.[0])
  if (name && month >= 1 && month <= 12) toast(`温馨提示：您需在${(month % 12) + 1}月5日前完成与${name}的绩效面谈和面谈记录`)
}

/** All but the chairman hold the interview in person or by phone. */
function limitInterviewTypes({ userInfo, setOptions }: Page) {
  if (userInfo.id === BOSS_HUMRES_ID) return
  setOptions('interviewtype', [
    { id: '8a8acea865a4807b0165a4c544080057', objname: '面对面沟通' },
    { id: '8a8acea865a4807b0165a4c544090058', objname: '电话沟通' },
  ])
}

/** Records the monthly interview on an employee's performance. */
export default interview.workflow('8a8acea865663f1401657544c76b0a7d', '绩效面谈', {
  '8a8acea865663f1401657554f7010b5c': { edit: ['sfxymt', ...record], watchers: { sfxymt: watchSfxymt } },
  reminder: { task: '选择面谈方式，并显示提醒', edit: ['interviewtype'], doAfterGetData: [remind, limitInterviewTypes] },
  'interview-type': { task: '选择面谈方式，不显示提醒', edit: ['interviewtype'], doAfterGetData: limitInterviewTypes },
})
