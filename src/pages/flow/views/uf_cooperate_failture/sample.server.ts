import type { Sample } from '@gateway/sample'

export const sample: Sample = {
  forLookups: ['twelvesystem'],
  main: {
    projectcode: 'XM202400097',
    forecastmoney: 180,
    contractamt: 260,
    ifdt: '否',
    enddate: '',
    twelvesystem: 'paint,8a8ad0455ac51e71015ac56ea9e30727',
    reason: '项目已开标，登记合作结果',
  },
  layouts: { '8a8ad0455ac51e71015ad12525663975': { main: { twelvesystem: 'paint' } } },
  choices: { customer: { 'board-dealer': '宁波安居装饰工程有限公司' } },
  others: {
    uf_dtpts: [{ requestid: 'earlier-cooperation', projectcode: 'XM202400097', custname: 'board-dealer' }],
    requestbase: [{ id: 'earlier-cooperation', requestname: '项目配套商登记', isfinished: 1 }],
  },
}
