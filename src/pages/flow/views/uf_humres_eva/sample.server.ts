import type { Sample } from '@gateway/sample'
import { personId } from '@gateway/tables/company'

const [seller, manager, demo] = [personId(22), personId(10), personId(2)]

export const sample: Sample = {
  lookupsOnlyFill: true,
  main: {
    reqman: seller,
    firstmonth: 1,
    reason: '试用期月度评估',
    summary: '已熟悉主要产品，跟随导师拜访经销商18家',
    manageremark: '目标清楚，能较快融入团队',
    threecompereva: '',
    prelevel: '',
  },
  tables: {
    uf_humres_evadetails: [
      { item: '工作业绩', score: 86 },
      { item: '团队协作', score: 90 },
    ],
    uf_humres_pro: [{ problem: '希望增加调色和施工工艺方面的培训' }],
  },
  layouts: {
    '8a8acee26cb54817016cd247165942fb': { main: { reqman: manager, firstmonth: 2 } },
    '8a8acee2723643780172366038a5069f': { main: { reqman: demo } },
    '8a8acee27236437801723660e6400704': { main: { firstmonth: 2 } },
  },
  choices: {
    evasults: { 'probation-continues': '继续试用', 'probation-ends': '终止试用' },
    evasults1: { 'probation-met': '符合岗位要求', 'probation-missed': '不符合岗位要求' },
  },
  others: { uf_360become_assess: [{ reqman: manager, hrexplain: '上级、同级与下属评价一致，管理能力达到岗位要求' }] },
}
