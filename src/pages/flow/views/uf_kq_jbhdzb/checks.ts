import { daysAfter, fixed, num, onRefusalOnly } from '@/flow'
import { missedDeadlines, monthOf, noDate, tooLate } from '../shared/filingDeadline'
import { demand, type Page, startsOf } from './fields'

const cappedType = '8a8acee27eddc1e8017ee288b15d0081'
const mostHours = 8

/** No number when one of the two is no time, so that no comparison holds. */
function getHours(start: string, end: string) {
  const moment = (time: string) => Date.parse(`${time.replace(/\s+/, 'T')}Z`)
  return Number(((moment(end) - moment(start)) / 3_600_000).toFixed(2))
}

function checkDateFormat({ refuseIf }: Page, time: string) {
  const day = /^(\d{4}-\d\d-\d\d)\s+([01]\d|2[0-3]):[0-5]\d$/.exec(time)?.[1]
  // A day that the month lacks comes back as another.
  refuseIf(!day || daysAfter(day, 0) !== day, `对不起，你输入的时间${time}格式不正确，请重新输入！正确格式为: 2020-05-20 05:20 (示例)`)
}

async function deadlineAndOverlap(page: Page) {
  const { rows, find, valueList, refuse } = page
  const missed = await missedDeadlines(page, startsOf(page), days => valueList(ask => days.map(day => ask.countedWorkday(day))))
  for (const [n, { reqman, beintime, endtime }] of rows('uf_kq_jbhdzib').entries()) {
    const deadline = missed[n]
    if (deadline !== undefined) refuse(deadline ? tooLate(deadline, demand) : noDate)
    const [other] = await onRefusalOnly(find.overlapping(reqman, beintime, endtime), [])
    if (!other) continue
    const { flag, flowno, begindate, enddate } = other
    refuse(`对不起，流程无法提交，已存在${flag}单号:${flowno},(开始日期${begindate}结束日期${enddate})与本次申请日期重叠,请确认后再提交!`)
  }
}

function hoursAndTimes(page: Page) {
  const { rows, refuseIf, keep } = page
  for (const row of rows('uf_kq_jbhdzib')) {
    const { beintime, endtime } = row
    if (row.ktart === cappedType && !row.zbanc && num(row.jbsc1) > mostHours) keep(() => (row.jbsc1 = String(mostHours)))
    refuseIf(!!row.jbsc1 && num(fixed(row.jbsc1, 2)) > getHours(beintime, endtime), '加班时长不能大于加班开始时间/加班结束时间的差')
    checkDateFormat(page, beintime)
    checkDateFormat(page, endtime)
    refuseIf(beintime >= endtime, `对不起,开始时间${beintime}不能大于结束日期${endtime},请重新输入!`)
    refuseIf(beintime.length >= 17, `对不起,开始时间 ${beintime} 格式有误,请重新输入!`)
    refuseIf(endtime.length >= 17, `对不起,结束时间 ${endtime} 格式有误,请重新输入!`)
  }
}

const withinOneMonth = ({ rows, refuseIf }: Page) =>
  refuseIf(
    rows('uf_kq_jbhdzib').some(row => monthOf(row.beintime) !== monthOf(row.endtime)),
    '开始日期与结束日期不在同一个月,请拆分为两条明细填写!',
  )

/** Three passes over the rows; the first fault ends them. */
export const rowChecks = [deadlineAndOverlap, hoursAndTimes, withinOneMonth]
