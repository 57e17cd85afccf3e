import { inDays, type Sample } from '@gateway/sample'
import { closedDay } from '../shared/filingDeadline.server'

const [bereavement, homeVisit, checkup] = [
  '402880982773f2390127743da22200ae',
  '402880982773f2390127743da22200ad',
  '402880982773f2390127743da22200af',
]
const period = (from: string, to: string) => ({ uf__kq_leave_zib: [{ qjkssj: `${from} 08:30`, qjjssj: `${to} 12:00` }] })
const late = { tables: period(closedDay, closedDay), main: { sjqjts: 0, reason: '补交请假手续' } }

export const sample: Sample = {
  main: { qjlx: 'annual', sjqjts: 2, sjqjss: 4, kxts: 10, kxxss: 0, yxts: 3, yxxss: 4, syts: 6, syxss: 4, reason: '家中有事，工作已交接' },
  tables: period(inDays(3), inDays(5)),
  layouts: {
    '8a8ad0a039765e14013990a9c473293d': {
      main: { qjlx: bereavement, reqaddress: '福建省莆田市', relationship: '祖父', relation: '林德福', reason: '回乡料理后事' },
    },
    '8a8ad0a039765e14013990aa4442294e': { main: { qjlx: checkup, reason: '按医嘱住院产检' } },
    '8a8ad09d3b1e0810013b284149060d15': { main: { qjlx: homeVisit, reqaddress: '四川省绵阳市', reason: '回家探望父母' } },
  },
  refused: { '8a8ad09d3b1e0810013b282d63020c6f': late, '8a8ad09d3b1e0810013b284406a90d3c': late },
  choices: { qjlx: { annual: '年假', personal: '事假', [bereavement]: '丧假', [homeVisit]: '探亲假', [checkup]: '产检假' } },
}
