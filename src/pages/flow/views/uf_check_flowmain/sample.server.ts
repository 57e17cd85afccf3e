import { idFrom } from '@gateway/make/chance'
import { inDays, type Sample } from '@gateway/sample'
import { personId } from '@gateway/tables/company'
import { pick } from '@/flow'
import form from '.'

const [demo, colleague, reqman] = [personId(2), personId(10), personId(48)]
const yearmonth = inDays(-28).slice(0, 7)
const [rating, takingOver, withCompanyScore] = [
  '8a8ad0a03dac251a013db0f699543807',
  '8a8acee2802163020180262cf35d4e5e',
  '8a8ad0de678c1f9b0167a06c45a11e69',
]

const waitingAt = (layout: string) => idFrom('request', form.table, idFrom(form.table, layout))
/** The KPI records are no sub-table, so they name their requests themselves: those that wait, and those of the other lists. */
const requests = [
  ...form.layoutids.map(waitingAt),
  ...[...form.workflows.keys()].flatMap(id => ['clerk', 'handled', 'ended', 'own'].map(kind => idFrom(kind, form.table, id))),
]

const items = [
  { checkindex: 'kpi-sales', targname: '销售目标达成率', checknum: 40, checknorm: '每低1%扣1分', checkman: demo, score: 36 },
  { checkindex: 'kpi-collection', targname: '回款及时率', checknum: 30, checknorm: '每笔逾期扣3分', checkman: demo, score: 27 },
  { checkindex: 'kpi-stores', targname: '新开门店数', checknum: 30, checknorm: '每少一家扣3分', checkman: colleague, score: 27 },
]
const unrated = { othercheck: null, remark: '' }
const records = requests.flatMap(requestid =>
  items.map(({ targname, score, ...item }, n) => ({
    ...item,
    id: idFrom(requestid, targname),
    requestid,
    sno: n + 1,
    selfcheck: score + 1,
    othercheck: score,
    finalnum: score,
    remark: '与月报数据一致',
    hrcheck: n === 2 ? score : null,
    hrremark: '',
    ...((requestid === waitingAt(rating) || (requestid === waitingAt(takingOver) && n === 1)) && unrated),
  })),
)

const checkIns = [
  { requestid: 'check-in-later', createdate: inDays(-2), checkindex: 'kpi-collection', othercheck: 27, remark: '一笔回款逾期' },
  { requestid: 'check-in-earlier', createdate: inDays(-4), checkindex: 'kpi-collection', othercheck: 24, remark: '两笔回款逾期' },
  { requestid: 'check-in-stores', createdate: inDays(-3), checkindex: 'kpi-stores', othercheck: 24, remark: '少开两家门店' },
]

export const sample: Sample = {
  forLookups: ['checkdoc', 'hrsubmit', 'totalnum', 'checknum', 'uf_ministerperf_sub.comscore'],
  main: {
    reqman,
    yearmonth,
    reason: '月度绩效考核',
    remark: '',
    attach: '',
    checkdoc: 'check-plan',
    hrsubmit: 0,
    addnum: 2,
    totalnum: 92,
    checknum: 90,
    selfnum: 93,
  },
  layouts: { [withCompanyScore]: { main: { hrsubmit: 1 } } },
  choices: {
    bprrylx: { '8a8acea864631056016469422acb29e4': '管理人员', '8a8ad0de646394d60164a65245ce2b85': '业务人员', 'other-staff': '其他人员' },
  },
  others: {
    uf_check_flowdetail: { rows: records },
    uf_work_kpi: items.map(({ checkindex, targname }) => ({ requestid: checkindex, targname })),
    uf_check_detail: items.map(({ checkindex, checkman }) => ({ requestid: 'check-plan', checkindex, checkman })),
    uf_check_in: checkIns.map(filed => ({ ...pick(filed, 'requestid', 'checkindex', 'othercheck', 'remark'), yearmonth, reqman })),
    requestbase: checkIns.map(({ requestid, createdate }) => ({ id: requestid, requestname: '绩效评分登记', createdate, isfinished: 1 })),
    uf_ministerperf_sub: [{ relateflow: waitingAt(takingOver), comscore: 90 }],
    v_ministerperf_sub: { view: 'select relateflow, comscore from uf_ministerperf_sub' },
  },
}
