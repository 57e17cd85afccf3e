import { inDays, type Sample } from '@gateway/sample'
import { personId, unitId } from '@gateway/tables/company'
import { each } from '@/flow'
import { staffTypes } from './allowance'
import { costs } from './fields'
import { nodeWithoutSuperior } from './trip'

const [seller, clerk] = [personId(25), personId(13)]
const [sellerRank, clerkRank] = ['8a8ad0de614a99a701614f52ea2549ef', '8a8ad0de614a99a701614f52ea2549e6']
const ranks = { [sellerRank]: '员工级', [clerkRank]: '员工级' }

const nothing = each([...Object.keys(costs), 'fpzsf', 'markcard', 'platformdetail'], '')
/** A day of the trip, clocked at an address or not at all. */
const day = (ago: number, address: string, spent: Record<string, string | number>) => ({
  ...nothing,
  feedate: inDays(-ago),
  attendinfo: address ? `${inDays(-ago)} 08:42 ${address}` : '无考勤',
  feehs: 60,
  ...spent,
})
const xiamen = '福建省厦门市思明区湖滨南路'
const night = { feezs: 280, platformdetail: '厦门湖滨商务酒店 标准间1晚' }

export const sample: Sample = {
  main: {
    applier: seller,
    stafftype: staffTypes.byAttendance,
    baoxiaozhiji: sellerRank,
    carnumber: '苏A·6K218',
    zsday: 2,
    cqday: 3,
    platformamount: 1386,
    pthjamount: '',
    clfhjje: '',
    zsfsehj: '',
    reason: '赴厦门走访经销商，跟进外墙涂料样板工程',
  },
  tables: {
    uf_feereimb2: [
      day(22, xiamen, { ...night, plantamt: 780, feebusin: 46 }),
      day(21, xiamen, { ...night, feesnjt: 38 }),
      day(20, '', { trainfee: 452, feesnjt: 12 }),
    ],
    uf_bxfpqd: [{ seat: '二等座', amount: 452 }],
    uf_travelcost: [{ department: unitId(5), amount: 2068 }],
  },
  layouts: {
    '8a8ad0a03b118a6b013b16a38e5407c5': { main: { applier: clerk, stafftype: staffTypes.byFares, baoxiaozhiji: clerkRank, carnumber: '' } },
    '8a8ad0de7b144135017b150870ca566c': { node: nodeWithoutSuperior },
    // Eleven nights, and home in first class.
    '8a8acee27882dbe901788612b50929d9': {
      main: { platformamount: 3080, clfhjje: 271 },
      tables: {
        uf_feereimb2: [
          ...Array.from({ length: 11 }, (_, n) => day(31 - n, xiamen, { ...night, feesnjt: 35 })),
          day(20, '', { trainfee: 723 }),
        ],
        uf_bxfpqd: [{ seat: '一等座', amount: 723 }],
        uf_travelcost: [{ department: unitId(5), amount: 4908 }],
      },
    },
  },
  choices: { stafftype: { [staffTypes.byAttendance]: '驻外员工', [staffTypes.byFares]: '后勤人员' }, baoxiaozhiji: ranks },
  others: {
    humres: [
      { id: seller, extselectitemfield8: sellerRank, extselectitemfield12: staffTypes.byAttendance },
      { id: clerk, extselectitemfield8: clerkRank, extselectitemfield12: staffTypes.byFares },
    ],
    selectitem: [{ id: sellerRank, typeid: 'uf_travelreimb1.baoxiaozhiji', objname: ranks[sellerRank]!, dsporder: '50' }],
    v_privatecar: { columns: ['partyb1', 'requestid'] },
    uf_privatecar_class: [{ applier: seller }],
    requestbase: [{ id: 'seller-insurance', requestname: '私车投保登记', isfinished: 1 }],
    uf_pricarins: [
      { id: 'seller-insurance-record', requestid: 'seller-insurance', applier: seller, enddate: inDays(150), updatetime: inDays(-215) },
    ],
  },
}
