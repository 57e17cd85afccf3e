import { daysBetween, defineForm, field, onAnyFailure, type PageOf } from '@/flow'
import type * as lookups from './lookups.server'

const problem = defineForm('uf_sappromanage', {
  arrivetime: field.dateTime('到达时间'),
  testtime: field.dateTime('考试时间'),
  uf_operatsublist: field.table('处理记录', {
    orderno: field.integer('序号'),
    runattentman: field.person('处理人'),
    module: field.select('模块'),
    responsetime: field.dateTime('响应时间'),
    proclassify: field.select('问题分类'),
    promanage: field.select('问题处理'),
    satisfaction: field.select('满意度'),
  }),
})
  .outline({ description: field.longText('问题描述') })
  .asks<typeof lookups>()
type Page = PageOf<typeof problem>

/** Empty when the server answers without one. */
async function serverTime({ call }: Page) {
  const { data } = await call<{ data: { result: string } | null }>('getCommonFieldByUserInfo', { fieldType: '$currentdatetime$' })
  return data?.result ?? ''
}

/** Enters the handler in the log, unless he stands there or the server can't tell whether he does. */
const logHandler = (responseTime: (page: Page) => string | Promise<string>) => async (page: Page) => {
  const { value, userInfo, rows, setRows, fill } = page
  const entered = await onAnyFailure(value.handlerLogEntryOfUser(userInfo.id), undefined)
  // Opened anew after a refused attempt, the form lacks the entry which that attempt has stored.
  if (entered === undefined || (entered && rows('uf_operatsublist').some(row => row.runattentman === entered))) return
  const entry = { runattentman: userInfo.id, runattentman_name: userInfo.objname, responsetime: await responseTime(page) }
  const log = rows('uf_operatsublist')
  const [first] = log
  if (first && !first.runattentman && !first.runattentman_name) fill({ ...entry, orderno: '1' }, first)
  else setRows('uf_operatsublist', [...log, { ...entry, orderno: String(log.length + 1) }])
}
const respondsNow = logHandler(page => onAnyFailure(serverTime(page), ''))
const respondedOnArrival = logHandler(({ formData }) => formData.arrivetime)

async function checkTestTime(page: Page) {
  const time = await serverTime(page)
  page.refuseIf(!time, '暂时无法获取服务器时间，请稍后再试')
  const days = daysBetween(time, page.formData.testtime)
  page.refuseIf(days > 3 || days < 0, '请预约3天之内的考试时间！', 'alert')
}

/** A problem with SAP on its way from handler to handler, each of whom is logged. */
export default problem.workflow('8a8ad094466663f8014669aab783036c', 'SAP问题处理', {
  '8a8ad094465f101c0146660c7ded6221': {},
  '8a8ad094465f101c0146660d24ad623f': {},
  '8a8ad094466663f80146699957d2012c': { doAfterGetData: respondsNow },
  '8a8ad094466663f8014669a1d2f601f6': { doAfterGetData: respondedOnArrival },
  // A test is booked.
  '8a8ad094466663f801466a055b5f0577': { edit: ['testtime'], submitBefore: checkTestTime },
  '8a8ad094466663f801466aa98167077d': {},
  '8a8ad09446841d2d0146846d150f0240': {},
  '8a8ad09446cd040f0146d0f3fca209b4': {},
  '8a8ad09447234bb10147243ff8d874f8': { doAfterGetData: respondsNow },
  '8a8ad09447aec4a60147b8bd73b82d34': {},
})
