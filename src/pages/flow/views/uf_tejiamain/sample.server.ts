import { inDays, type Sample } from '@gateway/sample'

export const sample: Sample = {
  main: {
    title: '学校翻新项目特价申请',
    sxrq: inDays(1),
    enddate: inDays(90),
    bz: '客户承接三所学校的翻新，用量大，申请三个月特价。',
    transportprice: 0.4,
    includspecialbom: '0',
  },
  tables: {
    uf_tejiasub: [
      { seqno: 1, cp: 'special-price-stone', gg: '25KG', jxj: 260, fdbl: 5, sqtj: 234, tjbl: 90, yf: 10 },
      { seqno: 2, cp: 'special-price-sealant', gg: '4.5KG', jxj: 80, fdbl: 5, sqtj: 76, tjbl: 95, yf: 1.8 },
      { seqno: 3, cp: 'special-price-interior', gg: '18L', jxj: 400, fdbl: 5, sqtj: 368, tjbl: 92, yf: '' },
    ],
  },
  choices: {
    'uf_tejiasub.cp': {
      'special-price-stone': '天然真石漆',
      'special-price-sealant': '柔性防水浆料',
      'special-price-interior': '净味内墙漆',
    },
  },
  others: {
    uf_bom_info: [
      { requestid: 'special-price-stone', bomid: 'ZS2501', xcpdl: 'exterior' },
      { requestid: 'special-price-sealant', bomid: 'FS0451', xcpdl: '8a8ad0c37126b71401712e44a5ef672f' },
      { requestid: 'special-price-interior', bomid: 'NQ1801', xcpdl: 'interior' },
    ],
  },
}
