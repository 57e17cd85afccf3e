import { inDays, type Sample } from '@gateway/sample'
import { flows, fundCodes } from './funds'

/** The day's amounts; each kind has had twelve such days this month. */
const income = { xjhk: 5_260_000, sxhk: 1_180_000, scbzj: 60_000, hpdqsr: 800_000 }
const outflow = { gysa: 3_420_000, gysb: 960_000, ygfy: 185_000, skjn: 735_000 }
const ofDay: Record<string, number> = { ...income, ...outflow }
const total = (amounts: object) => Object.values<number>({ ...amounts }).reduce((sum, amount) => sum + amount)
const [dayIn, dayOut] = [total(income), total(outflow)]

const balances: Record<string, number> = {
  '001': 86_400_000,
  '023': 2_150_000,
  '002': 386_200.5,
  '003': 912_000,
  '005': 30_000_000,
  '006': 24_600_000,
  '007': 8_300_000,
  '008': 500_000_000,
  '009': 80_000_000,
  '010': 45_000_000,
  '014': 18_500_000,
  '015': 6_720_000,
  '016': 1_480_000,
  '020': 50_000_000,
}
function fundClass(code: string) {
  const [lastfund, todayin, todayout] = [balances[code] ?? 0, code === '001' ? dayIn : 0, code === '001' ? dayOut : 0]
  const figures = { lastfund, todayin, todayout, todayfund: lastfund + todayin - todayout, monthin: 12 * todayin, monthout: 12 * todayout }
  return Object.entries({ ...figures, remark: code === '005' ? '七天通知存款' : '' }).map(([prefix, figure]) => [prefix + code, figure])
}
const kinds = [...flows.收入, ...flows.支出].flatMap(([code, column]) => [
  [column, ofDay[column] ?? 0],
  [`remark${code}`, column === 'gysa' ? '乳液、钛白粉货款' : ''],
  [`monthcount${code}`, 12 * (ofDay[column] ?? 0)],
])

const bank = (lastmoney: number, todayincome: number, todayoutcome: number) => ({
  lastmoney,
  todayincome,
  todayoutcome,
  todaymoney: lastmoney + todayincome - todayoutcome,
  remarks: '',
  monthincome: 12 * todayincome,
  monthoutcome: 12 * todayoutcome,
})
const loan = { startdate: inDays(-200), enddate: inDays(165), hkdate: inDays(165), dkll: 3.45 }
const status = { open: '未结清', settled: '已结清' }

export const sample: Sample = {
  main: {
    applydate: inDays(-1),
    remark: '含各子公司账户',
    reason: '今日回款正常；下周有两笔自开汇票到期，资金已备足。',
    yqwfcount: 1_260_000,
    wdqcount: 42_800_000,
    lddkjehj: 80_000_000,
    xmdkhkjehj: 15_000_000,
    hpdqjehj: 18_500_000,
  },
  tables: {
    uf_fundtype: [Object.fromEntries(fundCodes.flatMap(fundClass))],
    uf_dailyfund: [Object.fromEntries(kinds)],
    uf_zjrbzjqk: [bank(61_400_000, dayIn - 800_000, dayOut), bank(25_000_000, 800_000, 0)],
    uf_lddkmx: [50_000_000, 30_000_000].map(dkmoney => ({ ...loan, dkmoney })),
    uf_xmdkmx: [{ xmno: 'XM2025-03', hkmoney: 15_000_000, dkhkdate: inDays(90), yhmoney: 0, sjhkdate: '', dkll: 3.9 }],
    uf_xmdkmx_mx: [{ xmno: 'XM2025-03', fkmoney: 45_000_000, tkdate: inDays(-270), dkll: 3.9 }],
    uf_hpdqqk: [12_000_000, 6_500_000].map((hpmonry, n) => ({ hpmonry, zfmoney: hpmonry, dqdate: inDays(5 + n) })),
    uf_wymxje: [
      { zjtype: 'materials', yqwfje: 940_000, wdqje: 36_500_000 },
      { zjtype: 'freight', yqwfje: 320_000, wdqje: 6_300_000 },
    ],
  },
  choices: {
    'uf_lddkmx.dktype1': { working: '流动资金贷款' },
    'uf_xmdkmx.dktype1': { plant: '固定资产贷款' },
    'uf_xmdkmx_mx.dktype': { plant: '固定资产贷款' },
    'uf_lddkmx.jqstatus': status,
    'uf_xmdkmx.jqstatus': status,
    'uf_hpdqqk.jqstatus': status,
    'uf_wymxje.zjtype': { materials: '原材料款', freight: '运费' },
  },
}
