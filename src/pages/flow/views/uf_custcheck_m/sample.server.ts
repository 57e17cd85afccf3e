import type { Sample } from '@gateway/sample'
import { appliedFees, collection, feeTypes } from './fields'

const [activity, , display, meeting] = appliedFees
const billboard = { flowno: 'GG2024030018', sfa: 'SFA24061201', amount: 12_000, usedapply: 6000 }

export const sample: Sample = {
  main: { hxamount: 21_200, timecard: '', paycard: '', reportmemo: '', reason: '本季度户外广告已验收，按协议申请核销。' },
  tables: {
    uf_custcheck_market: [billboard, { flowno: 'GG2024030025', sfa: 'SFA24061207', amount: 9200, usedapply: 0 }],
    uf_custcheck_tj: [],
    uf_fpqd: [{ fplxdm: '004', tax: 1200 }],
    uf_hxfpb: [{ invoicexm: '广告发布费', tax: 1200, sumtax: 21_200 }],
  },
  layouts: {
    '8a8ad0b9689a12810168e51325f2077f': {
      main: { feetype: feeTypes.staff, reason: '本季度驻店导购工资补贴，按协议申请核销。' },
      tables: { uf_custcheck_tj: [{ amount: 10_800 }, { amount: 10_400 }], uf_hxfpb: [] },
    },
    '8a8acee2713f609b01714fd319184b9e': { main: { invoicecollection: collection.entered } },
  },
  choices: {
    feetype: {
      [feeTypes.outdoor]: '户外广告',
      [feeTypes.staff]: '人员费用',
      [activity!]: '推广活动',
      [display!]: '门店陈列',
      [meeting!]: '会议费用',
    },
    invoicecollection: { [collection.listed]: '发票夹采集', [collection.entered]: '手工录入' },
  },
}
